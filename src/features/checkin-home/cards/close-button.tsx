/*
 * Draws a close icon in a circle, inside a larger box that takes the press; the negative right
 * margin cancels that box's padding, so the circle still lines up with the edge.
 */
import { icons } from '@/design-system/assets';
import { Box, Icon } from '@/design-system/kit';

interface CloseButtonProps {
  /**
   * Only spoken, not drawn.
   */
  label: string;
  onPress: () => void;
  testID?: string;
}

/** The round close button in the corner of a sheet. */
export const CloseButton = ({ label, ...others }: CloseButtonProps) => (
  <Box
    p={6}
    mr={-6}
    bRadius="circle"
    accessibilityRole="button"
    accessibilityLabel={label}
    {...others}
  >
    <Box p={6} bRadius="circle" bg="elements.lineAndBorders">
      <Icon as={icons.Close} size="medium" fill="secondary" />
    </Box>
  </Box>
);
