/*
 * Draws a centred row of `length` small circles; the one at the zero-based index `current` is
 * opaque, the others half transparent.
 */
import { Box, type Color } from '@/design-system/kit';

interface DotsProps {
  length: number;
  current: number;
  color?: Color;
}

/** Dots that show the current page of a carousel. */
export function Dots({ length, current, color = 'vibin' }: DotsProps) {
  // Length 3 gives the places 0, 1 and 2; a `current` outside them leaves no dot opaque.
  const places = Array.from({ length }, (_, place) => place);
  return (
    <Box flexDirection="row" justifyContent="center">
      {places.map((place) => (
        <Box
          key={place}
          width="xxsmall"
          height="xxsmall"
          mr="xxsmall"
          bRadius="circle"
          bg={color}
          opacity={place === current ? 1 : 0.5}
          testID={`dots_${place}`}
        />
      ))}
    </Box>
  );
}
