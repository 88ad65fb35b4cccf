/*
 * Ends the performance traces of the explore page. The trace of the first page needs a search id
 * and focus; the group of explore traces ends on a search id or an error, and on unmount at the
 * latest.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { EXPLORE_TRACE_KEYS, EXPLORE_TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';

interface Circumstances {
  userHasPlan: boolean;
  isMapActive: boolean;
}

function stopExploreTraces({ userHasPlan, isMapActive }: Circumstances) {
  PerformanceTraces.putAttributesOnTraces(EXPLORE_TRACES, {
    hasPlan: String(userHasPlan),
    isMapActive: String(isMapActive),
    storage: 'fast-store',
  });
  PerformanceTraces.stopTraces(EXPLORE_TRACES);
}

export function useTraces({
  searchId,
  error,
  ...circumstances
}: Circumstances & { searchId?: string | null; error: unknown }) {
  const isFocused = useIsFocused();
  // The rest object is new in each render. Keeping the first one stops the cleanup below from
  // running before unmount.
  const [atMount] = useState(circumstances);
  const stop = useEffectEvent(() => stopExploreTraces(circumstances));

  useEffect(() => {
    if (isFocused && searchId) PerformanceTraces.stopTracing(EXPLORE_TRACE_KEYS.INITIAL_PAGE);
  }, [isFocused, searchId]);

  useEffect(() => {
    if (searchId || error) stop();
  }, [searchId, error]);

  useEffect(() => () => stopExploreTraces(atMount), [atMount]);
}
