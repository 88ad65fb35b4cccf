import { useState } from 'react';
import { debounceNextRequests } from '@/shell/helpers';

export const DEBOUNCE_TIME_MS = 1000;

/** Ignores the presses that follow a first one closely, also when the control is drawn anew between them. */
export function useDebouncedPress<Args extends readonly unknown[]>(
  handler: (...args: Args) => unknown,
  wait = DEBOUNCE_TIME_MS,
) {
  const [gate] = useState(() => debounceNextRequests((run: () => unknown) => run(), wait));
  return (...args: Args): void => {
    gate(() => handler(...args));
  };
}
