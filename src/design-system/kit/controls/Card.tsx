import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../core';

export type CardProps = BoxProps & { hasShadow?: boolean };

export function Card({ hasShadow = true, ...props }: CardProps): ReactElement {
  return (
    <Box p="small" bg="white" bRadius="small" elevation={hasShadow ? 'small' : 'zero'} {...props} />
  );
}

Card.displayName = 'Card';
