import { Modal as BrowserModal } from 'react-native';
import { Question, useArrival } from '../press-guard';
import type { ModalProps } from './types';

export type * from './types';

/**
 * A window above the app. Once it is closing it stays in the page until it has faded, but ignores
 * Escape and the back key, and neither it nor what it uncovers takes a press.
 */
export function Modal({ visible = true, onRequestClose, children, ...others }: ModalProps) {
  useArrival(visible);
  return (
    <BrowserModal
      {...others}
      visible={visible}
      onRequestClose={(event) => visible && onRequestClose?.(event)}
    >
      <Question>{children}</Question>
    </BrowserModal>
  );
}
