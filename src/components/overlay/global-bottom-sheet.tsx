/*
 * Shows content in a sheet at the foot of a modal window. The sheet keeps for itself whether it is
 * open, and the owner changes that through the handle in `ref`. The member can close it too, by a
 * press beside it or the back key, and only that way is `onClose` called.
 */
import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SlideUpAnimation } from '@/components/animations';
import { useCover } from '@/components/prompts';
import { Modal, type ModalProps } from '@/platform/modal';
import { Pressable } from '@/platform/press-guard';

export interface BottomSheetOptions {
  /** Draws what lies behind the sheet; it fills the window. */
  backdropComponent?: ComponentType<{ style?: ViewStyle }> | null;
  /** Whether a press beside the sheet and the system's back key close it. */
  enablePanDownToClose?: boolean;
  /** The member closed the sheet. */
  onClose?: () => void;
  /** Of the sheet; without it the sheet is as high as its content. */
  height?: number | `${number}%`;
}

export interface BottomSheetHandle {
  /**
   * The sheet is mounted closed, so nothing is seen until this is called.
   */
  expand(): void;
  /**
   * Closes even where `enablePanDownToClose` is false, and doesn't call `onClose`: the owner knows
   * already.
   */
  close(): void;
}

interface GlobalBottomSheetProps extends Pick<ModalProps, 'aria-label' | 'onRequestClose'> {
  content?: ReactNode;
  bottomSheetProps?: BottomSheetOptions;
  ref?: Ref<BottomSheetHandle>;
}

export function GlobalBottomSheet({
  content,
  bottomSheetProps = {},
  ref,
  ...window
}: GlobalBottomSheetProps) {
  const [isOpen, setOpen] = useState(false);
  // Follows the sheet's own state, so it also hears of a closing by the member.
  useCover(isOpen);
  const {
    backdropComponent: Backdrop,
    enablePanDownToClose = true,
    onClose,
    height,
  } = bottomSheetProps;

  useImperativeHandle(ref, () => ({
    expand: () => setOpen(true),
    close: () => setOpen(false),
  }));

  // With `enablePanDownToClose` off, a press beside the sheet and the back key are simply ignored.
  function dismiss() {
    if (!enablePanDownToClose) return;
    setOpen(false);
    onClose?.();
  }

  // A given `onRequestClose` takes the place of `dismiss` for the back key: then the sheet stays
  // open unless that function closes it, and `onClose` isn't called. Without a backdrop component
  // the area behind the sheet is dimmed.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={isOpen}
      aria-label={window['aria-label']}
      onRequestClose={window.onRequestClose ?? dismiss}
    >
      <Pressable
        accessible={false}
        focusable={false}
        style={[styles.fill, !Backdrop && styles.dim]}
        onPress={dismiss}
      >
        {Backdrop && <Backdrop style={styles.fill} />}
      </Pressable>
      <SlideUpAnimation style={[styles.sheet, { height }]}>{content}</SlideUpAnimation>
    </Modal>
  );
}

/**
 * The automatic margin pushes the sheet to the bottom. However high its content or `height`, it
 * leaves 8% of the window free above it.
 */
const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  sheet: {
    marginTop: 'auto',
    maxHeight: '92%',
    overflow: 'hidden',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: 'white',
  },
});
