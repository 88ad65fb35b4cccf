import { useEffect, useEffectEvent } from 'react';
import BareModalContent from 'react-native-web/dist/exports/Modal/ModalContent';
import { onBackPress } from '../back-button';
import { useArrival } from '../press-guard';

/** As on Android, the modal in front has the back key to itself, whether or not it then closes. */
export default function ModalContent(props: { active?: boolean; onRequestClose?: () => void }) {
  const press = useEffectEvent(() => {
    props.onRequestClose?.();
    return true;
  });
  useArrival(props.active);
  useEffect(() => (props.active ? onBackPress(() => press()) : undefined), [props.active]);
  // The focus starts on the dialog itself: on its first control it would draw a ring unasked.
  return <BareModalContent {...props} tabIndex={-1} />;
}
