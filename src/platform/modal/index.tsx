import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Modal as SystemModal, View } from 'react-native';
import { onBackPress } from '../back-button';
import { Question } from '../press-guard';
import type * as Contract from './types';
import { useWindow } from './use-window';

export type { ModalProps } from './types';
export { useIsScreenInFront } from './use-window';

const IsWindowContext = createContext(false);

export const OwnWindow: Contract.OwnWindow = ({ children }) => (
  <IsWindowContext value={true}>{children}</IsWindowContext>
);

/** The longest that a window takes to open. */
const OPENING_MS = 1000;

/**
 * An iPhone that is told to close a window while it still opens does nothing, and keeps it for ever.
 * So a window that is no longer wanted stays until it has opened.
 */
function useOpening(isWanted: boolean) {
  const [phase, setPhase] = useState<'away' | 'opening' | 'open'>('away');
  if (isWanted && phase === 'away') setPhase('opening');
  if (!isWanted && phase === 'open') setPhase('away');
  const isLate = !isWanted && phase === 'opening';

  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => setPhase('away'), OPENING_MS);
    return () => clearTimeout(timer);
  }, [isLate]);

  return { isOpening: phase === 'opening', endOpening: () => setPhase('open') };
}

function SystemWindow({ children, ...props }: Contract.ModalProps) {
  const isShown = useWindow(props);
  const { isOpening, endOpening } = useOpening(isShown);
  return (
    <SystemModal
      {...props}
      visible={isShown || isOpening}
      onShow={(event) => {
        endOpening();
        props.onShow?.(event);
      }}
    >
      <Question>{children}</Question>
    </SystemModal>
  );
}

function WindowInPlace({ children, ...props }: Contract.ModalProps) {
  const isShown = useWindow(props);
  const close = useEffectEvent(() => {
    props.onRequestClose?.();
    return true;
  });
  useEffect(() => (isShown ? onBackPress(() => close()) : undefined), [isShown]);

  if (!isShown) return null;
  return (
    <View accessibilityViewIsModal aria-label={props['aria-label']} style={StyleSheet.absoluteFill}>
      <IsWindowContext value={false}>
        <Question>{children}</Question>
      </IsWindowContext>
    </View>
  );
}

export const Modal: Contract.Modal = (props) =>
  use(IsWindowContext) ? <WindowInPlace {...props} /> : <SystemWindow {...props} />;
