/*
 * Shows a titled sheet over a dimmed screen, inside a modal. It does not hide itself: closing
 * requests end in `onClose`, and the sheet stays until the caller sets `visible` to false.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/platform/modal';
import { Pressable } from '@/platform/press-guard';
import { Text } from '../text';
import { useOlderTheme } from '../theme';

type BackdropSheetProps = {
  visible: boolean;
  title: string;
  /**
   * Read out for the dimmed area, which acts as a button but has no text of its own.
   */
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
};

/** Content at the lower end of the screen; a press beside it, Escape or "back" dismisses it. */
export function BackdropSheet({
  visible,
  title,
  closeLabel,
  onClose,
  children,
}: BackdropSheetProps): ReactElement {
  // `title` is renamed because the property of that name holds the text.
  const {
    backgroundColor,
    border,
    height,
    title: look,
  } = useOlderTheme().components.dropdown.backdrop.content;
  // The dimmed area fills the screen and comes before the sheet, so the sheet lies on top and a
  // press on it does not close. `minHeight` lets longer content make the sheet taller.
  return (
    <Modal
      transparent
      visible={visible}
      animationType="fade"
      aria-label={title}
      onRequestClose={onClose}
    >
      <View style={{ flex: 1, justifyContent: 'flex-end' }}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={closeLabel}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(28, 20, 67, 0.5)' }]}
        />
        <View
          style={{
            minHeight: height,
            backgroundColor,
            borderTopLeftRadius: border.radius.topLeft,
            borderTopRightRadius: border.radius.topRight,
          }}
        >
          <Text.H4
            accessibilityRole="header"
            style={{
              textAlign: 'center',
              paddingTop: look.padding.top,
              paddingBottom: look.padding.bottom,
            }}
          >
            {title}
          </Text.H4>
          {children}
        </View>
      </View>
    </Modal>
  );
}
