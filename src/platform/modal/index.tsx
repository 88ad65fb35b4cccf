import { Modal as SystemModal } from 'react-native';
import { Guarded, useArrival } from '../press-guard';
import type { ModalProps } from './types';

export type * from './types';

/** A window above the app. It takes no press before the member has seen it. */
export function Modal({ children, ...others }: ModalProps) {
  useArrival(others.visible);
  return (
    <SystemModal {...others}>
      <Guarded>{children}</Guarded>
    </SystemModal>
  );
}
