import type { ReactNode } from 'react';
import type { ModalProps as SystemProps } from 'react-native';

export interface ModalProps extends Omit<SystemProps, 'onRequestClose' | 'onShow'> {
  onShow?: () => void;
  /** The member presses the back key or Escape, or the screen of the window is no longer in front. */
  onRequestClose?: () => void;
}

/**
 * A window above the app. Like every new screen it ignores presses for a moment. It closes when its
 * screen is no longer in front, so that nothing ever opens under it.
 *
 * Phones draw a window that lies within another above the content of that one, where it has only the
 * contexts of the outer window: an iPhone that closes two windows at once would keep one, which nobody
 * sees and which takes all touches.
 */
export type Modal = (props: ModalProps) => ReactNode;

/** Contains a transparent screen, which is a window already, so phones draw a `Modal` in it in place. */
export type OwnWindow = (props: { children: ReactNode }) => ReactNode;
