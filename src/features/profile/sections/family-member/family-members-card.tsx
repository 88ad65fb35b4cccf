/*
 * Draws the pressable violet card that invites the member to add family members. Ground paints the
 * gradient and the rings behind everything, the texts take three quarters of the width, and the
 * picture sits at the right. The card holds no state: texts and press handler come from the
 * parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Box, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { DEEP_VIOLET, VIOLET } from '../../shared/drawings';

/**
 * Each top is 40 minus half the width, for example 40 - 250 / 2 = -85, so all rings share one
 * vertical centre. Their right edges also coincide, so wider rings reach further left. Keep this
 * relation when adding one; the width must be unique too, as it is the key.
 */
const RINGS = [
  { width: 200, top: -60, opacity: 0.3 },
  { width: 250, top: -85, opacity: 0.2 },
  { width: 300, top: -110, opacity: 0.1 },
  { width: 350, top: -135, opacity: 0.1 },
];

function Ground() {
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <LinearGradient
        colors={[DEEP_VIOLET, VIOLET]}
        locations={[0.3, 1]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      {RINGS.map((ring) => (
        <View key={ring.width} style={[styles.ring, ring, { height: ring.width }]} />
      ))}
    </View>
  );
}

/**
 * Purely decorative and hidden from screen readers, like the ground; the card is announced by its
 * texts.
 */
function PlusPicture() {
  return (
    <View testID="widget-plus-icon" style={styles.picture} aria-hidden>
      <Svg width={95} height={100} viewBox="0 0 88 96">
        <Circle cx={54} cy={36} r={32} fill={VIOLET} stroke="#FFFFFF" strokeOpacity={0.5} />
        <Circle cx={26} cy={68} r={20} fill={DEEP_VIOLET} />
        <G fill="none" stroke="#FFFFFF" strokeWidth={2.5} strokeLinecap="round">
          <Circle cx={54} cy={28} r={7.5} />
          <Path d="M40 51c1-7 7-10 14-10s13 3 14 10M26 60v16M18 68h16" />
        </G>
      </Svg>
    </View>
  );
}

export function FamilyMembersCard({
  title,
  subtitle,
  navigateFamilyMember,
}: {
  title: string;
  subtitle: string;
  navigateFamilyMember: () => void;
}) {
  return (
    <Pressable testID="widget_area" accessibilityRole="button" onPress={navigateFamilyMember}>
      <Box flexDirection="row" bRadius="regular" overflow="hidden">
        <Ground />
        <Box flex={3} p="medium" pr="xsmall" gap="xxxsmall" justifyContent="center">
          <Text.Body2 bold color="white">
            {title}
          </Text.Body2>
          <Text.Small color="white">{subtitle}</Text.Small>
        </Box>
        <Box flex={1} alignItems="flex-end">
          <PlusPicture />
        </Box>
      </Box>
    </Pressable>
  );
}

/**
 * A ring gets its width, top and opacity from RINGS and its height from the width, so the large
 * radius makes it a circle. The negative margins push the picture past the card's edge, where
 * overflow clips it.
 */
const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    right: -80,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: '#FFFFFF',
  },
  picture: { marginTop: -6, marginRight: -6 },
});
