/*
 * Draws a line as a box with the theme's height and colour, which the caller's props can override.
 */
import type { ReactElement } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps } from '../core';

export function Divider(props: Omit<BoxProps, 'children' | 'as'>): ReactElement {
  const { color, height } = useNivra().components.divider;
  return <Box height={height} bg={color} {...props} />;
}

Divider.displayName = 'Divider';
