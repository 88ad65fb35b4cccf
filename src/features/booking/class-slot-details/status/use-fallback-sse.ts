import { useEffect, useEffectEvent } from 'react';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { useConfig } from '@/store';

const LONGEST_WAIT_MS = 120_000;

type Refetch = () => Promise<{ error?: unknown }>;

/** Asks again after ever longer waits. Returns the way to stop, which also silences a request under way. */
export function startPolling(refetch: Refetch, interval: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  function schedule(poll: number) {
    timer = setTimeout(
      () =>
        refetch().then(
          ({ error }) => {
            if (!isStopped && (!error || isNetworkErrorOrTimeout(error))) schedule(poll + 1);
          },
          () => {},
        ),
      Math.min(interval * poll ** 2, LONGEST_WAIT_MS),
    );
  }

  if (interval > 0) schedule(1);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}

/** For networks that let no stream through. Off unless an interval is configured. */
export function useFallbackSSE(refetch: Refetch) {
  const interval = Number.parseInt(String(useConfig('sseBookingFallbackPollingInterval')), 10);
  const poll = useEffectEvent(refetch);
  useEffect(() => startPolling(() => poll(), interval), [interval]);
}
