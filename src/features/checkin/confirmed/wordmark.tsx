/*
 * Draws the brand's icon and name in white, as one image for assistive technology.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';

const BRAND = 'Kestova';

/**
 * `ShareCard` passes no label, as it draws this inside an `InaccessibleContainer`.
 */
export function Wordmark({ accessibilityLabel }: { accessibilityLabel?: string }) {
  return (
    <Box
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      flexDirection="row"
      alignItems="center"
      gap="xxxsmall"
    >
      <Icon as={icons.KestovaIcon} size="large" fill="white" />
      <Text.H5 bold color="white" allowFontScaling={false}>
        {BRAND}
      </Text.H5>
    </Box>
  );
}
