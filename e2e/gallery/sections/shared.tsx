import { Box, type BoxProps } from '@/design-system/kit';

export const noop = () => {};

/** A row of components, which wraps. */
export function Row(props: BoxProps) {
  return <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xsmall" {...props} />;
}
