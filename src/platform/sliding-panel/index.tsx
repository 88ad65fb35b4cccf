import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { comeToRest, Pressable, useArrival } from '../press-guard';
import { BACKDROP_OPACITY, SWIPE_THRESHOLD } from './constants';
import type { SlidingPanel as Contract } from './types';

export type * from './types';
export { BACKDROP_OPACITY };

const nothing = () => {};

export const SlidingPanel: Contract = ({
  isOpen,
  height,
  style,
  backdropColor,
  grip,
  children,
  onLeave,
  onDraggedOut,
  onClosed,
}) => {
  const offset = useSharedValue(height);
  const dim = useSharedValue(0);
  const isLeaving = useSharedValue(false);

  const leave = (then: () => void) => {
    'worklet';
    isLeaving.set(true);
    dim.set(withTiming(0));
    const out = (isDone?: boolean) => {
      'worklet';
      if (isDone) scheduleOnRN(then);
    };
    if (offset.get() === height) out(true);
    else offset.set(withTiming(height, undefined, out));
  };
  const enter = () => {
    'worklet';
    isLeaving.set(false);
    dim.set(withTiming(BACKDROP_OPACITY));
    // What has just come to rest wasn't under the finger before.
    const rest = (isDone?: boolean) => {
      'worklet';
      if (isDone) scheduleOnRN(comeToRest);
    };
    offset.set(withTiming(0, undefined, rest));
  };

  useArrival(isOpen);
  const slide = useEffectEvent(() => (isOpen ? enter() : leave(onClosed)));
  useEffect(() => slide(), [isOpen]);

  // Once the panel is closing, the hand no longer moves it: its way out always comes to its end.
  const drag = Gesture.Pan()
    .enabled(Boolean(onDraggedOut))
    .onUpdate(({ translationY }) => {
      if (translationY > 0 && !isLeaving.get()) offset.set(translationY);
    })
    .onFinalize(({ translationY }, isLetGo) => {
      if (isLeaving.get()) return;
      if (isLetGo && translationY > SWIPE_THRESHOLD) leave(onDraggedOut ?? nothing);
      else offset.set(withTiming(0));
    });

  const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const backdropStyle = useAnimatedStyle(() => ({ opacity: dim.get() }));

  return (
    <>
      <Animated.View
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}
      >
        <Pressable accessible={false} onPress={onLeave} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[{ marginTop: 'auto', maxHeight: '100%', height }, style, panelStyle]}>
        <GestureDetector gesture={drag}>
          <Animated.View>{grip}</Animated.View>
        </GestureDetector>
        {children}
      </Animated.View>
    </>
  );
};
