import { useEffect, useEffectEvent } from 'react';
import BareModalContent from 'react-native-web/dist/exports/Modal/ModalContent';
import { onBackPress } from '../back-button';
import { useArrival } from '../press-guard';

/** Gives the back key to the topmost modal, as Android does, whether or not that closes. */
export default function ModalContent(props: { active?: boolean; onRequestClose?: () => void }) {
  const press = useEffectEvent(() => {
    props.onRequestClose?.();
    return true;
  });
  useArrival(props.active);
  useEffect(() => (props.active ? onBackPress(() => press()) : undefined), [props.active]);
  // The dialog itself takes the first focus: on its first control it would show a focus ring.
  return <BareModalContent {...props} tabIndex={-1} />;
}
