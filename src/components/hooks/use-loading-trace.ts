import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';

/** `unmount` is true when the member left before the content came. */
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
  /** The trace was started before this screen opened. */
  isRunning?: boolean;
}

/** Measures the time until the content shows, or until the member leaves. */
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
