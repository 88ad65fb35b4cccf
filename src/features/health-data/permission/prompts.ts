import { useEffect } from 'react';
import { useOnForeground } from '@/components/hooks';
import { appState } from '@/platform/app-state';

let open = 0;
let hasLeftForPrompt = false;

/** Runs something that may put a dialog of the system in front of the app. */
export async function withPrompt<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  open += 1;
  try {
    return await ask();
  } finally {
    open -= 1;
  }
}

/**
 * A system dialog sends the app to the background too. Taken for a return, the end of one would
 * start the next upload, and a member who had just refused would be asked again without end.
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
