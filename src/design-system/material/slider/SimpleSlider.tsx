/*
 * Draws a slider with one thumb and reports its value as a list of one with index 0. Marks and
 * their renderer are taken out of the properties, so they do not reach `Control`.
 */
import type { ReactElement } from 'react';
import { Control, type ControlProps, listOf, type SliderReport } from './Control';
import { Frame } from './Frame';

/**
 * `onChange` is also called at the start and the end of a slide, so that callers need only that.
 */
export function SimpleSlider({
  value = 0,
  testID = 'simple-slider',
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  trackMarks: _marks,
  renderTrackMarkComponent: _renderMark,
  ...others
}: ControlProps): ReactElement {
  // Of a list the first number counts; an empty list gives 0.
  const [own = 0] = listOf(value);
  // A report without values repeats the current number.
  const change: SliderReport = ([next = own]) => onValueChange?.([next], 0);

  return (
    <Frame>
      <Control
        {...others}
        value={own}
        testID={testID}
        onValueChange={change}
        onSlidingStart={(values, index) => {
          // The change is reported before the start callback runs; the end follows the same order.
          change(values, index);
          onSlidingStart?.(values, 0);
        }}
        onSlidingComplete={(values, index) => {
          change(values, index);
          onSlidingComplete?.(values, 0);
        }}
      />
    </Frame>
  );
}

SimpleSlider.displayName = 'Slider.Simple';
