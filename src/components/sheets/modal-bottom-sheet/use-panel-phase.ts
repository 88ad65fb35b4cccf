import { useEffect, useState } from 'react';

/** The window must be mounted before the panel can slide into it. */
const OPENING_DELAY = 50;

type Phase = 'away' | 'up' | 'leaving';

/**
 * The state of the panel's animation: it slides up shortly after `isVisible` becomes true, and its
 * window stays until it has slid out.
 */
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
