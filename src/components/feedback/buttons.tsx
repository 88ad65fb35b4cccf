/*
 * Presets of the kit's box and buttons for a feedback's layout; props are spread last, so a caller
 * can override the defaults.
 */
import { Box, type BoxProps, type ButtonProps, Button as KitButton } from '@/design-system/kit';

/** Holds the buttons under a feedback's texts. */
export const ButtonContent = (props: BoxProps) => (
  <Box mt="small" mh="medium" mb="zero" pb="xxlarge" {...props} />
);

export const Button = (props: ButtonProps) => <KitButton mt="large" {...props} />;

export const ButtonText = (props: ButtonProps) => <KitButton.Text mt="small" {...props} />;
