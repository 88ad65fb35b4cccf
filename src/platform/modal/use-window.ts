import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useArrival } from '../press-guard';
import type { ModalProps } from './types';

/** True also outside all screens. */
export function useIsScreenInFront(): boolean {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (listener) => {
      const stops = [
        navigation?.addListener('focus', listener),
        navigation?.addListener('blur', listener),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}

/** What all windows have in common. Returns whether the window shows. */
export function useWindow({ visible = true, onRequestClose }: ModalProps): boolean {
  const isInFront = useIsScreenInFront();
  const isShown = visible && isInFront;
  const isLeftOpen = visible && !isInFront;
  const close = useEffectEvent(() => onRequestClose?.());
  useArrival(isShown);

  useEffect(() => {
    if (!isLeftOpen) return;
    // In the next task, because a prompt is closed by its queue, and opens again later.
    const timer = setTimeout(() => close());
    return () => clearTimeout(timer);
  }, [isLeftOpen]);

  return isShown;
}
