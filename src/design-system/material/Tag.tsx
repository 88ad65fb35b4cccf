/*
 * Draws a small coloured label with an optional icon before its text. The variant chooses the
 * background alone, and `small` reduces the padding and the icon together.
 */
import type { ComponentPropsWithRef, ElementType, ReactElement } from 'react';
import type { View } from 'react-native';
import { Box } from '../kit/core';
import { Icon } from './Icon';
import { Text } from './Text';
import { colorOf, kitTokens } from './theme';

const { radii, spacing } = kitTokens;

/**
 * Each name is a part of the colour path `feedback.<name>.light`, so a new one needs such a colour
 * in the theme.
 */
export type TagVariant = 'neutral' | 'attention' | 'informative' | 'success';

type TagProps = ComponentPropsWithRef<typeof View> & {
  variant?: TagVariant;
  small?: boolean;
  icon?: ElementType;
  ellipsis?: boolean;
  maxWidth?: number | `${number}%`;
};

/**
 * Spread over the frame last, so these paddings win over those in a caller's `style`.
 */
const paddings = {
  default: { paddingVertical: spacing.xxxsmall, paddingHorizontal: spacing.xxsmall },
  small: { paddingVertical: 0, paddingHorizontal: spacing.xxxsmall },
};

export function Tag({
  variant = 'neutral',
  small = false,
  icon,
  ellipsis = false,
  maxWidth,
  style,
  children,
  ...others
}: TagProps): ReactElement {
  const size = small ? 'small' : 'default';
  // The caller's `style` comes first: it can add a margin, but not change what the tag sets
  // itself, such as the background. `flex-start` keeps a column from stretching the tag. With an
  // `accessibilityLabel`, the text is marked as hidden, since the label speaks for it. Without
  // `ellipsis` the text may wrap.
  return (
    <Box
      {...others}
      style={[
        style,
        {
          alignSelf: 'flex-start',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: spacing.xxxsmall,
          maxWidth,
          borderRadius: radii.xsmall,
          backgroundColor: colorOf(`feedback.${variant}.light`),
        },
        paddings[size],
      ]}
    >
      {icon && <Icon as={icon} size={small ? 'xsmall' : 'small'} />}
      <Text
        variant="overline"
        flexShrink={1}
        numberOfLines={ellipsis ? 1 : undefined}
        accessible={false}
        importantForAccessibility="no"
        aria-hidden={others.accessibilityLabel ? true : undefined}
      >
        {children}
      </Text>
    </Box>
  );
}

Tag.displayName = 'Tag';
