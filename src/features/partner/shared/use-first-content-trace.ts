import { useEffect } from 'react';
import { PerformanceTraces } from '@/shell/helpers';
import { stopWithResult } from '../traces';

/** Stops a running measurement when the answer arrives, or when the screen closes before it. */
export function useFirstContentTrace(
  trace: string,
  { data, error }: { data: unknown; error: unknown },
) {
  useEffect(() => {
    if (data || error) stopWithResult(trace, data);
  }, [trace, data, error]);

  useEffect(() => () => PerformanceTraces.stopTracing(trace), [trace]);
}
