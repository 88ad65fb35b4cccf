/*
 * Draws a decorative picture from stacked layers and keeps it moving in a loop. One animated value
 * runs from 0 to 1, and each moving layer derives its scale, shift or opacity from it, so the
 * layers can't drift apart. The loop runs only while the screen is focused and reduced motion is
 * off. Only transforms and opacity change, which the native driver supports and which leave the
 * layout alone.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { nativeDriver } from '@/platform/motion';
import { DEEP_VIOLET, LIME, PINK, Sparkle, VIOLET } from '../../shared/drawings';

const CYCLE_MS = 4000;
/**
 * Five stops, one second apart in a cycle of 4000 ms. Each output list must have five numbers too,
 * and its first and last should be equal, or the layer would jump when the loop starts over.
 */
const KEYFRAMES = [0, 0.25, 0.5, 0.75, 1];

/**
 * x and y are the centre of a circle in the 175 by 176 view box, and the icon path is drawn around
 * that centre. The ground colour is also the key, so no two topics may share one.
 */
const TOPICS = [
  { x: 34, y: 34, ground: LIME, icon: 'M1-7-5 1h5l-1 6 6-8H0Z' },
  { x: 154, y: 78, ground: PINK, icon: 'M0 6-5.5.5a3.6 3.6 0 0 1 5.5-4.6A3.6 3.6 0 0 1 5.5.5Z' },
  { x: 56, y: 152, ground: '#E0DFFF', icon: 'M6 2A6.3 6.3 0 1 1-2-6 6 6 0 0 0 6 2Z' },
];

function useCycle() {
  // The initializer runs once, so the same value lives as long as the component. A new value on
  // each render would cut the layers off from the running loop.
  const [time] = useState(() => new Animated.Value(0));
  const isFocused = useIsFocused();
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);

  useEffect(() => {
    // If the loop has never started, the value stays 0 and each layer shows its first output: full
    // scale, no shift, full opacity.
    if (isStill || !isFocused) return;
    // After a pause the cycle begins again from the resting picture, not from where it was
    // stopped.
    time.setValue(0);
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: CYCLE_MS,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
        isInteraction: false,
      }),
    );
    loop.start();
    // Runs on losing focus, on a switch to reduced motion and on unmounting, so no loop goes on
    // unseen.
    return () => loop.stop();
  }, [time, isStill, isFocused]);

  // Interpolates linearly between the stops. For through(0, -4, 0, 0, 0) the shift is -2 at 0.125,
  // -4 at 0.25 and back to 0 at 0.5.
  return (...outputRange: number[]) => time.interpolate({ inputRange: KEYFRAMES, outputRange });
}

interface LayerProps {
  style?: Animated.WithAnimatedObject<ViewStyle>;
  children: ReactNode;
}

/**
 * Each layer is an Svg of its own over the full box, so the view around it can be animated instead
 * of the shapes. The shared view box keeps the coordinates of the layers aligned.
 */
function Layer({ style, children }: LayerProps) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 175 176">
        {children}
      </Svg>
    </Animated.View>
  );
}

/** An animation of two chat bubbles, with icons of topics around them. */
export function ChatAnimation() {
  // The bubbles take turns: the first is highest after one second, the second after three, and
  // each rests during the other's half of the cycle.
  const through = useCycle();
  return (
    <View aria-hidden renderToHardwareTextureAndroid style={styles.box}>
      <Layer>
        <Circle cx={88} cy={88} r={76} fill="none" stroke={VIOLET} strokeOpacity={0.25} />
        <Circle cx={88} cy={88} r={56} fill="#F7F0FF" stroke={VIOLET} strokeOpacity={0.4} />
      </Layer>
      <Layer style={{ transform: [{ scale: through(1, 0.97, 0.94, 0.97, 1) }] }}>
        {TOPICS.map(({ x, y, ground, icon }) => (
          <G key={ground} transform={`translate(${x} ${y})`}>
            <Circle cy={2} r={16} fill={DEEP_VIOLET} opacity={0.1} />
            <Circle r={16} fill={ground} />
            <Path d={icon} fill={DEEP_VIOLET} />
          </G>
        ))}
      </Layer>
      <Layer style={{ transform: [{ translateY: through(0, -4, 0, 0, 0) }] }}>
        <Path d="M54 54h48a14 14 0 0 1 0 28H40V68a14 14 0 0 1 14-14Z" fill={VIOLET} />
        {[65, 78, 91].map((x) => (
          <Circle key={x} cx={x} cy={68} r={3.5} fill="#FFFFFF" />
        ))}
      </Layer>
      <Layer style={{ transform: [{ translateY: through(0, 0, 0, -4, 0) }] }}>
        <Path d="M74 92h46a17 17 0 0 1 17 17v17H74a17 17 0 0 1 0-34Z" fill={DEEP_VIOLET} />
        <Rect x={73} y={102} width={48} height={5} rx={2.5} fill="#FFFFFF" />
        <Rect x={73} y={112} width={30} height={5} rx={2.5} fill={LIME} />
      </Layer>
      <Layer style={{ opacity: through(1, 0.3, 1, 0.3, 1) }}>
        <Sparkle x={128} y={30} size={24} fill={VIOLET} />
        <Sparkle x={18} y={108} size={16} fill={PINK} />
        <Sparkle x={134} y={150} size={14} fill={DEEP_VIOLET} />
      </Layer>
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 176, height: 176, flexShrink: 1 } });
