import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useCover } from '@/components/prompts';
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
  ref,
  onDismiss,
  marginTop = 0,
  modalBackgroundColor = 'white',
  indicatorColor = 'light',
  ...others
}: StyledBottomSheetModalProps) {
  const theme = useNivra();
  const sheet = useRef<BottomSheetHandle>(null);
  const [isOpen, setOpen] = useState(false);
  useCover(isOpen);

  useImperativeHandle(ref, () => ({
    present() {
      setOpen(true);
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));

  return (
    <BottomSheet
      {...others}
      ref={sheet}
      onDismiss={() => {
        setOpen(false);
        onDismiss?.();
      }}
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
