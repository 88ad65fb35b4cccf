/*
 * Shows a message on a tinted ground, with an optional icon before it and an optional button below
 * it. The variant picks a pair of theme colours.
 */
import type { ElementType, ReactElement } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Button, Icon, Text } from '../core';

type BannerProps = Omit<BoxProps, 'as' | 'children'> & {
  variant?: 'informative' | 'success' | 'attention';
  icon?: ElementType;
  message: string;
  /**
   * The button is drawn only if this is given; its `action` gets no say in whether the banner
   * stays, which is up to the owner.
   */
  primaryButton?: { label: string; action: () => void };
};

export function Banner({
  variant = 'informative',
  icon,
  message,
  primaryButton,
  ...props
}: BannerProps): ReactElement {
  const { backgroundColor, color, padding, radius } = useNivra().components.banner;
  // `light` fills the ground and `dark` colours the icon. The message has the same colour in each
  // variant, so `light` must contrast with it in all three.
  const { light, dark } = backgroundColor[variant];
  return (
    <Box flexDirection="row" gap="xsmall" p={padding} bRadius={radius} bg={light} {...props}>
      {icon && <Icon as={icon} fill={dark} />}
      <Box flex={1} gap="xsmall" justifyContent="center">
        <Text.Body2 color={color}>{message}</Text.Body2>
        {primaryButton && (
          <Button small secondary alignSelf="flex-start" onPress={primaryButton.action}>
            {primaryButton.label}
          </Button>
        )}
      </Box>
    </Box>
  );
}

Banner.displayName = 'Banner';
