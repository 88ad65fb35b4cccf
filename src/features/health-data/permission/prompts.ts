import { useEffect } from 'react';
import { useOnForeground } from '@/components/hooks';
import { appState } from '@/platform/app-state';

let open = 0;
let hasLeftForPrompt = false;

/** Wraps a call that may open a dialog of the system. */
export async function withPrompt<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  open += 1;
  try {
    return await ask();
  } finally {
    open -= 1;
  }
}

/**
 * Calls back when the member returns to the app. The end of a system dialog doesn't count, although
 * the app was in the background: it would start another upload, and ask a member who has just
 * refused again and again.
 */
export function useOnMemberReturn(onReturn: () => void, isListening: boolean): void {
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state !== 'active') hasLeftForPrompt = open > 0;
      }),
    [],
  );
  useOnForeground(() => {
    if (!hasLeftForPrompt) onReturn();
  }, isListening);
}
