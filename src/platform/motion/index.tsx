import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, type LayoutChangeEvent } from 'react-native';
import type { Motion, Motions } from './types';

export { FILLING_MS } from './filling-time';
export { FillingView } from './filling-view';
export type * from './types';

/** Animations run outside the script's thread. */
export const nativeDriver: Motions['nativeDriver'] = true;

const PERIODS: Record<Motion, number> = { pulse: 1600, fade: 1000, spin: 900, sweep: 1400 };

/**
 * One clock for all views with the same motion, so that they move together. It runs while at least
 * one is shown.
 */
function createClock(motion: Motion) {
  const time = new Animated.Value(0);
  const round = {
    toValue: 1,
    duration: PERIODS[motion],
    easing: Easing.linear,
    useNativeDriver: true,
  };
  let users = 0;

  function start() {
    // A loop repeats from the value at which it was started, and the last stop may have left it
    // anywhere.
    time.setValue(0);
    Animated.loop(Animated.timing(time, round)).start();
  }

  const release = () => {
    users -= 1;
    if (users === 0) time.stopAnimation();
  };
  const hold = () => {
    users += 1;
    if (users === 1) start();
    return release;
  };
  return { time, hold };
}

const clocks = {
  pulse: createClock('pulse'),
  fade: createClock('fade'),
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
  fade: {
    opacity: clocks.fade.time.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.32, 1] }),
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
};

/**
 * Moves from the left edge to three times the width, in points because the native driver knows no
 * percentages.
 */
function sweep(width: number) {
  const outputRange = [-width, 3 * width];
  return {
    transform: [{ translateX: clocks.sweep.time.interpolate({ inputRange: [0, 1], outputRange }) }],
  };
}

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

export const LoopingView: Motions['LoopingView'] = ({ motion, style, onLayout, ...others }) => {
  const still = useStillness();
  const [width, setWidth] = useState(0);
  useEffect(() => (still ? undefined : clocks[motion].hold()), [motion, still]);

  function measure(event: LayoutChangeEvent) {
    setWidth(event.nativeEvent.layout.width);
    onLayout?.(event);
  }

  const moving = motion === 'sweep' ? sweep(width) : styles[motion];
  return (
    <Animated.View
      {...others}
      style={still ? style : [style, moving]}
      onLayout={motion === 'sweep' ? measure : onLayout}
    />
  );
};

/**
 * An animated value that moves to `to` in a short time, or at once if the system asks for reduced
 * motion.
 */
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
