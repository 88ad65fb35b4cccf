/*
 * Draws one handle of a slider and turns dragging, keys and screen reader actions into proposed
 * values. The handle doesn't move itself: it calls `onChange`, and the owner answers with a new
 * `value` and `position`. Proposals aren't limited to `min` and `max` here, so the owner has to do
 * that. Only the held state, which lights up the circle, and the start of the drag are kept.
 */
import { type ReactElement, useRef, useState } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent } from 'react-native';
import { useNivra } from '../../theme';
import { Box } from '../core';
import type { KeyPress } from './move-by-arrows';

type SliderThumbProps = {
  label: string;
  value: number;
  min: number;
  max: number;
  /** Where its middle stands on the track. */
  position: number;
  /** How much the value changes over one point of the track. */
  perPoint: number;
  /**
   * Decides which handle lies above the other, and so gets the touch, where two overlap.
   */
  onTop: boolean;
  onChange: (value: number) => void;
};

/**
 * The side of the touch area in points, independent of the visible thumb. Half of it is subtracted
 * to centre the area: position 100 gives a left edge of 78.
 */
const TARGET = 44;

/**
 * Arrows move by one whole step. Keys that aren't listed are ignored and keep their usual effect.
 */
const KEYS: Readonly<Record<string, (value: number, min: number, max: number) => number>> = {
  ArrowRight: (value) => value + 1,
  ArrowUp: (value) => value + 1,
  ArrowLeft: (value) => value - 1,
  ArrowDown: (value) => value - 1,
  Home: (_value, min) => min,
  End: (_value, _min, max) => max,
};

export function SliderThumb({
  label,
  value,
  min,
  max,
  position,
  perPoint,
  onTop,
  onChange,
}: SliderThumbProps): ReactElement {
  const { thumb } = useNivra().components.slider;
  const [held, setHeld] = useState(false);
  const start = useRef({ value, pageX: 0 });

  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = { value, pageX: nativeEvent.pageX };
    setHeld(true);
  };
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const way = nativeEvent.pageX - start.current.pageX;
    // Counts from where the drag began, not from the latest value, so rounding errors don't add
    // up. From 20, with 0.5 per point, a way of 31 points gives 35.5, rounded to 36.
    onChange(Math.round(start.current.value + way * perPoint));
  };
  const onKeyDown = (event: KeyPress) => {
    const move = KEYS[event.nativeEvent.key];
    if (!move) return;
    // Stops the page from scrolling on the keys that the handle uses itself.
    event.preventDefault();
    onChange(move(value, min, max));
  };
  const keyboard = { tabIndex: 0, onKeyDown } as const;
  // Serves both a normal release and a gesture that the system ends, so the highlight never stays
  // on.
  const release = () => setHeld(false);

  return (
    <Box
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min, max, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        onChange(value + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      {...keyboard}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={release}
      position="absolute"
      left={position - TARGET / 2}
      width={TARGET}
      height={TARGET}
      zIndex={onTop ? 2 : 1}
      alignItems="center"
      justifyContent="center"
      bRadius="circle"
      bg={held ? 'lightNew' : 'transparent'}
    >
      <Box
        width={thumb.size}
        height={thumb.size}
        bRadius="circle"
        b="medium"
        bc={thumb.border}
        bg={thumb.color}
        elevation={thumb.elevation}
      />
    </Box>
  );
}
