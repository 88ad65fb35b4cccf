/*
 * Animates a field's label between a resting place inside the field and a raised one. Focus or
 * typed text decides the target; an effect asks whether reduced motion is on and then moves
 * position and font size together.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { accessibility } from '@/platform/accessibility';
import { useOlderTheme } from '../theme';
import { type FieldState, labelStyle } from './look';

/** Stands in the field like a prompt and moves onto its border once there is something to read. */
export function FloatingLabel({ text, state }: { text: string; state: FieldState }): ReactElement {
  const theme = useOlderTheme();
  const { label, padding } = theme.components.input;
  const { duration, timing } = theme.transition;
  const raised = state.focused || state.typed;

  const resting = { top: padding.top * 1.5, size: label.font.size.default };
  // Both values start at rest even when the field already has text; the effect then brings the
  // label up.
  const [top] = useState(() => new Animated.Value(resting.top));
  const [size] = useState(() => new Animated.Value(resting.size));

  const target = raised ? { top: 1, size: label.font.size.typed } : resting;
  useEffect(() => {
    // Top and font size are layout properties, which the native driver cannot animate.
    const move = (value: Animated.Value, toValue: number, length: number) =>
      Animated.timing(value, {
        toValue,
        duration: length,
        easing: Easing.bezier(...timing[0]),
        useNativeDriver: false,
      });
    let moving: Animated.CompositeAnimation | undefined;
    let shown = true;
    accessibility.isReduceMotionEnabled().then((still) => {
      // The answer arrives later; if the target has changed or the label is gone by then, the
      // outdated move must not start.
      if (!shown) return;
      // With reduced motion the move takes no time but still runs, since it is what puts the label
      // in place.
      const length = still ? 0 : duration[1];
      moving = Animated.parallel([move(top, target.top, length), move(size, target.size, length)]);
      moving.start();
    });
    return () => {
      shown = false;
      moving?.stop();
    };
  }, [target.top, target.size, top, size, duration, timing]);

  return (
    <Animated.View
      pointerEvents="none"
      style={{
        position: 'absolute',
        left: raised ? padding.left - 2 : padding.left,
        marginTop: -padding.top / 2,
        top,
      }}
    >
      <Animated.Text aria-hidden style={[labelStyle(theme, state), { fontSize: size }]}>
        {text}
      </Animated.Text>
    </Animated.View>
  );
}
