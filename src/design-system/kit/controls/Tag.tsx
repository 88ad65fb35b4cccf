/*
 * Draws a small label whose background follows its variant, with an optional icon before the text.
 * `Tag.Informative` renders the same component with another default variant, so sizes, spacing and
 * colours come from one place in the theme.
 */
import type { ElementType, ReactElement, ReactNode } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Icon, Text } from '../core';

type TagVariant = 'informative' | 'neutral' | 'success' | 'attention';

export type TagProps = Omit<BoxProps, 'as' | 'children'> & {
  children?: ReactNode;
  variant?: TagVariant;
  icon?: ElementType;
  small?: boolean;
  large?: boolean;
  full?: boolean;
};

function Label({
  children,
  variant = 'neutral',
  icon,
  small = false,
  large = false,
  full = false,
  ...props
}: TagProps): ReactElement {
  const { backgroundColor, color, padding, radius } = useNivra().components.tag;
  // `small` is tested first, so it wins when `large` is set as well; with neither, the default
  // padding applies.
  const { horizontal, vertical } = padding[small ? 'small' : large ? 'large' : 'default'];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xxxsmall"
      alignSelf={full ? 'stretch' : 'flex-start'}
      ph={horizontal}
      pv={vertical}
      bRadius={radius}
      bg={backgroundColor[variant]?.light}
      {...props}
    >
      {icon && <Icon as={icon} size="small" fill={color} />}
      <Text.Overline color={color} flexShrink={1}>
        {children}
      </Text.Overline>
    </Box>
  );
}

function Informative(props: TagProps): ReactElement {
  // The spread comes after `variant`, so a variant passed by the caller replaces "informative".
  return <Label variant="informative" {...props} />;
}

Label.displayName = 'Tag';
Informative.displayName = 'Tag.Informative';

export const Tag = Object.assign(Label, { Informative });
