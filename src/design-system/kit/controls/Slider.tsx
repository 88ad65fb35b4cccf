import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../core';

export type SliderProps = Omit<BoxProps, 'as' | 'children'> & {
  min: number;
  max: number;
  values: readonly number[];
  sliderLength?: number;
  onValuesChange: (values: number[]) => void;
};

export function Slider({
  min: _min,
  max: _max,
  values: _values,
  sliderLength,
  onValuesChange: _change,
  ...props
}: SliderProps): ReactElement {
  return <Box width={sliderLength} height="xxxsmall" bg="primary" {...props} />;
}

Slider.displayName = 'Slider';
