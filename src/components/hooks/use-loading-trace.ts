import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';

/** `unmount` tells a member who left while waiting from one who saw the content. */
export function stopLoadingTrace(
  trace: string,
  unmount: boolean,
  attributes?: Record<string, string>,
) {
  PerformanceTraces.putAttributes(trace, { ...attributes, unmount: String(unmount) });
  PerformanceTraces.stopTracing(trace);
}

interface LoadingTrace {
  trace: string;
  loading: boolean;
  called?: boolean;
  /** Whoever opened the screen has started it. */
  isRunning?: boolean;
}

/** Times the way to the first frame with content, or to the member's leaving before it came. */
export function useLoadingTrace({ trace, loading, called = true, isRunning }: LoadingTrace) {
  const userHasPlan = String(useUser().userHasPlan);
  const hasSettled = called && !loading;

  useEffect(() => {
    if (!isRunning) PerformanceTraces.startTracing(trace);
    return () => stopLoadingTrace(trace, true, { userHasPlan });
  }, [trace, isRunning, userHasPlan]);

  useEffect(() => {
    if (!hasSettled) return;
    const frame = requestAnimationFrame(() => stopLoadingTrace(trace, false, { userHasPlan }));
    return () => cancelAnimationFrame(frame);
  }, [trace, hasSettled, userHasPlan]);
}
