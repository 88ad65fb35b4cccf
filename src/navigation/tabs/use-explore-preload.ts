import { useEffect } from 'react';
import { preloadExploreQueries, useExploreFiltersConfigOld } from '@/features/explore';
import { useConfig } from '@/store';

/** The new check-in tab does this itself, after its own data. */
export function useExplorePreload() {
  const hasNewCheckIn = useConfig('enableNewCheckinAttendance');
  const { includeFilters } = useExploreFiltersConfigOld();

  useEffect(() => {
    if (!hasNewCheckIn) void preloadExploreQueries({ includeFilters });
  }, [hasNewCheckIn, includeFilters]);
}
