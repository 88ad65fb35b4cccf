/*
 * Lays out a full-screen modal with a header, a close button and the caller's content, kept above
 * the keyboard. It holds no state of its own: the parent controls `visible` and has to change it
 * when `onClose` is called.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationHeader } from '@/components/headers';
import { useCover } from '@/components/prompts';
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { Modal } from '@/platform/modal';
import { useTranslation } from '@/shell/i18n';

interface FullScreenModalProps {
  visible?: boolean;
  /** The name for screen readers. */
  name: string;
  /**
   * Shown in the header only. Screen readers get `name`, which is required for that reason.
   */
  title?: string;
  testID: string;
  /** Called by the close button and the back key. */
  onClose: () => void;
  onShow?: () => void;
  children: ReactNode;
}

/** A page for typing that covers everything, also an open sheet. */
export function FullScreenModal({
  visible = true,
  name,
  title,
  testID,
  onClose,
  onShow,
  children,
}: FullScreenModalProps) {
  const { t } = useTranslation('code_cross');
  const { top, bottom } = useSafeAreaInsets();
  // Called with the current visibility in each render, so a hidden modal that stays mounted
  // doesn't count as a cover.
  useCover(visible);
  const close = {
    id: 'close-button',
    icon: icons.Close,
    accessibilityLabel: t('accessibility.button_primary_label.close_window'),
    onPress: onClose,
  };

  // The safe area is applied once, as padding on the box, and the header is told to leave it out.
  // An empty `leftIcons` leaves the close icon as the only one.
  return (
    <Modal
      visible={visible}
      animationType="slide"
      aria-label={name}
      onRequestClose={onClose}
      onShow={onShow}
    >
      <StatusBar backgroundColor="white" barStyle="dark-content" />
      <AboveKeyboard style={styles.fill}>
        <Box testID={testID} flex={1} bg="white" pt={top} pb={bottom}>
          <NavigationHeader
            background="white"
            title={title}
            renderInsets={false}
            leftIcons={[]}
            rightIcons={[close]}
            onPress={onClose}
          />
          {children}
        </Box>
      </AboveKeyboard>
    </Modal>
  );
}

/**
 * Without this the wrapper would shrink to its content, and the box inside couldn't fill the
 * screen.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
