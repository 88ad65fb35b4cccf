import { useEffect, useState } from 'react';

/** The window must be mounted before the panel can slide into it. */
const OPENING_DELAY = 50;

type Phase = 'away' | 'up' | 'leaving';

/**
 * The state of the panel's animation: it slides up shortly after `isVisible` becomes true, and its
 * window stays until it has slid out. Once its screen is no longer in front, it is gone at once.
 */
export function usePanelPhase(isVisible: boolean, isInFront = true) {
  const [phase, setPhase] = useState<Phase>('away');
  const isWanted = isVisible && isInFront;
  if (!isInFront && phase !== 'away') setPhase('away');

  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setPhase('up'), OPENING_DELAY);
    return () => {
      clearTimeout(timer);
      setPhase((now) => (now === 'up' ? 'leaving' : now));
    };
  }, [isWanted]);

  return {
    isUp: phase === 'up',
    isWindowShown: isVisible || phase !== 'away',
    settle: () => setPhase((now) => (now === 'leaving' ? 'away' : now)),
  };
}
