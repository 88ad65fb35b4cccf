/*
 * Finds or creates the attempt id for the check-in in the route params. Ids are kept in storage in
 * one map, with one entry for each pair of partner and product.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AsyncStorageKeys, useAsyncStorage } from '@/components/hooks';
import { randomUuid } from '@/platform/random';
import { useStepsParams } from './context';

/** An id that all events of one check-in share, also when its ticket is opened again later. */
export function useWalkInCheckInValidationAttemptID() {
  const { uniqueAttendanceIdentifier, partner } = useStepsParams();
  const [stored, store, isLoading] = useAsyncStorage(
    AsyncStorageKeys.WALKIN_CHECKIN_VALIDATION_ATTEMPT_IDS,
  );
  const [attemptID, setAttemptID] = useState<string>();

  const settle = useEffectEvent(() => {
    if (!partner?.id || !partner.product?.id) return;
    const key = `${partner.id};${partner.product.id}`;
    // Only an existing check-in reuses a stored id. A new request for the same pair, such as key
    // "7;12", gets a fresh id that replaces the old entry.
    const known = uniqueAttendanceIdentifier && stored[key];
    const id = known || randomUuid();
    setAttemptID(id);
    if (!known) store({ ...stored, [key]: id });
  });
  // The whole map is written back, so it has to be loaded first.
  useEffect(() => {
    if (!isLoading) settle();
  }, [isLoading, uniqueAttendanceIdentifier]);

  return { attemptID };
}
