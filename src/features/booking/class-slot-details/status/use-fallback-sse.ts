import { useEffect, useEffectEvent } from 'react';
import { isRefusal } from '@/session/graphql';
import { startPolling } from '@/shell/helpers';
import { useConfig } from '@/store';

type Refetch = () => Promise<{ error?: unknown }>;

/**
 * Loads the booking again after longer and longer waits, until the server refuses that. The returned
 * function stops it, and ignores a running request.
 */
export function pollBooking(refetch: Refetch, interval: number) {
  if (!(interval > 0)) return () => {};
  return startPolling(interval, async () => !isRefusal((await refetch()).error));
}

/** Polls for networks that block event streams. Off unless the settings give an interval. */
export function useFallbackSSE(refetch: Refetch) {
  const interval = Number.parseInt(String(useConfig('sseBookingFallbackPollingInterval')), 10);
  const poll = useEffectEvent(refetch);
  useEffect(() => pollBooking(() => poll(), interval), [interval]);
}
