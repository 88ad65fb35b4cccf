import type { ElementType, ReactElement } from 'react';
import { Box, type BoxProps, Button, Text } from '../core';

export type BannerProps = Omit<BoxProps, 'as' | 'children'> & {
  variant?: 'informative' | 'success' | 'attention';
  icon?: ElementType;
  message: string;
  primaryButton?: { label: string; action: () => void };
};

export function Banner({
  variant = 'informative',
  icon: _icon,
  message,
  primaryButton,
  ...props
}: BannerProps): ReactElement {
  return (
    <Box p="small" bRadius="small" bg={`feedback.${variant}.light`} {...props}>
      <Text.Body2>{message}</Text.Body2>
      {primaryButton && (
        <Button.Link small secondary onPress={primaryButton.action}>
          {primaryButton.label}
        </Button.Link>
      )}
    </Box>
  );
}

Banner.displayName = 'Banner';
