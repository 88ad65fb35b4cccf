import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type Color } from '@/design-system/kit';
import type { BottomSheetHandle } from '@/platform/bottom-sheet';
import { StyledBottomSheetModal } from './styled-bottom-sheet-modal';

/** The sheet leaves at least this much of the screen free below the status bar. */
const FREE_AT_TOP = 56;

export interface DynamicBottomSheetModalHandle {
  presentModal(): void;
  dismissModal(): void;
}

interface DynamicBottomSheetModalProps {
  ref?: Ref<DynamicBottomSheetModalHandle>;
  indicatorColor?: Color;
  modalBackgroundColor?: Color;
  /** Ends in "_visible" or "_hidden" on the sheet's scroll view. */
  testID?: string;
  onDismiss?: () => void;
  children?: ReactNode;
}

/** A bottom sheet as high as its content. It needs a `BottomSheetHost`, which every screen has. */
export function DynamicBottomSheetModal({
  ref,
  testID = 'DynamicBottomSheetModal',
  children,
  ...others
}: DynamicBottomSheetModalProps) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheetHandle>(null);
  const [isVisible, setIsVisible] = useState(false);
  const margin = insets.top + FREE_AT_TOP;

  useImperativeHandle(
    ref,
    () => ({
      presentModal() {
        sheet.current?.present();
        setIsVisible(true);
      },
      dismissModal() {
        sheet.current?.dismiss();
        setIsVisible(false);
      },
    }),
    [],
  );

  return (
    <StyledBottomSheetModal
      {...others}
      ref={sheet}
      marginTop={margin}
      testID={`${testID}_${isVisible ? 'visible' : 'hidden'}`}
    >
      <Box pb={margin + insets.bottom}>{children}</Box>
    </StyledBottomSheetModal>
  );
}
