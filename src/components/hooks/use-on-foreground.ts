/*
 * Compares each reported app state with the one before: the callback runs when "active" follows
 * any other state, so a repeated "active" does nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/app-state';

/** Calls back each time the app returns from the background. */
export function useOnForeground(onReturn: () => void, isListening = true): void {
  const handle = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isListening) return;
    let last = appState.current();
    return appState.onChange((state) => {
      const isReturn = last !== 'active' && state === 'active';
      last = state;
      if (isReturn) handle();
    });
  }, [isListening]);
}
