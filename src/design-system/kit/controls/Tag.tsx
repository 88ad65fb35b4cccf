import type { ElementType, ReactElement, ReactNode } from 'react';
import { Box, type BoxProps, Text } from '../core';

export type TagVariant = 'informative' | 'neutral' | 'success' | 'attention';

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
  icon: _icon,
  small,
  large,
  full,
  ...props
}: TagProps): ReactElement {
  return (
    <Box
      alignSelf={full ? 'stretch' : 'flex-start'}
      ph={large ? 'xsmall' : 'xxsmall'}
      pv={small ? 'zero' : 'xxxsmall'}
      bRadius="xsmall"
      bg={`feedback.${variant}.light`}
      {...props}
    >
      <Text.Overline>{children}</Text.Overline>
    </Box>
  );
}

function Informative(props: TagProps): ReactElement {
  return <Label variant="informative" {...props} />;
}

export const Tag = Object.assign(Label, { Informative });
