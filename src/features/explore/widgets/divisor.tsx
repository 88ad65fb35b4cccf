import { Box } from '@/design-system/kit';

export function Divisor({ visible }: { visible: boolean }) {
  return visible ? <Box testID="list-divisor" height="xsmall" mt="xsmall" bg="clear" /> : null;
}
