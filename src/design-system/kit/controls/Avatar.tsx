import type { ReactElement, ReactNode } from 'react';
import { Image } from 'react-native';
import { Box, type BoxProps, type Color } from '../core';

export type AvatarProps = Omit<BoxProps, 'as' | 'children'> & {
  /** The picture, as a record or as its plain address. */
  src?: { uri?: string | null } | string | null;
  size?: BoxProps['width'];
  children?: ReactNode;
};

export type CircleProps = AvatarProps & { bgColor?: Color };

function Picture({ src, size = 'xxlarge', children, ...props }: AvatarProps): ReactElement {
  const uri = typeof src === 'string' ? src : src?.uri;
  return (
    <Box width={size} height={size} overflow="hidden" bRadius="small" bg="clearNew" {...props}>
      {uri ? <Image source={{ uri }} style={{ flex: 1 }} /> : children}
    </Box>
  );
}

function Circle(props: CircleProps): ReactElement {
  return <Picture alignItems="center" justifyContent="center" bRadius="circle" {...props} />;
}

export const Avatar = Object.assign(Picture, { Circle });
