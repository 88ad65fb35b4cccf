import { useState } from 'react';
import { debounceNextRequests } from '@/shell/helpers';

const DEBOUNCE_TIME_MS = 1000;

/**
 * Ignores further presses within `wait` ms after the first, also when the button renders in
 * between. The press guard doesn't: a button that stays what it was may be pressed again at once.
 */
export function useDebouncedPress<Args extends readonly unknown[]>(
  handler: (...args: Args) => unknown,
  wait = DEBOUNCE_TIME_MS,
) {
  const [gate] = useState(() => debounceNextRequests((run: () => unknown) => run(), wait));
  return (...args: Args): void => {
    gate(() => handler(...args));
  };
}
