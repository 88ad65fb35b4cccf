import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { palette } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { useConfig } from '@/store';
import type { CardType } from './measures';

const WIDTH_ANIMATION_VALUES = { EMPTY: 0, FULL: 100 };
const FIRST_WAIT_MS = 250;

interface Props {
  index: number;
  activeIndex: number;
  cardType: CardType;
  handleNext: () => void;
}

export function ProgressBar({ index, activeIndex, cardType, handleNext }: Props) {
  const duration = Number(useConfig('exploreStoryDuration'));
  const isFocused = useIsFocused();
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);
  const hasRun = useRef(false);
  const percent = useSharedValue(WIDTH_ANIMATION_VALUES.EMPTY);
  const filled = useAnimatedStyle(() => ({ transform: [{ scaleX: percent.get() / 100 }] }));
  const onFull = useEffectEvent(handleNext);

  useEffect(() => {
    if (!isFocused) return;
    const { EMPTY, FULL } = WIDTH_ANIMATION_VALUES;
    const wait = hasRun.current ? 0 : FIRST_WAIT_MS;
    hasRun.current = true;
    percent.set(index < activeIndex ? FULL : EMPTY);
    if (index !== activeIndex || isStill) return;

    const moveOn = () => onFull();
    // The bar is also the clock that shows the next story, so reduced motion must not shorten it.
    const timing = { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    const timer = setTimeout(() => {
      percent.set(
        withTiming(FULL, timing, (finished) => {
          if (finished) scheduleOnRN(moveOn);
        }),
      );
    }, wait);
    return () => {
      clearTimeout(timer);
      cancelAnimation(percent);
    };
  }, [isFocused, isStill, index, activeIndex, duration, percent]);

  return (
    <Box
      {...(cardType === 'large' ? { flex: 1 } : { width: 'small' })}
      height={2}
      bRadius="circle"
      overflow="hidden"
      bg="rgba(255, 255, 255, 0.2)"
    >
      <Animated.View style={[styles.fill, filled]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: palette.white, transformOrigin: 'left' },
});
