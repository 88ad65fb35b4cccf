import { type ReactElement, type ReactNode, useRef } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent } from 'react-native';
import { Box, type BoxProps } from '../kit/core';
import { type Bounds, snap, valueAfterKey } from './moves';

type HandleProps = Omit<BoxProps, 'as' | 'children' | 'onPress'> & {
  value: number;
  bounds: Bounds;
  /** The scale's first value: steps are counted from it. */
  origin: number;
  /** The handle's position on the track, in points. */
  middle: number;
  /** How much the value changes over one point of the track. */
  perPoint: number;
  onGrab: () => void;
  onMove: (value: number) => void;
  onRelease: (value: number) => void;
  children: ReactNode;
};

type KeyPress = { nativeEvent: { key: string }; preventDefault: () => void };

const TARGET = 44;

/**
 * A handle that is moved by finger, mouse, keyboard or screen reader. Its touch area is larger than
 * what is drawn.
 */
export function Handle({
  value,
  bounds,
  origin,
  middle,
  perPoint,
  onGrab,
  onMove,
  onRelease,
  accessibilityValue,
  ...others
}: HandleProps): ReactElement {
  const drag = useRef({ value, pageX: 0, last: value });

  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    drag.current = { value, pageX: nativeEvent.pageX, last: value };
    onGrab();
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const way = (nativeEvent.pageX - drag.current.pageX) * perPoint;
    const next = snap(drag.current.value + way, bounds, origin);
    if (next === drag.current.last) return;
    drag.current.last = next;
    onMove(next);
  };
  const release = () => onRelease(drag.current.last);

  /** A key press counts as a whole move, so that callers who wait for its end are told as well. */
  const jump = (wanted: number) => {
    const next = snap(wanted, bounds, origin);
    if (next === value) return;
    onGrab();
    onMove(next);
    onRelease(next);
  };
  const onKeyDown = (event: KeyPress) => {
    const wanted = valueAfterKey(event.nativeEvent.key, value, bounds);
    if (wanted === undefined) return;
    event.preventDefault();
    jump(wanted);
  };
  const keyboard = { tabIndex: 0, onKeyDown } as const;

  return (
    <Box
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      {...others}
      accessibilityValue={{ min: bounds.min, max: bounds.max, now: value, ...accessibilityValue }}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        jump(value + (nativeEvent.actionName === 'increment' ? bounds.step : -bounds.step))
      }
      {...keyboard}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={release}
      position="absolute"
      left={middle - TARGET / 2}
      width={TARGET}
      height={TARGET}
      alignItems="center"
      justifyContent="center"
      bRadius="circle"
    />
  );
}
