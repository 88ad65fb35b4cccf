import { useEffect, useState } from 'react';

/** The window has to be there before anything can slide in it. */
const OPENING_DELAY = 50;

type Phase = 'away' | 'up' | 'leaving';

/** Turns the caller's wish into the panel's way: up shortly after, and away once it has slid out. */
export function usePanelPhase(isVisible: boolean) {
  const [phase, setPhase] = useState<Phase>('away');

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setPhase('up'), OPENING_DELAY);
    return () => {
      clearTimeout(timer);
      setPhase((now) => (now === 'up' ? 'leaving' : now));
    };
  }, [isVisible]);

  return {
    isUp: phase === 'up',
    isWindowShown: isVisible || phase !== 'away',
    settle: () => setPhase((now) => (now === 'leaving' ? 'away' : now)),
  };
}
