/*
 * Wraps content in a bottom sheet with the theme and the close button that sheets of the class
 * page share. The caller holds the handle of the sheet, and this component uses it to dismiss the
 * sheet in two cases: a press on the close button and the loss of focus by the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type RefObject, useEffect } from 'react';
import { useScreenReader } from '@/components/hooks';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Button, ThemeProvider, v3theme } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

interface SlotSheetProps {
  /**
   * Has to be the handle of this very sheet, since it is attached below and used for each
   * dismissal.
   */
  sheetRef: RefObject<DynamicBottomSheetModalHandle | null>;
  testID?: string;
  /** The close button. Only screen readers get it, unless `isForAll` is set. */
  close: { testID: string; label?: string; isHidden?: boolean; isForAll?: boolean };
  onDismiss?: () => void;
  children: ReactNode;
}

export function SlotSheet({ sheetRef, testID, close, onDismiss, children }: SlotSheetProps) {
  const { t } = useTranslation('booking');
  // The close button appears or goes when this value changes, even while the sheet is open.
  const hasScreenReader = useScreenReader();
  const isFocused = useIsFocused();

  // Closes the sheet when it has opened another screen; otherwise it would still be open on return.
  useEffect(() => {
    // The effect also runs on mount, where a focused screen leaves the sheet alone. The handle is
    // null while no sheet is mounted, hence the `?.`.
    if (!isFocused) sheetRef.current?.dismissModal();
  }, [isFocused, sheetRef]);

  return (
    <DynamicBottomSheetModal ref={sheetRef} testID={testID} onDismiss={onDismiss}>
      <ThemeProvider theme={v3theme}>
        {(hasScreenReader || close.isForAll) && (
          <Box alignItems="flex-end" ph="medium" aria-hidden={close.isHidden}>
            <Button.Icon
              secondary
              icon={icons.Close}
              testID={close.testID}
              accessibilityLabel={
                close.label ??
                t('accessibility.booking_steps.header.close_button.accessibility_label.key')
              }
              onPress={() => sheetRef.current?.dismissModal()}
            />
          </Box>
        )}
        <Box pb="medium">{children}</Box>
      </ThemeProvider>
    </DynamicBottomSheetModal>
  );
}
