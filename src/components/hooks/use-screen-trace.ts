import { useEffect } from 'react';
import { PerformanceTraces } from '@/shell/helpers';

export function stopTraceOn(
  trace: string,
  stoppedOn: 'onLayout' | 'onCompleted' | 'onError' | 'unmount' | `${string}Fail`,
): void {
  PerformanceTraces.putAttribute(trace, 'stoppedOn', stoppedOn);
  PerformanceTraces.stopTracing(trace);
}

/** Ends the trace that the screen's opener started: at the layout it is given to, or on leaving. */
export function useScreenTrace(trace: string): () => void {
  useEffect(() => () => stopTraceOn(trace, 'unmount'), [trace]);
  return () => stopTraceOn(trace, 'onLayout');
}
