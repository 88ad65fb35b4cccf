import { useLayoutEffect } from 'react';
import { arrive } from './control';

/**
 * Ignores presses for a moment each time something else is shown, and when it goes. Nothing has to
 * be passed by what is always shown.
 */
export function useArrival(shown: unknown = true): void {
  useLayoutEffect(() => {
    if (!shown) return;
    arrive();
    return arrive;
  }, [shown]);
}
