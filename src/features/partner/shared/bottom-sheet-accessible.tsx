/*
 * Tracks whether a sheet is open and hides the page behind it from assistive technology. Owners of
 * sheets report through the context, and the provider combines their reports with the screen
 * reader's state.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import { useScreenReader } from '@/components/hooks';
import { BottomSheetHost } from '@/components/sheets';

/**
 * The empty defaults let a sheet be used outside the provider, where nothing is hidden.
 */
const BottomSheetAccessibleContext = createContext({
  isBottomSheetA11yVisible: false,
  onPresentBottomSheet: () => {},
  onDismissBottomSheet: () => {},
});

/** Functions by which the owner of a sheet tells each opening and closing. */
export const useBottomSheetAccessible = () => use(BottomSheetAccessibleContext);

/** Hides the page from screen readers while a sheet is open. */
export function BottomSheetAccessibleProvider({ children }: { children: ReactNode }) {
  const isListening = useScreenReader();
  const [sheet, setSheet] = useState<'closed' | 'open' | 'hiding'>('closed');
  // Setting state during render makes React render again before the children. The condition is
  // false by then, so it does not loop. A reader switched on while a sheet is open also leads
  // here.
  if (sheet === 'open' && isListening) setSheet('hiding');
  const isHidden = sheet === 'hiding';

  const value = {
    isBottomSheetA11yVisible: isHidden,
    // Moves on from 'closed' alone, so a repeated report does not undo 'hiding'.
    onPresentBottomSheet: () => setSheet((now) => (now === 'closed' ? 'open' : now)),
    onDismissBottomSheet: () => setSheet('closed'),
  };

  return (
    <BottomSheetHost>
      <BottomSheetAccessibleContext value={value}>
        <View
          accessible={isHidden}
          accessibilityElementsHidden={isHidden}
          importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
          style={{ flex: 1 }}
        >
          {children}
        </View>
      </BottomSheetAccessibleContext>
    </BottomSheetHost>
  );
}
