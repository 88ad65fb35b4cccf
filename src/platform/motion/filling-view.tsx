/*
 * Widens a view evenly from nothing to its full width, and goes on from the same place after a
 * pause.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { FILLING_MS } from './filling-time';
import type { FillingViewComponent } from './types';

export const FillingView: FillingViewComponent = ({ paused, style, ...others }) => {
  const [scaleX] = useState(() => new Animated.Value(0));
  const reached = useRef(0);

  useEffect(() => {
    if (paused) return;
    // Takes just the time that is left, which keeps the speed the same: stopped at 0.25, it needs
    // 6000 × 0.75 = 4500 ms more.
    Animated.timing(scaleX, {
      toValue: 1,
      duration: FILLING_MS * (1 - reached.current),
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
    return () =>
      scaleX.stopAnimation((value) => {
        reached.current = value;
      });
  }, [scaleX, paused]);

  return <Animated.View {...others} style={[style, styles.filling, { transform: [{ scaleX }] }]} />;
};

const styles = StyleSheet.create({ filling: { transformOrigin: 'left' } });
