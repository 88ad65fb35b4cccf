import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import BareModalContent from 'react-native-web/dist/exports/Modal/ModalContent';
import { onBackPress } from '../back-button';
import { dropCaret, restoreFocus } from '../screen-focus';

interface Props {
  onRequestClose?: () => void;
}

/** The open modals, in the order in which they opened. */
const openModals: HTMLElement[] = [];

/**
 * Leaves only the topmost modal to the keyboard and to screen readers, some of which read on into what
 * lies behind a dialog. What is announced stays, and dialogs of the browser see to it themselves.
 */
function coverOthers() {
  const top = openModals.at(-1);
  for (const part of document.body.children) {
    if (!(part instanceof HTMLElement) || part.matches('[aria-live], dialog')) continue;
    part.inert = top !== undefined && !part.contains(top);
  }
}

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

  const view = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const modal = view.current;
    if (!modal) return;
    openModals.push(modal);
    return () => {
      openModals.splice(openModals.indexOf(modal), 1);
      // Before the focus goes back to what was covered.
      coverOthers();
    };
  }, []);

  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      if (isForModals(event) && openModals.at(-1) === view.current) requestClose();
    };
    coverOthers();
    dropCaret();
    const stopBackPresses = onBackPress(() => requestClose());
    // Before the elements get it, because text fields keep the event to themselves.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      stopBackPresses();
      document.removeEventListener('keydown', onKeyDown, true);
      restoreFocus();
    };
  }, []);

  // The dialog itself takes the first focus: on its first control it would show a focus ring.
  return <BareModalContent {...props} ref={view} tabIndex={-1} />;
}
