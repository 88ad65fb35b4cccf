import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';

export const SCREEN = 'whats_next_recommendation';
const TRACE = 'whats_next_recommendation';

export const STICKINESS = {
  journey: 'stickiness',
  step: 'sign_in',
  feature: 'ready_to_try',
  screen: SCREEN,
  label: SCREEN,
};

function stop(unmount: boolean, userHasPlan: boolean) {
  PerformanceTraces.putAttribute(TRACE, 'unmount', String(unmount));
  PerformanceTraces.putAttribute(TRACE, 'userHasPlan', String(userHasPlan));
  PerformanceTraces.stopTracing(TRACE);
}

/** Times the way to a recommendation, or to the member's leaving before it came. */
export function useWhatsNextTrace({ loading, called }: { loading: boolean; called: boolean }) {
  const { userHasPlan } = useUser();
  const hasSettled = called && !loading;

  useEffect(() => {
    PerformanceTraces.startTracing(TRACE);
    return () => stop(true, userHasPlan);
  }, [userHasPlan]);

  useEffect(() => {
    if (!hasSettled) return;
    const frame = requestAnimationFrame(() => stop(false, userHasPlan));
    return () => cancelAnimationFrame(frame);
  }, [hasSettled, userHasPlan]);
}
