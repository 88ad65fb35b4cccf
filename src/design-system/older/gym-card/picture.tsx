/*
 * Draws the square picture of a gym card, or a bordered square with a building icon in its place.
 * Both take their side from one constant and their corner radius from the same theme entry, so
 * swapping one for the other does not shift the header.
 */
import type { ReactElement } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { icons } from '../../assets';
import { useOlderTheme } from '../theme';

const SIDE = 48;

export function Avatar({ source }: { source: ImageSourcePropType }): ReactElement {
  const { radius } = useOlderTheme().components.card.gym.checkIn.avatar.border;
  return (
    <Image
      source={source}
      accessibilityIgnoresInvertColors
      style={{ width: SIDE, height: SIDE, borderRadius: radius }}
    />
  );
}
Avatar.displayName = 'Avatar';

export function Placeholder(): ReactElement {
  const { colors, components } = useOlderTheme();
  // The border's width is used by the placeholder alone; the picture takes just the radius.
  const { radius, width } = components.card.gym.checkIn.avatar.border;
  return (
    <View
      style={{
        width: SIDE,
        height: SIDE,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: width,
        borderColor: colors.gray[3],
        borderRadius: radius,
      }}
    >
      <icons.Building fill={colors.gray[3]} width={24} height={26} />
    </View>
  );
}
