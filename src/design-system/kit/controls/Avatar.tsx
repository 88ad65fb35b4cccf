import { type ElementType, type ReactElement, type ReactNode, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, type BoxProps, type Color, Icon } from '../core';

type AvatarProps = Omit<BoxProps, 'as' | 'children'> & {
  /** The picture's address, alone or as `uri` of a record. */
  src?: { uri?: string | null } | string | null;
  /** Makes it a round picture of this size. */
  size?: BoxProps['width'];
  /** Shown while there is no picture; with `null` the tile stays empty. */
  icon?: ElementType | null;
  children?: ReactNode;
};

type CircleProps = AvatarProps & { bgColor?: Color };

function Picture({ src, size, icon, children, ...props }: AvatarProps): ReactElement {
  const look = useNivra().components.avatar;
  // Keeps the address that failed and not just a flag, so that a new `src` is tried without a
  // reset.
  const [broken, setBroken] = useState<string>();
  const uri = typeof src === 'string' ? src : src?.uri;
  const hasPicture = Boolean(uri) && uri !== broken;
  // Without a `size` it is a tile with the theme's side and radius, and a building stands in; with
  // one it is a circle, and a person stands in.
  const usual = size === undefined ? icons.Building : icons.User;
  const standIn = icon === undefined && !hasPicture ? usual : icon;
  const side = size ?? look.size;

  return (
    <Box
      width={side}
      height={side}
      accessible={props.accessibilityLabel !== undefined}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      bRadius={size === undefined ? look.radius : 'circle'}
      bg={look.backgroundColor}
      {...props}
    >
      {children ?? (standIn && <Icon as={standIn} fill="relax" />)}
      {uri && hasPicture && (
        <Image
          source={{ uri }}
          resizeMode="cover"
          accessibilityIgnoresInvertColors
          onError={() => setBroken(uri)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Box>
  );
}

/**
 * Round even without a `size`, and a person stands in when there is no `src`. The spread comes
 * last, so a caller's own `icon` or `bRadius` wins.
 */
function Circle(props: CircleProps): ReactElement {
  return <Picture icon={props.src ? undefined : icons.User} bRadius="circle" {...props} />;
}

Picture.displayName = 'Avatar';
Circle.displayName = 'Avatar.Circle';

export const Avatar = Object.assign(Picture, { Circle });
