/*
 * Dims the window and puts content in its upper part or all of it. Whether it is seen is decided
 * by the owner through `isVisible`; it has no state of its own and can't close itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useCover } from '@/components/prompts';
import { Modal, type ModalProps } from '@/platform/modal';

/**
 * Shares of the window's height.
 */
const SHARES = { small: 0.35, medium: 0.5, big: 0.85 } as const;

export type GlobalModalProps = Omit<ModalProps, 'visible' | 'children'> & {
  isVisible?: boolean;
  content?: ReactNode;
  /** How much of the window the content takes; all of it without a size. */
  size?: keyof typeof SHARES;
  contentContainerProps?: ViewProps;
};

export function GlobalModal({
  testID = 'GlobalModal',
  isVisible = false,
  content,
  size,
  contentContainerProps,
  ...others
}: GlobalModalProps) {
  const window = useWindowDimensions();
  useCover(isVisible);
  // In a window 800 high, "medium" gives 400, and no size gives 800. A turned phone changes the
  // window and so the result.
  const height = window.height * (size ? SHARES[size] : 1);

  // `maxHeight` is needed because `flex: 1` would stretch the content over the whole window.
  // Hidden content is not drawn at all, so its state is lost on closing.
  return (
    <Modal transparent statusBarTranslucent animationType="fade" visible={isVisible} {...others}>
      <View testID={`${testID}_Container`} style={styles.container}>
        <View
          testID={`${testID}_Content_View`}
          {...contentContainerProps}
          style={[{ flex: 1, height, maxHeight: height }, contentContainerProps?.style]}
        >
          {isVisible && content}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, zIndex: 99, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
});
