import { useLayoutEffect } from 'react';
import { arrive } from './control';

/** Ignores presses for a moment each time `isShown` changes, and when the component unmounts. */
export function useArrival(isShown = true): void {
  useLayoutEffect(() => {
    if (!isShown) return;
    arrive();
    return arrive;
  }, [isShown]);
}
