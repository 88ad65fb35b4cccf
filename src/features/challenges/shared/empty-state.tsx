/*
 * Centres an illustration, a title and a description. Box props are spread last, so a caller can
 * override the defaults; the picture is hidden from screen readers.
 */
import { Box, type BoxProps, Text } from '@/design-system/kit';
import { SleepGood } from '@/resources/illustrations';

export function EmptyState({
  title,
  description,
  ...box
}: BoxProps & { title: string; description: string }) {
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" p="medium" {...box}>
      <SleepGood width={200} height={200} aria-hidden />
      <Text.H5 bold textAlign="center">
        {title}
      </Text.H5>
      <Text.Body1 color="text.secondary" textAlign="center" mt="xxsmall">
        {description}
      </Text.Body1>
    </Box>
  );
}
