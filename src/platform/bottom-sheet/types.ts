import type { ReactNode, Ref } from 'react';
import type { ViewStyle } from 'react-native';

export interface BottomSheetHandle {
  present(): void;
  dismiss(): void;
}

interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /**
   * Moves the sheet down by this much. The highest sheet then leaves this much free at the top, and
   * its lowest part of the same height is off the screen.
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
  /** Contains the sheets of a screen, which are drawn above its other content. */
  BottomSheetHost(props: { children: ReactNode }): ReactNode;
  /** As high as its content, which scrolls when it is taller than the screen. */
  BottomSheet(props: BottomSheetProps): ReactNode;
}
