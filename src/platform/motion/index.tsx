import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing } from 'react-native';
import type { Motion, Motions } from './types';

export type * from './types';

const PERIODS: Record<Motion, number> = { pulse: 1600, spin: 900, sweep: 1400 };

/** All views of one motion move together, on one clock that runs while any of them is shown. */
function createClock(motion: Motion) {
  const time = new Animated.Value(0);
  const loop = Animated.loop(
    Animated.timing(time, {
      toValue: 1,
      duration: PERIODS[motion],
      easing: Easing.linear,
      useNativeDriver: true,
    }),
  );
  let users = 0;

  const release = () => {
    users -= 1;
    if (users === 0) loop.stop();
  };
  const hold = () => {
    users += 1;
    if (users === 1) loop.start();
    return release;
  };
  return { time, hold };
}

const clocks = {
  pulse: createClock('pulse'),
  spin: createClock('spin'),
  sweep: createClock('sweep'),
};

const styles = {
  pulse: {
    opacity: clocks.pulse.time.interpolate({
      inputRange: [0, 0.5, 1],
      outputRange: [1, 0.55, 1],
    }),
  },
  spin: {
    transform: [
      {
        rotate: clocks.spin.time.interpolate({
          inputRange: [0, 1],
          outputRange: ['0deg', '360deg'],
        }),
      },
    ],
  },
  sweep: {
    transform: [
      {
        translateX: clocks.sweep.time.interpolate({
          inputRange: [0, 1],
          outputRange: ['-100%', '300%'],
        }),
      },
    ],
  },
};

export const LoopingView: Motions['LoopingView'] = ({ motion, style, ...others }) => {
  const [still, setStill] = useState(false);

  useEffect(() => {
    let shown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((reduce) => shown && setStill(reduce));
    return () => {
      shown = false;
    };
  }, []);

  useEffect(() => (still ? undefined : clocks[motion].hold()), [motion, still]);

  return <Animated.View {...others} style={still ? style : [style, styles[motion]]} />;
};
