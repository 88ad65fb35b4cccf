import { type ReactNode, useEffect } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

export const ANIMATION_DURATION = 800;

/** A layer that covers its parent. It slides up and fades in. */
export function Modal({ visible = false, children }: { visible?: boolean; children?: ReactNode }) {
  const { height } = Dimensions.get('screen');
  const offset = useSharedValue(height);
  const opacity = useSharedValue(0);

  useEffect(() => {
    offset.set(visible ? withTiming(0) : withDelay(ANIMATION_DURATION, withTiming(height)));
    opacity.set(withTiming(visible ? 1 : 0, { duration: ANIMATION_DURATION }));
  }, [visible, height, offset, opacity]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));

  return (
    <Animated.View testID="modal" needsOffscreenAlphaCompositing style={[styles.contain, motion]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  contain: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 9999 },
});
