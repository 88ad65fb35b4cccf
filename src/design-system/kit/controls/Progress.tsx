import type { ReactElement } from 'react';
import { Box, type BoxProps, type Color } from '../core';

export type ProgressProps = Omit<BoxProps, 'as' | 'children'> & {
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
  const part = max > 0 ? Math.min(Math.max(value / max, 0), 1) : 0;
  return (
    <Box height="xxsmall" bRadius="circle" overflow="hidden" bg="clearNew" {...props}>
      <Box height="100%" width={`${part * 100}%`} bg={variant} />
    </Box>
  );
}

Progress.displayName = 'Progress';
