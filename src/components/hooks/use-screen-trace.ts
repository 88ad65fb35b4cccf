import { useEffect } from 'react';
import { PerformanceTraces } from '@/shell/helpers';

export function stopTraceOn(
  trace: string,
  stoppedOn: 'onLayout' | 'onCompleted' | 'onError' | 'unmount' | `${string}Fail`,
): void {
  PerformanceTraces.putAttribute(trace, 'stoppedOn', stoppedOn);
  PerformanceTraces.stopTracing(trace);
}

/**
 * Stops a trace that was started before the screen opened: when the returned function is called as
 * `onLayout`, or when the screen closes.
 */
export function useScreenTrace(trace: string): () => void {
  useEffect(() => () => stopTraceOn(trace, 'unmount'), [trace]);
  return () => stopTraceOn(trace, 'onLayout');
}
