import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomSheets } from './types';

/** By this a sheet counts itself among those that are open at its host. */
export const CountOpenSheets = createContext<(change: (open: number) => number) => void>(() => {});

/** Hides what lies behind an open sheet from screen readers, which would read on into it. */
export const BottomSheetHost: BottomSheets['BottomSheetHost'] = ({ children }) => {
  const [open, countOpen] = useState(0);
  return (
    <CountOpenSheets value={countOpen}>
      <BottomSheetModalProvider>
        {/* Without a view of its own that stays, all below would move in the system's tree. */}
        <View aria-hidden={open > 0} collapsable={false} style={styles.content}>
          {children}
        </View>
      </BottomSheetModalProvider>
    </CountOpenSheets>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
