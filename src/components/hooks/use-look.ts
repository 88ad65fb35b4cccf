import { useEffect, useEffectEvent } from 'react';

const LOOK_MS = 5000;

/**
 * Calls back every few seconds, for a screen that stays open. A timer set for the moment itself would
 * stand still while the phone sleeps.
 */
export function useLook(onLook: () => void, isLooking = true, everyMs = LOOK_MS): void {
  const look = useEffectEvent(onLook);
  useEffect(() => {
    if (!isLooking) return;
    const timer = setInterval(() => look(), everyMs);
    return () => clearInterval(timer);
  }, [isLooking, everyMs]);
}
