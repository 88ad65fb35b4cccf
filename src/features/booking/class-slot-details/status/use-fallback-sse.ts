import { useEffect, useEffectEvent } from 'react';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { startPolling } from '@/shell/helpers';
import { useConfig } from '@/store';

type Refetch = () => Promise<{ error?: unknown }>;

/** Asks again after ever longer waits. Returns the way to stop, which also silences a request under way. */
export function pollBooking(refetch: Refetch, interval: number) {
  if (!(interval > 0)) return () => {};
  return startPolling(interval, () =>
    refetch().then(
      ({ error }) => !error || isNetworkErrorOrTimeout(error),
      () => false,
    ),
  );
}

/** For networks that let no stream through. Off unless an interval is configured. */
export function useFallbackSSE(refetch: Refetch) {
  const interval = Number.parseInt(String(useConfig('sseBookingFallbackPollingInterval')), 10);
  const poll = useEffectEvent(refetch);
  useEffect(() => pollBooking(() => poll(), interval), [interval]);
}
