import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';
import { ChallengeTraces } from '../traces';

export function stopChallengeTrace(
  trace: string,
  unmount: boolean,
  attributes?: Record<string, string>,
) {
  PerformanceTraces.putAttributes(trace, { ...attributes, unmount: String(unmount) });
  PerformanceTraces.stopTracing(trace);
}

/** Measures the page or one of its sections until its query has answered and that is drawn. */
export function useChallengeTrace({
  trace,
  loading,
  called = true,
}: {
  trace: string;
  loading: boolean;
  called?: boolean;
}) {
  const userHasPlan = String(useUser().userHasPlan);

  useEffect(() => {
    if (trace !== ChallengeTraces.CHALLENGE) PerformanceTraces.startTracing(trace);
    return () => stopChallengeTrace(trace, true, { userHasPlan });
  }, [trace, userHasPlan]);

  useEffect(() => {
    if (loading || !called) return;
    const frame = requestAnimationFrame(() => stopChallengeTrace(trace, false, { userHasPlan }));
    return () => cancelAnimationFrame(frame);
  }, [trace, loading, called, userHasPlan]);
}
