import type { ReactElement } from 'react';
import { Box, type BoxProps, Text } from '../core';

export type RatingProps = Omit<BoxProps, 'as' | 'children'> & {
  value: number;
  icon?: { size?: number };
};

export function Rating({ value, icon: _icon, ...props }: RatingProps): ReactElement {
  return (
    <Box flexDirection="row" {...props}>
      <Text.Caption>{value}</Text.Caption>
    </Box>
  );
}

Rating.displayName = 'Rating';
