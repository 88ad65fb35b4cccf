import { useLayoutEffect } from 'react';
import { arrive } from './arrive';

/** For what comes into sight with `isShown`, and leaves with it or with its component. */
export function useArrival(isShown = true): void {
  useLayoutEffect(() => {
    if (!isShown) return;
    arrive();
    return arrive;
  }, [isShown]);
}
