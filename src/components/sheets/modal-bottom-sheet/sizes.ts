import { Dimensions } from 'react-native';

const heights = { small: 336, regular: 472, large: 535, xlarge: 580 };

export type SheetSize = keyof typeof heights | 'tall';

const LOWEST_TALL_WINDOW = 640;
const LOWEST_TALL = 596;
const FREE_ABOVE_TALL = 44;

/**
 * Reads the window's height at each call, since a browser's window is resized and a phone is
 * turned.
 */
export function getHeight(size: SheetSize): number {
  if (size !== 'tall') return heights[size];
  const { height } = Dimensions.get('window');
  return height < LOWEST_TALL_WINDOW ? LOWEST_TALL : height - FREE_ABOVE_TALL;
}
