import type { ReactElement } from 'react';
import { RangeControl } from '../../range';
import { useNivra } from '../../theme';
import { Box, type BoxProps } from '../core';

type SliderProps = Omit<BoxProps, 'as' | 'children' | 'onPress'> & {
  min: number;
  max: number;
  /** The chosen values, the lower first. */
  values: readonly number[];
  /** In points; without it the slider is as long as its container. */
  sliderLength?: number;
  onValuesChange: (values: number[]) => void;
};

/** Chooses a range of whole numbers with two handles that can't pass each other. */
export function Slider({
  values,
  sliderLength,
  onValuesChange,
  ...props
}: SliderProps): ReactElement {
  const { thumb, track } = useNivra().components.slider;
  const line = { height: track.height, borderRadius: track.height };

  return (
    <RangeControl
      {...props}
      values={values}
      length={sliderLength}
      onValuesChange={(next) => onValuesChange(next)}
      trackStyle={{ ...line, backgroundColor: track.inactive }}
      activeTrackStyle={{ ...line, backgroundColor: track.active }}
      renderHandle={(_index, held) => (
        <Box
          width={44}
          height={44}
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
      )}
    />
  );
}

Slider.displayName = 'Slider';
