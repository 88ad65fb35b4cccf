/*
 * Shows one story's progress and moves on when its time is up. A CSS animation fills the bar while
 * a separate timer calls handleNext; both use the same wait and duration, so they end together.
 * Bars before the active one are full and later ones empty, and losing the focus or changing the
 * story stops both.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { css } from 'react-native-reanimated';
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
  // Has to be a number, since it is added to the wait: a text '5000' would make 250 + '5000' =
  // '2505000'.
  const duration = Number(useConfig('exploreStoryDuration'));
  const isFocused = useIsFocused();
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);
  // With reduced motion no bar runs, so no story changes by itself and the active bar stays empty.
  const isRunning = isFocused && !isStill && index === activeIndex;
  // A bar that is running at mount waits 250 ms first: with a duration of 5000 its timer takes
  // 5250 ms, and 5000 on later runs.
  const [wait, setWait] = useState(isRunning ? FIRST_WAIT_MS : 0);
  // Calls the latest handleNext without being a dependency, so a new function from the parent
  // doesn't restart the timer.
  const onFull = useEffectEvent(handleNext);

  // A timer, because the animation doesn't tell when it has ended.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => onFull(), wait + duration);
    return () => {
      clearTimeout(timer);
      // After the first stop the wait is dropped, so a return to this bar starts at once, from
      // empty and with the full duration.
      setWait(0);
    };
  }, [isRunning, wait, duration]);

  return (
    <Box
      {...(cardType === 'large' ? { flex: 1 } : { width: 'small' })}
      height={2}
      bRadius="circle"
      overflow="hidden"
      bg="rgba(255, 255, 255, 0.2)"
    >
      <Animated.View
        style={[
          styles.fill,
          index < activeIndex ? styles.full : styles.empty,
          isRunning && [styles.running, { animationDelay: wait, animationDuration: duration }],
        ]}
      />
    </Box>
  );
}

/**
 * Turns percent into a scale: 100 gives 1 and 0 gives 0. With the origin at the left, the bar
 * grows to the right.
 */
const filled = (percent: number) => ({ transform: [{ scaleX: percent / 100 }] });
const empty = filled(WIDTH_ANIMATION_VALUES.EMPTY);
const full = filled(WIDTH_ANIMATION_VALUES.FULL);

// Declared, because an animation that is set for each frame keeps the browser's main thread busy.
const styles = css.create({
  fill: { flex: 1, backgroundColor: palette.white, transformOrigin: 'left' },
  empty,
  full,
  running: {
    animationName: css.keyframes({ from: empty, to: full }),
    animationTimingFunction: 'linear',
    animationFillMode: 'forwards',
  },
});
