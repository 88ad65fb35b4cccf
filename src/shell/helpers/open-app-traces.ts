import { useEffect } from 'react';
import { PerformanceTraces } from './performance-traces';

/** Runs from the start of a signed-in app until a first screen shows. */
export const OPEN_APP_TRACE = 'open_app_to_mirel_screen';

interface OpenAppTracesProps {
  screen: string;
  type?: string;
}

/** Rendered by the screens that a member can see first; draws nothing. */
export function OpenAppTraces({ screen, type }: OpenAppTracesProps) {
  useEffect(() => {
    PerformanceTraces.putAttributes(OPEN_APP_TRACE, type ? { screen, type } : { screen });
    PerformanceTraces.stopTracing(OPEN_APP_TRACE);
  }, [screen, type]);
  return null;
}
