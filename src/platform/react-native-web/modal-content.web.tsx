import { useEffect, useEffectEvent } from 'react';
import BareModalContent from 'react-native-web/dist/exports/Modal/ModalContent';
import { onBackPress } from '../back-button';
import { dropCaret, restoreFocus } from '../screen-focus';

interface Props {
  onRequestClose?: () => void;
}

/** One for each open modal, in the order in which they opened. */
const openModals: symbol[] = [];

/** An open `<dialog>`, such as a system alert, lies above all modals and handles Escape itself. */
const isForModals = ({ key, repeat, isComposing }: KeyboardEvent) =>
  key === 'Escape' && !repeat && !isComposing && !document.querySelector('dialog[open]');

/**
 * Gives the back key and Escape to the topmost modal, as Android does with the back key, whether or
 * not that closes. This is the only place where the app listens to Escape.
 */
export default function ModalContent({ onRequestClose, ...props }: Props) {
  const requestClose = useEffectEvent(() => {
    onRequestClose?.();
    return true;
  });

  useEffect(() => {
    const id = Symbol();
    const onKeyDown = (event: KeyboardEvent) => {
      if (isForModals(event) && openModals.at(-1) === id) requestClose();
    };
    openModals.push(id);
    dropCaret();
    const stopBackPresses = onBackPress(() => requestClose());
    // Before the elements get it, because text fields keep the event to themselves.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      openModals.splice(openModals.indexOf(id), 1);
      stopBackPresses();
      document.removeEventListener('keydown', onKeyDown, true);
      restoreFocus();
    };
  }, []);

  // The dialog itself takes the first focus: on its first control it would show a focus ring.
  return <BareModalContent {...props} tabIndex={-1} />;
}
