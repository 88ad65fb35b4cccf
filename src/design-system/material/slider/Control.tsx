/*
 * Adapts the slider set's property names and theme colours to the shared range control. A value,
 * single or a list, is turned into a list by `listOf`, so one thumb and several thumbs take the
 * same path. Changes are reported through `onValueChange`, while the callbacks for the start and
 * end of a slide travel on unchanged inside `others`. The component keeps no state of its own.
 */
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RangeControl, type RangeControlProps } from '../../range';
import { kitTokens, themeColors } from '../theme';
import {
  DEFAULT_SLIDER_MAX_VALUE,
  DEFAULT_SLIDER_MIN_VALUE,
  DEFAULT_SLIDER_STEP,
  DEFAULT_SLIDER_VALUE,
} from './constants';
import { Thumb } from './Thumb';

export type SliderValue = number | readonly number[];

/**
 * `index` is the place in `values` of the thumb that the report is about.
 */
export type SliderReport = (values: number[], index: number) => void;

type Passed = Pick<
  RangeControlProps,
  | 'accessible'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'accessibilityValue'
  | 'ref'
  | 'testID'
>;

export type ControlProps = Passed & {
  value?: SliderValue;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  thumbTintColor?: string;
  trackMarks?: readonly number[];
  renderTrackMarkComponent?: (index: number) => ReactNode;
  renderThumbComponent?: (index: number) => ReactNode;
  renderAboveThumbComponent?: (index: number) => ReactNode;
  trackRightPadding?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onValueChange?: SliderReport;
  onSlidingStart?: SliderReport;
  onSlidingComplete?: SliderReport;
};

/**
 * The number 3 becomes [3]; a list comes back as the same array, not a copy, which is why the
 * result is read-only.
 */
export function listOf(value: SliderValue): readonly number[] {
  return typeof value === 'number' ? [value] : value;
}

/** The range control with this set's property names and colours. */
export function Control({
  value = DEFAULT_SLIDER_VALUE,
  minimumValue = DEFAULT_SLIDER_MIN_VALUE,
  maximumValue = DEFAULT_SLIDER_MAX_VALUE,
  step = DEFAULT_SLIDER_STEP,
  minimumTrackTintColor = themeColors.uplift,
  maximumTrackTintColor = themeColors.light,
  thumbTintColor = themeColors.uplift,
  trackMarks,
  renderTrackMarkComponent,
  renderThumbComponent,
  renderAboveThumbComponent,
  trackRightPadding = 0,
  containerStyle,
  onValueChange,
  ...others
}: ControlProps): ReactElement {
  // `others` is spread first, so the properties named after it win. For a handle, a custom
  // renderer that returns null or undefined gives way to the default `Thumb`, whereas false counts
  // as a result and draws nothing. `containerStyle` stands last in the style list and can replace
  // the right padding.
  const radius = kitTokens.radii.circle;
  return (
    <RangeControl
      {...others}
      min={minimumValue}
      max={maximumValue}
      step={step}
      values={listOf(value)}
      trackStyle={{ height: 4, borderRadius: radius, backgroundColor: maximumTrackTintColor }}
      activeTrackStyle={{ borderRadius: radius, backgroundColor: minimumTrackTintColor }}
      marks={trackMarks}
      renderMark={renderTrackMarkComponent}
      renderHandle={(index, held) => (
        <>
          {renderAboveThumbComponent?.(index)}
          {renderThumbComponent?.(index) ?? <Thumb active={held} color={thumbTintColor} />}
        </>
      )}
      onValuesChange={onValueChange}
      style={[{ paddingRight: trackRightPadding }, containerStyle]}
    />
  );
}
