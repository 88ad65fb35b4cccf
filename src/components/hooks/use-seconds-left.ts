import { useEffect, useState } from 'react';
import { serviceNow } from '@/shell/dates';

/**
 * Counts down to 0 in whole seconds, and begins again when `seconds` changes. It follows the clock,
 * because timers stop while the phone sleeps. Since timers are late, it rounds up: whoever is asked
 * at 0 what comes next must agree that the time is over.
 */
export function useSecondsLeft(seconds: number): number {
  const total = Math.max(0, seconds);
  const [count, setCount] = useState({ total, left: total });
  const left = count.total === total ? count.left : total;
  const isOver = left === 0;

  useEffect(() => {
    if (isOver) return;
    const endsAt = serviceNow() + total * 1000;
    const timer = setInterval(
      () => setCount({ total, left: Math.max(0, Math.ceil((endsAt - serviceNow()) / 1000)) }),
      1000,
    );
    return () => clearInterval(timer);
  }, [total, isOver]);

  return left;
}
