import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { accessibility } from '@/platform/accessibility';
import { nativeDriver } from '@/platform/motion';

const DISTANCE = 32;
const DURATION = 320;

/** Shows its children with a short rise, or at once when the system asks for less motion. */
export function SlideUpAnimation({ style, ...others }: ViewProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    let isShown = true;
    const rise = (isStill: boolean) => {
      if (!isShown) return;
      Animated.timing(progress, {
        toValue: 1,
        duration: isStill ? 0 : DURATION,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: nativeDriver,
      }).start();
    };
    accessibility.isReduceMotionEnabled().then(rise, () => rise(true));
    return () => {
      isShown = false;
    };
  }, [progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [DISTANCE, 0] });
  return (
    <Animated.View
      {...others}
      style={[style, { opacity: progress, transform: [{ translateY }] }]}
    />
  );
}
