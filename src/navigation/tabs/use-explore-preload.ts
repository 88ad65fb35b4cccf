import { useEffect } from 'react';
import { preloadExploreQueries, useExploreFiltersConfigOld } from '@/features/explore';
import { useConfig } from '@/store';

/** Loads Explore's data ahead for the older check-in tab. The new one does this itself. */
export function useExplorePreload() {
  const hasNewCheckIn = useConfig('enableNewCheckinAttendance');
  const { includeFilters } = useExploreFiltersConfigOld();

  useEffect(() => {
    if (!hasNewCheckIn) void preloadExploreQueries({ includeFilters });
  }, [hasNewCheckIn, includeFilters]);
}
