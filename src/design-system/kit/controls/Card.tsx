/*
 * Draws a box with the theme's card look. The caller's props are spread last, so they can replace
 * the padding or radius, as `EventCard` does.
 */
import type { ReactElement } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps } from '../core';

export type CardProps = BoxProps & { hasShadow?: boolean };

/** The surface of every card. */
export function Card({ hasShadow = true, ...props }: CardProps): ReactElement {
  // The top padding is used for all four sides.
  const { backgroundColor, elevation, padding, radii } = useNivra().components.card;
  return (
    <Box
      p={padding.top}
      bg={backgroundColor}
      bRadius={radii}
      elevation={hasShadow ? elevation : 'zero'}
      {...props}
    />
  );
}

Card.displayName = 'Card';
