import { type Insets, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { COLORS, DIMENS } from '@/components/style-constants';

export function LegacyTouchable(props: TouchableOpacityProps) {
  return <TouchableOpacity activeOpacity={DIMENS.activeOpacity} {...props} />;
}

type IconButtonProps = Omit<TouchableOpacityProps, 'children' | 'hitSlop'> & {
  onPress: () => void;
  /** The source of an SVG picture, which is drawn unchecked: only the app's own. */
  asset: string;
  fillColor?: string;
  width?: number;
  height?: number;
  hitSlop?: Insets;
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
  return (
    <LegacyTouchable
      accessibilityRole="button"
      {...others}
      testID={testID}
      hitSlop={hitSlop}
      style={[{ justifyContent: 'center' }, style]}
    >
      <SvgXml xml={asset} fill={fillColor} width={width} height={height} />
    </LegacyTouchable>
  );
}
