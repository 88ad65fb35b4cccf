import type { ReactNode } from 'react';
import type { ModalProps as SystemProps } from 'react-native';

export interface ModalProps extends Omit<SystemProps, 'onRequestClose'> {
  /** The member presses the back key or Escape, or the screen of the window is no longer in front. */
  onRequestClose?: () => void;
}

/**
 * A window above the app. Like every new screen it ignores presses for a moment. It closes when its
 * screen is no longer in front, so that nothing ever opens under it.
 */
export type Modal = (props: ModalProps) => ReactNode;

/**
 * Contains a transparent screen, which is a window already. Phones draw its first `Modal` in place:
 * an iPhone that closes both windows at once would keep one, which nobody sees and which takes all
 * touches.
 */
export type OwnWindow = (props: { children: ReactNode }) => ReactNode;
