/*
 * Draws a pin and a distance on one line that is cut off when space runs out, or nothing if the
 * text is missing or empty.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';

export function Distance({ text, small }: { text?: string | null; small?: boolean }) {
  if (!text) return null;
  const Line = small ? Text.Caption : Text.Body2;
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxsmall" flexShrink={1}>
      <Icon as={icons.PinFilled} size="xsmall" fill="deep" />
      <Line color="text.secondary" numberOfLines={1} flexShrink={1}>
        {text}
      </Line>
    </Box>
  );
}
