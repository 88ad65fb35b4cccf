/*
 * Lays out a page of the requirements flow: a header with only a close button, scrolling content
 * and a fixed area for buttons. It holds no state; the screens supply texts and handlers.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationHeader } from '@/components/headers';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';

interface PageProps {
  testID: string;
  closeLabel: string;
  onClose(): void;
  /** Shown at the lower edge while the rest scrolls. */
  buttons: ReactNode;
  children: ReactNode;
}

export function RequirementsPage({ testID, closeLabel, onClose, buttons, children }: PageProps) {
  // The test id derives from that of the page: 'check-in-requirements' gives
  // 'check-in-requirements-close'. `as const` keeps the role a literal type instead of a string.
  const close = {
    id: `${testID}-close`,
    icon: icons.Close,
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: closeLabel,
    onPress: onClose,
  } as const;
  return (
    <SafeAreaView insets={{ bottom: true }} testID={testID}>
      <NavigationHeader background="white" leftIcons={[]} rightIcons={[close]} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <Box ph="medium" pv="xsmall" gap="xxsmall">
        {buttons}
      </Box>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` with `flex-end` moves short content down to the buttons, while longer content can
 * still outgrow the view and scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingBottom: 12,
    gap: 12,
  },
});
