import type { ReactNode, Ref } from 'react';
import type { ViewStyle } from 'react-native';

export interface BottomSheetHandle {
  present(): void;
  dismiss(): void;
}

interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /**
   * Moves the sheet down by so much: the tallest one leaves that free at the top, and as much of
   * its foot lies below the screen.
   */
  marginTop: number;
  background: ViewStyle;
  backdropColor: string;
  indicatorColor: string;
  testID?: string;
  onDismiss?: () => void;
  children: ReactNode;
}

export interface BottomSheets {
  /** Sheets are drawn at its end, above what else it holds and below the screens that come after. */
  BottomSheetHost(props: { children: ReactNode }): ReactNode;
  /** As high as its content, which scrolls when it is taller than the screen. */
  BottomSheet(props: BottomSheetProps): ReactNode;
}
