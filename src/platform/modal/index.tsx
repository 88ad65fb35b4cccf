import { Modal as SystemModal } from 'react-native';
import { Question, useArrival } from '../press-guard';
import type { ModalProps } from './types';

export type * from './types';

/** A window above the app. Like every new screen it ignores presses for a moment. */
export function Modal({ children, ...others }: ModalProps) {
  useArrival(others.visible);
  return (
    <SystemModal {...others}>
      <Question>{children}</Question>
    </SystemModal>
  );
}
