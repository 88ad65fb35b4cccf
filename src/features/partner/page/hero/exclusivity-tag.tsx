/*
 * Draws the exclusivity pill, either still or unrolling from a disc. The tag component resolves
 * the label, picks the variant and reports presses, while the gallery's wrapper decides whether
 * motion is acceptable. The moving variant works in a fixed order: it is laid out unseen, its
 * width is measured, and that state change starts a timer whose progress drives both the pill's
 * width and the mark's turn.
 */
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { accessibilityKinds, useAccessibility, useScreenReader } from '@/components/hooks';
import { keyedWordsOf } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text, type TextProps, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { SilentPress } from '../../shared/track-click-event';
import { useExclusivityConfig } from '../gates';
import { usePageTracker } from '../tracker-context';
import type { PageHeader } from '../types';

const DELAY_MS = 600;
const DURATION_MS = 600;

const Mark = () => (
  <Box
    aria-hidden
    width="small"
    height="small"
    alignItems="center"
    justifyContent="center"
    bRadius="circle"
    bg="stamina"
  >
    <Icon as={icons.KestovaIcon} size={10.67} fill="neon" />
  </Box>
);

const TagText = (props: TextProps) => (
  <Text.Overline numberOfLines={1} ellipsizeMode="clip" {...props} />
);

/**
 * Shared by both variants so that they have the same height and padding when at rest.
 */
const ROW = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 'xxxsmall',
  minHeight: 'large',
  pl: 'xxxsmall',
  pr: 'xxsmall',
} as const;

function DefaultTag(props: TextProps) {
  return (
    <Box {...ROW} bg="neon" bRadius="circle">
      <Mark />
      <TagText {...props} />
    </Box>
  );
}

/** Starts as a disc and then widens to the measured width of its text. */
function AnimatedTag(props: TextProps) {
  const { colors, spacing } = useNivra();
  const disc = spacing.large;
  const [width, setWidth] = useState<number>();
  const isReady = width !== undefined;
  const progress = useSharedValue(0);

  // Waits for the measured width, since the pill has nothing to widen to before that. The motion
  // ends about 1200 ms later: 600 of delay and 600 of widening. The cleanup stops it if the tag
  // unmounts midway.
  useEffect(() => {
    if (!isReady) return;
    const unroll = withTiming(1, { duration: DURATION_MS, easing: Easing.inOut(Easing.ease) });
    progress.set(withDelay(DELAY_MS, unroll));
    return () => cancelAnimation(progress);
  }, [isReady, progress]);

  // The first positive width is kept, and later layouts are ignored, including the one caused by
  // setting it. Rounding up and adding one leaves room for the clipped text: 120.3 becomes 122.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered page has no width in a browser.
    if (!isReady && layout.width > 0) setWidth(Math.ceil(layout.width) + 1);
  }

  // Runs from the disc at progress 0 to the full width at 1. With a disc of 32 and a width of 132,
  // progress 0.5 gives 82.
  const pill = useAnimatedStyle(() => ({
    width: disc + ((width ?? disc) - disc) * progress.get(),
  }));
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 360}deg` }] }));

  // The inner row keeps the full measured width while the outer pill grows and clips it, so the
  // text is uncovered and not squeezed.
  return (
    <Animated.View
      style={[styles.pill, { backgroundColor: colors.neon }, isReady ? pill : styles.unseen]}
    >
      <Box {...ROW} width={width} onLayout={measure}>
        <Animated.View style={turn}>
          <Mark />
        </Animated.View>
        <TagText {...props} />
      </Box>
    </Animated.View>
  );
}

interface ExclusivityTagProps {
  exclusivity: PageHeader['exclusivity'] | undefined;
  enableExclusivityAnimatedTag?: boolean;
}

export function ExclusivityTag({ exclusivity, enableExclusivityAnimatedTag }: ExclusivityTagProps) {
  const { t } = useTranslation('partner_page');
  const track = usePageTracker();
  // A label that yields no words gives no tag at all. The hooks come before that return.
  const label = keyedWordsOf(t, exclusivity?.label);
  if (!label) return null;

  const Tag = enableExclusivityAnimatedTag ? AnimatedTag : DefaultTag;
  const report = () =>
    track('ctr_ban_partner_exclusivity', {
      label: 'partner_page',
      screen: 'partner_page',
      feature: 'partner_exclusivity',
    });

  return (
    <SilentPress onPress={report} style={styles.press}>
      <Tag accessible accessibilityLabel={t('accessibility.tag.exclusive')}>
        {label}
      </Tag>
    </SilentPress>
  );
}

/** The tag on the photos. It is not animated with reduced motion or a screen reader. */
export function GalleryTag({ exclusivity }: Pick<ExclusivityTagProps, 'exclusivity'>) {
  // The tag in the page header does not pass the animation flag, so it gets the still variant.
  const { enableExclusivityAnimatedTag } = useExclusivityConfig(exclusivity?.type);
  const isListening = useScreenReader();
  const wantsStillness = useAccessibility(accessibilityKinds.reduceMotion);
  return (
    <ExclusivityTag
      exclusivity={exclusivity}
      enableExclusivityAnimatedTag={enableExclusivityAnimatedTag && !isListening && !wantsStillness}
    />
  );
}

const styles = StyleSheet.create({
  press: { alignSelf: 'flex-start' },
  pill: { borderRadius: 999, overflow: 'hidden' },
  unseen: { opacity: 0 },
});
