/*
 * Draws a bar filled in proportion to `value` out of `max` and reports the same progress to screen
 * readers.
 */
import type { ReactElement } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps, type Color } from '../core';

type ProgressProps = Omit<BoxProps, 'as' | 'children'> & {
  value: number;
  max: number;
  variant?: Color;
};

export function Progress({
  value,
  max,
  variant = 'primary',
  ...props
}: ProgressProps): ReactElement {
  const { height, radius, track } = useNivra().components.progress;
  // Keeps the fill inside the track: 12 of 10 gives 10, a full bar, though the label still says
  // "12/10". A `max` of 0 or less gives an empty bar instead of a division by zero.
  const now = max > 0 ? Math.min(Math.max(value, 0), max) : 0;
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${value}/${max}`}
      accessibilityValue={{ min: 0, max, now }}
      height={height}
      bRadius={radius}
      overflow="hidden"
      bg={track}
      {...props}
    >
      <Box
        height="100%"
        width={`${max > 0 ? (now / max) * 100 : 0}%`}
        bRadius={radius}
        bg={variant}
      />
    </Box>
  );
}

Progress.displayName = 'Progress';
