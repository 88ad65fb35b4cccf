/*
 * Draws a track, its marks and one handle per value, and reports each move as the full list of
 * values. The values belong to the caller; only the value of the handle being held is kept here,
 * until its release. positionOf turns a value into points on the track, and perPoint lets Handle
 * turn points back into a value. A grab, its moves and its release reach the caller as start,
 * change and complete, in that order.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { useTranslation } from '@/shell/i18n';
import { Box, type BoxProps } from '../kit/core';
import { Handle } from './Handle';

type Report = (values: number[], index: number) => void;

export type RangeControlProps = Omit<BoxProps, 'as' | 'children' | 'onPress'> & {
  min: number;
  max: number;
  /**
   * Must be above zero, because snap divides by it.
   */
  step?: number;
  /** One value, or the two ends of a range, the lower first. */
  values: readonly number[];
  /** In points; as long as its container when nothing is given. */
  length?: number;
  trackStyle: ViewStyle;
  activeTrackStyle: ViewStyle;
  /**
   * Drawn only when renderMark is given. The value of a mark is its key, so no two may be equal.
   */
  marks?: readonly number[];
  renderMark?: (index: number) => ReactNode;
  renderHandle: (index: number, held: boolean) => ReactNode;
  onValuesChange?: Report;
  onSlidingStart?: Report;
  onSlidingComplete?: Report;
};

const HEIGHT = 44;

/**
 * A track with one or two handles that can't pass each other. To a screen reader each handle is a
 * slider, so accessibility properties go to the handles.
 */
export function RangeControl({
  min,
  max,
  step = 1,
  values,
  length: wanted,
  trackStyle,
  activeTrackStyle,
  marks = [],
  renderMark,
  renderHandle,
  onValuesChange,
  onSlidingStart,
  onSlidingComplete,
  accessible = true,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  accessibilityState,
  accessibilityValue,
  ...others
}: RangeControlProps): ReactElement {
  const { t } = useTranslation('code_cross');
  const [measured, setMeasured] = useState(0);
  const [held, setHeld] = useState<{ index: number; value: number }>();

  // Zero until the first layout if no length is given; positions and perPoint are then 0 too.
  const length = wanted ?? measured;
  const span = max - min;
  // The held value wins over the caller's, so the handle follows the finger even if values isn't
  // updated during the move.
  const shown = values.map((value, index) => (held?.index === index ? held.value : value));
  // With min 0, max 200 and a length of 300, the value 50 is at 75. Values outside the scale are
  // drawn at its ends, and a scale without extent gives 0 instead of a division by zero.
  const positionOf = (value: number) =>
    span > 0 ? ((Math.min(Math.max(value, min), max) - min) / span) * length : 0;
  const replace = (index: number, value: number) =>
    values.map((own, place) => (place === index ? value : own));

  const isRange = shown.length > 1;
  const nameOf = (index: number) =>
    isRange ? t(`accessibility.control.${index === 0 ? 'lowest' : 'highest'}`) : accessibilityLabel;
  // A single value fills the track from its start, a range only between its handles. Without
  // values the filled part has no width.
  const from = isRange ? positionOf(shown[0] ?? min) : 0;
  const to = positionOf(shown.at(-1) ?? min);

  return (
    <Box
      width={wanted}
      {...others}
      role={isRange ? 'group' : undefined}
      aria-label={isRange ? accessibilityLabel : undefined}
    >
      <Box
        height={HEIGHT}
        justifyContent="center"
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      >
        <Box style={trackStyle}>
          <Box
            height="100%"
            style={[
              { position: 'absolute', left: from, width: Math.max(to - from, 0) },
              activeTrackStyle,
            ]}
          />
        </Box>
        {renderMark &&
          marks.map((mark, index) => (
            <Box key={mark} position="absolute" left={positionOf(mark)} pointerEvents="none">
              {renderMark(index)}
            </Box>
          ))}
        {shown.map((value, index) => (
          <Handle
            // biome-ignore lint/suspicious/noArrayIndexKey: a handle is its place
            key={index}
            accessible={accessible}
            accessibilityLabel={nameOf(index)}
            accessibilityHint={accessibilityHint}
            accessibilityRole={accessibilityRole ?? 'adjustable'}
            accessibilityState={accessibilityState}
            accessibilityValue={accessibilityValue}
            value={value}
            origin={min}
            bounds={{ min: shown[index - 1] ?? min, max: shown[index + 1] ?? max, step }}
            middle={positionOf(value)}
            perPoint={length > 0 ? span / length : 0}
            // Where both handles meet at the far end, the lower one must be on top to be reachable.
            zIndex={index === 0 && isRange && value > min + span / 2 ? 2 : 1}
            onGrab={() => {
              setHeld({ index, value });
              onSlidingStart?.(replace(index, value), index);
            }}
            onMove={(next) => {
              setHeld({ index, value: next });
              onValuesChange?.(replace(index, next), index);
            }}
            onRelease={(last) => {
              // From here the caller's values are drawn again, so the handle goes back if the
              // caller didn't store the new one. A touch without a move ends here too, with the
              // value unchanged.
              setHeld(undefined);
              onSlidingComplete?.(replace(index, last), index);
            }}
          >
            {renderHandle(index, held?.index === index)}
          </Handle>
        ))}
      </Box>
    </Box>
  );
}
