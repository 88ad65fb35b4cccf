/*
 * Draws the top of the recommendation: a title over two soft colour washes, and a card with the
 * plan's name and monthly price. The washes and the glow in the card are SVG gradients that are
 * hidden from screen readers and positioned absolutely, so they take no space in the layout. The
 * plan's own colour appears only as a thin strip along the card's upper edge.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, LinearGradient, RadialGradient, Stop } from 'react-native-svg';
import { Box, resolveColor, Text, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

/**
 * The line is given in the ellipse's own coordinates and not in fractions of its size, so it has
 * to be changed together with the radii.
 */
const BackgroundEffectLeft = {
  size: { width: 94, height: 244 },
  radii: [184.288, 311.826],
  transform: 'scale(-1 1) rotate(80.341 320.707 228.5)',
  line: { x1: 106.34, y1: 417.773, x2: 136.738, y2: 634.907 },
};

const BackgroundEffectRight = {
  size: { width: 105, height: 82 },
  radii: [115.867, 147.431],
  transform: 'scale(1 -1) rotate(75 304.544 33.85)',
  line: { x1: 70.473, y1: 104.536, x2: 84.639, y2: 293.451 },
};

/**
 * The centre equals the radii, so before the transform the ellipse starts at 0 on both axes; the
 * left one spans 368.576 by 623.652. The canvas is much smaller, 94 by 244, and the transform
 * decides which part of the ellipse falls on it.
 */
function Wash({ size, radii: [rx, ry], transform, line }: typeof BackgroundEffectLeft) {
  // Two washes are on screen at once, and each fill must find its own gradient by id.
  const id = useId();
  return (
    <Svg {...size}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" {...line}>
          <Stop offset={0} stopColor="#FCD6C3" />
          <Stop offset={1} stopColor="#FBF8EC" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Ellipse cx={rx} cy={ry} rx={rx} ry={ry} transform={transform} fill={`url(#${id})`} />
    </Svg>
  );
}

function BackgroundEffect() {
  return (
    <View aria-hidden style={styles.background}>
      <Wash {...BackgroundEffectLeft} />
      <Wash {...BackgroundEffectRight} />
    </View>
  );
}

/**
 * The white fades to transparent exactly at the circle's edge, 56 from the centre. The negative
 * top moves the glow partly above the card, whose hidden overflow cuts that part off.
 */
function RadialGradientEffect() {
  const id = useId();
  const { spacing } = useNivra();
  return (
    <View aria-hidden style={[styles.glow, { top: -spacing.huge, left: spacing.large }]}>
      <Svg width={112} height={112}>
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0} stopColor="#FFFFFF" />
            <Stop offset={1} stopColor="#FFFFFF" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={56} cy={56} r={56} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

interface PlanCardSectionProps {
  plan: { name: string; color: string; quote: { currentPrice: string } };
}

export function PlanCardSection({ plan }: PlanCardSectionProps) {
  const { t } = useTranslation('plan_management_app');
  const theme = useNivra();
  // The background comes first so that the title and card are painted over it. The card consists
  // of two boxes because the inner one clips its content; on iOS, clipping on the box with the
  // elevation would cut off its shadow as well.
  return (
    <Box ph="medium" pb="xlarge" gap="large">
      <BackgroundEffect />
      <Text.Display3 textAlign="center" accessibilityRole="header">
        {t('recommendation_screen.title', { planName: plan.name })}
      </Text.Display3>
      <Box bg="white" borderRadius="regular" elevation="medium">
        <Box borderRadius="regular" borderColor="lightest" p="medium" style={styles.card}>
          {plan.color && (
            <Box
              testID="plan-border-color"
              height="xxxsmall"
              style={[styles.strip, { backgroundColor: resolveColor(theme, plan.color) }]}
            />
          )}
          <RadialGradientEffect />
          <Text.Body1 bold accessibilityRole="header">
            {plan.name}
          </Text.Body1>
          <Box flexDirection="row" alignItems="baseline" gap="xxxsmall">
            <Text.H4 bold>{plan.quote.currentPrice}</Text.H4>
            <Text.Body1 bold accessibilityLabel={t('per_month_hint')}>
              {t('per_month')}
            </Text.Body1>
          </Box>
        </Box>
      </Box>
    </Box>
  );
}

/**
 * The washes are pushed to opposite sides and aligned at the bottom. With heights of 244 and 82,
 * the right one starts 162 below the left one. The card has no top border, as the colour strip
 * runs along that edge.
 */
const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  card: { borderWidth: 1, borderTopWidth: 0, overflow: 'hidden' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
  glow: { position: 'absolute', opacity: 0.8 },
});
