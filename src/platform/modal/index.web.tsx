import { Modal as BrowserModal } from 'react-native';
import type { ModalProps } from './types';

export type * from './types';

/** Ignores Escape and the back key once it is closing, as it stays in the page until it has faded. */
export const Modal = ({ visible = true, onRequestClose, ...others }: ModalProps) => (
  <BrowserModal
    {...others}
    visible={visible}
    onRequestClose={(event) => visible && onRequestClose?.(event)}
  />
);
