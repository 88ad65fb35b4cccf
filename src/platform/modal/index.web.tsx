import { Modal as BrowserModal } from 'react-native';
import { Question } from '../press-guard';
import type * as Contract from './types';
import { useWindow } from './use-window';

export type { ModalProps } from './types';
export { useIsScreenInFront } from './use-window';

/**
 * Once it is closing, the window stays in the page until it has faded, but ignores Escape and the
 * back key.
 */
export const Modal: Contract.Modal = ({ children, ...props }) => {
  const isShown = useWindow(props);
  return (
    <BrowserModal
      {...props}
      visible={isShown}
      onRequestClose={() => isShown && props.onRequestClose?.()}
    >
      <Question>{children}</Question>
    </BrowserModal>
  );
};

export const OwnWindow: Contract.OwnWindow = ({ children }) => children;
