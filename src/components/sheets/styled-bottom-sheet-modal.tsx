import type { ReactNode, Ref } from 'react';
import { type Color, resolveColor, useNivra } from '@/design-system/kit';
import { BottomSheet, type BottomSheetHandle } from '@/platform/bottom-sheet';

interface StyledBottomSheetModalProps {
  ref?: Ref<BottomSheetHandle>;
  marginTop?: number;
  modalBackgroundColor?: Color;
  indicatorColor?: Color;
  testID?: string;
  onDismiss?: () => void;
  children: ReactNode;
}

/** The platform's bottom sheet in the look of the app. */
export function StyledBottomSheetModal({
  marginTop = 0,
  modalBackgroundColor = 'white',
  indicatorColor = 'light',
  ...others
}: StyledBottomSheetModalProps) {
  const theme = useNivra();
  return (
    <BottomSheet
      {...others}
      marginTop={marginTop}
      backdropColor={theme.colors.stamina}
      background={{
        backgroundColor: resolveColor(theme, modalBackgroundColor),
        borderTopLeftRadius: theme.radii.regular,
        borderTopRightRadius: theme.radii.regular,
      }}
      indicatorColor={resolveColor(theme, indicatorColor)}
    />
  );
}
