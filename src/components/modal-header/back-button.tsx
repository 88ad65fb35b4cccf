import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, useNivra } from '@/design-system/kit';
import { Pressable, type PressableProps } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';

type BackButtonProps = Omit<PressableProps, 'children' | 'hitSlop' | 'style'> & {
  /** A step of the spacing scale: how far the touch area reaches beyond the button. */
  hitSlop?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A round button for a glyph, in sheets and headers that bring their own. */
export function BackButton({
  accessibilityLabel,
  hitSlop = 'xxsmall',
  style,
  children,
  ...others
}: BackButtonProps) {
  const { spacing } = useNivra();
  const { t } = useTranslation('explore_ux');
  const reach: unknown = Reflect.get(spacing, hitSlop);

  return (
    <Pressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? t('accessibility.back_button')}
      hitSlop={typeof reach === 'number' ? reach : undefined}
      style={({ pressed }) => [{ opacity: pressed ? 0.75 : 1 }, style]}
      {...others}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        bg="light"
        borderRadius="circle"
        padding="xxsmall"
      >
        {children}
      </Box>
    </Pressable>
  );
}
