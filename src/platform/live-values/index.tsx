import { useEffectEvent } from 'react';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { LiveValues } from './types';

export type * from './types';

export const useLiveValue: LiveValues['useLiveValue'] = useSharedValue;

export const LiveView: LiveValues['LiveView'] = ({ follows, styleAt, style, ...others }) => {
  const live = useAnimatedStyle(() => styleAt(follows?.get()));
  return <Animated.View {...others} style={[style, live]} />;
};

export const LiveScrollView: LiveValues['LiveScrollView'] = ({ offset, ...others }) => {
  const follow = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.y));
  return <Animated.ScrollView scrollEventThrottle={16} {...others} onScroll={follow} />;
};

export const useLiveReaction: LiveValues['useLiveReaction'] = (value, read, onChange) => {
  const report = useEffectEvent(onChange);
  useAnimatedReaction(
    () => (value ? read(value.get()) : undefined),
    (now, before) => {
      if (now !== undefined && now !== before) scheduleOnRN(report, now);
    },
  );
};
