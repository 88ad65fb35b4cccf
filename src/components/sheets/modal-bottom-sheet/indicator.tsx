import type { StyleProp, ViewStyle } from 'react-native';
import { Box, type BoxProps } from '@/design-system/kit';
import { Pressable, type PressableProps } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';

export interface IndicatorProps {
  label: string;
  isAccessible: boolean;
  onPress?: () => void;
  containerStyle?: BoxProps;
  touchableProps?: PressableProps;
  lineStyle?: StyleProp<ViewStyle>;
}

/**
 * The short line at the top by which the panel is dragged. It is also a button that closes the
 * sheet, for some sheets the only one.
 */
export function Indicator({
  label,
  isAccessible,
  onPress,
  containerStyle,
  touchableProps,
  lineStyle,
}: IndicatorProps) {
  const { t } = useTranslation('explore_ux');
  return (
    <Box pb="small" testID="modalLineIndicator" {...containerStyle}>
      <Box
        as={Pressable}
        alignItems="center"
        pt="xxsmall"
        hitSlop={10}
        testID="modal-bottom-sheet-line-indicator"
        onPress={onPress}
        accessible={isAccessible}
        focusable={isAccessible}
        aria-hidden={!isAccessible}
        accessibilityRole="button"
        accessibilityLabel={label || t('accessibility.dismiss_sheet')}
        {...touchableProps}
      >
        <Box width="xlarge" height="xxxsmall" bRadius="xsmall" bg="light" style={lineStyle} />
      </Box>
    </Box>
  );
}
