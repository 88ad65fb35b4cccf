import { useEffect } from 'react';
import { PerformanceTraces } from '@/shell/helpers';
import { stopWithResult } from '../traces';

/** Ends a running trace with the answer, or when the screen goes without one. */
export function useFirstContentTrace(
  trace: string,
  { data, error }: { data: unknown; error: unknown },
) {
  useEffect(() => {
    if (data || error) stopWithResult(trace, data);
  }, [trace, data, error]);

  useEffect(() => () => PerformanceTraces.stopTracing(trace), [trace]);
}
