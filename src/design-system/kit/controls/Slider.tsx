import { type ReactElement, useRef, useState } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps } from '../core';
import { SliderThumb } from './SliderThumb';
import { words } from './words';

export type SliderProps = Omit<BoxProps, 'as' | 'children'> & {
  min: number;
  max: number;
  /** The chosen values, the lower first. */
  values: readonly number[];
  /** As long as its container when nothing is given. */
  sliderLength?: number;
  onValuesChange: (values: number[]) => void;
};

const TARGET = 44;

/** Chooses a range of whole numbers by two handles, which stop at each other. */
export function Slider({
  min,
  max,
  values,
  sliderLength,
  onValuesChange,
  ...props
}: SliderProps): ReactElement {
  const { track } = useNivra().components.slider;
  const [measured, setMeasured] = useState(0);
  const latest = useRef(values);
  latest.current = values;

  const length = sliderLength ?? measured;
  const positionOf = (value: number) =>
    max > min ? ((Math.min(Math.max(value, min), max) - min) / (max - min)) * length : 0;
  const last = values.length - 1;
  const from = last > 0 ? positionOf(values[0] ?? min) : 0;
  const to = positionOf(values[last] ?? max);

  const change = (index: number, wanted: number) => {
    const now = latest.current;
    const value = Math.min(Math.max(wanted, now[index - 1] ?? min), now[index + 1] ?? max);
    if (value === now[index]) return;
    onValuesChange(now.map((old, place) => (place === index ? value : old)));
  };

  return (
    <Box
      width={sliderLength}
      height={TARGET}
      justifyContent="center"
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      {...props}
    >
      <Box height={track.height} bRadius="circle" bg={track.inactive}>
        <Box
          position="absolute"
          left={from}
          width={to - from}
          height={track.height}
          bRadius="circle"
          bg={track.active}
        />
      </Box>
      {values.map((value, index) => (
        <SliderThumb
          // biome-ignore lint/suspicious/noArrayIndexKey: a handle is its place
          key={index}
          label={index < last ? words.lowest : words.highest}
          value={value}
          min={values[index - 1] ?? min}
          max={values[index + 1] ?? max}
          position={positionOf(value)}
          perPoint={length > 0 ? (max - min) / length : 0}
          // Handles that meet at the far end must leave the lower one within reach.
          onTop={index < last && value > (min + max) / 2}
          onChange={(wanted) => change(index, wanted)}
        />
      ))}
    </Box>
  );
}

Slider.displayName = 'Slider';
