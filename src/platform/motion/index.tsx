import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing } from 'react-native';
import type { Motion, Motions } from './types';

export { FILLING_MS } from './filling-time';
export { FillingView } from './filling-view';
export type * from './types';

/** Animations run beside the script's thread. */
export const nativeDriver: Motions['nativeDriver'] = true;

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

function useStillness(): boolean {
  const [still, setStill] = useState(false);

  useEffect(() => {
    let shown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((reduce) => shown && setStill(reduce));
    return () => {
      shown = false;
    };
  }, []);

  return still;
}

export const LoopingView: Motions['LoopingView'] = ({ motion, style, ...others }) => {
  const still = useStillness();
  useEffect(() => (still ? undefined : clocks[motion].hold()), [motion, still]);

  return <Animated.View {...others} style={still ? style : [style, styles[motion]]} />;
};

/** Goes to a value in a short time, or at once where the system asks for less motion. */
function useGlide(from: number, to: number): Animated.Value {
  const still = useStillness();
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    const glide = Animated.timing(value, {
      toValue: to,
      duration: still ? 0 : 180,
      easing: Easing.out(Easing.quad),
      useNativeDriver: true,
    });
    glide.start();
    return () => glide.stop();
  }, [value, to, still]);

  return value;
}

export const ArrivingView: Motions['ArrivingView'] = ({ style, ...others }) => {
  const opacity = useGlide(0, 1);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return <Animated.View {...others} style={[style, { opacity, transform: [{ translateY }] }]} />;
};

export const SlidingView: Motions['SlidingView'] = ({ offset, style, ...others }) => (
  <Animated.View
    {...others}
    style={[style, { transform: [{ translateX: useGlide(offset, offset) }] }]}
  />
);
