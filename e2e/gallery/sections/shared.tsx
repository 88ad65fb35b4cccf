import { Box, type BoxProps } from '@/design-system/kit';

export const noop = () => {};

/** Things side by side, as many as fit. */
export function Row(props: BoxProps) {
  return <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xsmall" {...props} />;
}
