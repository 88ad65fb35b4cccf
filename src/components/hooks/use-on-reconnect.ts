import { useEffect, useEffectEvent } from 'react';
import { connectivity } from '@/platform/connectivity';

/** Calls back when a connection that was lost is there again. */
export function useOnReconnect(onReconnect: () => void): void {
  const handle = useEffectEvent(onReconnect);
  useEffect(() => {
    let isLost = false;
    return connectivity.subscribe(({ type, isInternetReachable }) => {
      const wasLost = isLost;
      isLost = type === 'none' || isInternetReachable === false;
      if (wasLost && !isLost) handle();
    });
  }, []);
}
