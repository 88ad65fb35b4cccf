/*
 * Frames the walk-in section with a header row above a drawn street map. The loaded section and
 * its loading state share the same header wrapper and background, so that the layout barely moves
 * when the partners arrive. Whether there is a booking decides only the look of the header.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { icons } from '@/design-system/assets';
import { Box, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { PartnerCardShimmer } from './partner-card';

/**
 * Equals the height in the viewBox below, so change both together. As a minimum it lets taller
 * content stretch the box.
 */
const HEIGHT = 323;
const PARK = 'M385 34 322 46q-14 3-12 17l30 232q2 14 16 12l29-4Z';
/**
 * Lines that leave the map start or end 10 units outside it. With a stroke of 10 their round ends
 * reach only 5 units further, so they stay out of sight.
 */
const STREETS =
  'M-10 42 385 -22M-10 150 300 104M-10 262 316 214M120 333 385 300M28-10 70 333M150-10 196 333M284-10 330 333M100 134 84 27M248 224l-14-110M-10 320q70-6 128-77';

/**
 * The map lies behind the children and is hidden from screen readers. "slice" scales it until it
 * covers the box and crops the rest: at 430 wide and 323 high the scale is about 1.15, the map
 * becomes about 370 high, and some 24 are cut off at the top and at the bottom.
 */
function Background({ children }: { children: ReactNode }) {
  return (
    <Box minHeight={HEIGHT} justifyContent="center">
      <View style={StyleSheet.absoluteFill} testID="walk-in-background-map" aria-hidden>
        <Svg width="100%" height="100%" viewBox="0 0 375 323" preserveAspectRatio="xMidYMid slice">
          <Rect width={375} height={HEIGHT} fill="#FAF9F5" />
          <Path d={PARK} fill="#CCDE9B" />
          <Path d={STREETS} fill="none" stroke="#E1DED7" strokeWidth={10} strokeLinecap="round" />
        </Svg>
      </View>
      {children}
    </Box>
  );
}

interface FrameProps {
  hasBooking: boolean;
  children: ReactNode;
}

/**
 * Without a booking the header looks like the top edge of a raised white sheet. With one it gets
 * just a small margin.
 */
const raised = {
  bg: 'white',
  elevation: 'large',
  borderTopLeftRadius: 'regular',
  borderTopRightRadius: 'regular',
} as const;

const HeaderWrapper = ({ hasBooking, children }: FrameProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    minHeight="xxxlarge"
    ph="medium"
    {...(hasBooking ? { mt: 'xsmall' } : raised)}
  >
    {children}
  </Box>
);

export function WalkInWrapper({
  hasBooking,
  onRefresh,
  children,
}: FrameProps & { onRefresh: () => void }) {
  const { t } = useTranslation('attendance');
  // The empty dependencies end the trace when the frame first appears. A refresh that keeps the
  // frame mounted doesn't stop it again.
  useEffect(() => PerformanceTraces.stopTracing(TRACES.SHOW_PARTNERS), []);
  return (
    <View>
      <HeaderWrapper hasBooking={hasBooking}>
        <Text.Body1
          bold
          flex={1}
          accessibilityRole="header"
          accessibilityLabel={t('accessibility.title_walk_in')}
        >
          {t('walkin.header.title')}
        </Text.Body1>
        <Box
          p="xsmall"
          mr={-12}
          bRadius="circle"
          testID="attendance-walkin-refresh"
          accessibilityRole="button"
          accessibilityLabel={t('accessibility.reload_button_info')}
          onPress={onRefresh}
        >
          <Icon as={icons.Refresh} size="large" fill="secondary" />
        </Box>
      </HeaderWrapper>
      <Background>{children}</Background>
    </View>
  );
}

/**
 * Three cards of 152 need 456 even without their gaps. On a screen 430 wide the last one is cut
 * off by the hidden overflow, which hints at a row that scrolls.
 */
export function WalkInShimmer({ hasBooking }: { hasBooking: boolean }) {
  return (
    <View {...waiting()} testID="attendance-walkin-shimmer">
      <HeaderWrapper hasBooking={hasBooking}>
        <Skeleton type="text" variant="overline" width={142} />
        <Skeleton width="large" height="large" />
      </HeaderWrapper>
      <Background>
        <Box flexDirection="row" gap="xxsmall" pl="medium" pv="small" overflow="hidden">
          <PartnerCardShimmer />
          <PartnerCardShimmer />
          <PartnerCardShimmer />
        </Box>
      </Background>
    </View>
  );
}
