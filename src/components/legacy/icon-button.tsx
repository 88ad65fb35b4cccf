/*
 * Draws an SVG source as a button that dims while it is pressed.
 */
import type { Insets, StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { COLORS, DIMENS } from '@/components/style-constants';
import { Pressable, type PressableProps } from '@/platform/press-guard';

type IconButtonProps = Omit<PressableProps, 'children' | 'hitSlop' | 'style'> & {
  onPress: () => void;
  /** The source of an SVG picture, which is drawn unchecked: only the app's own. */
  asset: string;
  fillColor?: string;
  width?: number;
  height?: number;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
};

export function IconButton({
  asset,
  testID = '',
  fillColor = COLORS.silver_chalice,
  width = DIMENS.icons.small,
  height = DIMENS.icons.small,
  style,
  hitSlop = {},
  ...others
}: IconButtonProps) {
  // The order of the props matters: callers can replace the role, because `others` follows it,
  // while the test ID, hit area and style set after it win. The caller's `style` comes last in its
  // list, so an opacity given there also overrides the dimming.
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      testID={testID}
      hitSlop={hitSlop}
      style={({ pressed }) => [
        { justifyContent: 'center', opacity: pressed ? DIMENS.activeOpacity : 1 },
        style,
      ]}
    >
      <SvgXml xml={asset} fill={fillColor} width={width} height={height} />
    </Pressable>
  );
}
