import type { ReactNode } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { Box, type Spacing } from '@/design-system/kit';
import { os } from '@/platform/os';

/** A list of about twelve rows at most. They can be pressed while the keyboard is open. */
export function SearchList({ gap, children }: { gap?: Spacing; children: ReactNode }) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
    >
      <Box accessibilityRole="list" accessible={os === 'android'} gap={gap} pb={112}>
        {children}
      </Box>
    </ScrollView>
  );
}
