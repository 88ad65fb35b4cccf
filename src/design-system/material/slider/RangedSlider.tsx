/*
 * Draws a slider with two thumbs and shows a halo and a tooltip at the one being moved. The pair
 * itself stays with the caller, while `active` remembers which thumb moves and its latest value.
 * Start and change reports set `active`, and the end of the slide clears it. Each report is passed
 * on as a full pair built by `pairOf`.
 */
import { type ReactElement, useState } from 'react';
import { Control, type ControlProps } from './Control';
import { Frame } from './Frame';
import { Thumb } from './Thumb';
import { Tooltip, type TooltipProps } from './Tooltip';

/**
 * Given to the tooltip as the level at which its ribbon may appear.
 */
const CURRENT_LEVEL = 6;

type RangedSliderProps = Omit<
  ControlProps,
  'value' | 'renderThumbComponent' | 'renderAboveThumbComponent'
> & {
  value: readonly [number, number];
  showTooltip?: boolean;
  tooltipProps?: TooltipProps;
};

/** The caller holds the two values. Of a change only the value of the moved thumb is taken over. */
export function RangedSlider({
  value,
  showTooltip = true,
  tooltipProps,
  testID = 'ranged-slider',
  accessibilityLabel = 'Range slider',
  accessibilityHint = 'Slide to adjust range between minimum and maximum values',
  accessibilityValue,
  thumbTintColor,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  renderTrackMarkComponent: _renderMark,
  ...others
}: RangedSliderProps): ReactElement {
  // Undefined while no thumb is being moved, which hides both halo and tooltip.
  const [active, setActive] = useState<{ index: number; value: number }>();

  // Starts from the caller's pair and replaces one place: with `value` [2, 8], a report of [3, 9]
  // for index 0 gives [3, 8]. If the report has nothing at that index, the old number stays.
  const pairOf = (values: readonly number[], index: number) =>
    value.map((own, place) => (place === index ? (values[index] ?? own) : own));
  const activate = (values: readonly number[], index: number) =>
    setActive({ index, value: values[index] ?? 0 });

  return (
    <Frame>
      <Control
        {...others}
        value={value}
        thumbTintColor={thumbTintColor}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityValue={{
          ...accessibilityValue,
          text: `Range from ${value[0]} to ${value[1]}`,
        }}
        onValueChange={(values, index) => {
          // The tooltip reads its number from `active`, so it has to be renewed with each change,
          // not just at the start.
          activate(values, index);
          onValueChange?.(pairOf(values, index), index);
        }}
        onSlidingStart={(values, index) => {
          activate(values, index);
          onSlidingStart?.(pairOf(values, index), index);
        }}
        onSlidingComplete={(values, index) => {
          // Ends the highlight before the caller hears of the final pair.
          setActive(undefined);
          onSlidingComplete?.(pairOf(values, index), index);
        }}
        renderThumbComponent={(index) => (
          <Thumb active={active?.index === index} color={thumbTintColor} />
        )}
        renderAboveThumbComponent={(index) =>
          showTooltip &&
          active?.index === index && (
            <Tooltip {...tooltipProps} value={active.value} currentLevel={CURRENT_LEVEL} />
          )
        }
      />
    </Frame>
  );
}

RangedSlider.displayName = 'Slider.Ranged';
