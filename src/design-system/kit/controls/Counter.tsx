/*
 * Draws a small white pill with a count, capped to keep it narrow: 999 shows as it is, 1000 as
 * `+999`.
 */
import type { ReactElement } from 'react';
import { Box, Text } from '../core';

const MOST = 999;

/**
 * A string is compared as a number too. Text that isn't a number is never above the limit and
 * shows unchanged.
 */
export function Counter({ value }: { value: number | string }): ReactElement {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      flexShrink={0}
      height={16}
      minWidth={16}
      ph={5}
      ml="xxxsmall"
      bRadius="small"
      bg="white"
      overflow="hidden"
    >
      <Text.Medium color="stamina" fontSize="xsmall" lineHeight="xsmall">
        {Number(value) > MOST ? `+${MOST}` : value}
      </Text.Medium>
    </Box>
  );
}

Counter.displayName = 'Counter';
