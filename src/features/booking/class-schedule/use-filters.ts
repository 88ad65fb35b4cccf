import { useEffect, useEffectEvent, useState } from 'react';
import {
  classScheduleFilters as slice,
  useExploreActivitiesQuery,
  useExploreUser,
  useFilterBarData,
  usePlansQuery,
} from '@/features/explore';
import { useQuery } from '@/session/graphql';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { ExploreClassScheduleFiltersDocument } from './documents.generated';
import { track } from './tracking';

/** The properties of the filter bar. */
export function useFilters() {
  const dispatch = useAppDispatch();
  const bar = useFilterBarData(slice);
  return {
    ...bar,
    showClearButton:
      bar.showClearButton || Boolean(bar.extraData.currentlySelectedActivities?.length),
    onFilterChange(key: string, value?: unknown) {
      track('CLASS_SCHEDULE_FILTER_SELECTED', { key, value: JSON.stringify(value) });
      dispatch(slice.toggleFilter({ key, value }));
    },
    clear: () => void dispatch(slice.clearFilters()),
  };
}

/**
 * Loads the filters, plans and activities into the slice. Only a failure of the filters is
 * reported: the schedule works without the others, and also if the service has no filters.
 */
export function useLoadFilters() {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(slice.getFilters);
  const hasPlansFilter = filters.some(({ key }) => key === 'plans');
  const [isStored, setStored] = useState(false);
  const { userHasPlan } = useExploreUser();
  const { defaultPlanId, plansData, loadingPlans } = usePlansQuery({
    skip: !hasPlansFilter && userHasPlan,
  });
  const { getExploreActivities } = useExploreActivitiesQuery();
  const [before] = useState(() => store.getState().classScheduleFilters.filters);

  const { data, error, loading, refetch } = useQuery(ExploreClassScheduleFiltersDocument, {
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    async onCompleted(filtersData) {
      dispatch(slice.setFilters({ filtersData, defaultPlanId, before }));
      setStored(true);
      const activities = await getExploreActivities();
      if (activities.data && !activities.error)
        dispatch(slice.setActivitiesOptions(activities.data));
    },
  });

  // Runs again with new filters, which don't have the default plan, and for plans from the cache,
  // which never change `loadingPlans`.
  const storePlans = useEffectEvent(() =>
    dispatch(slice.setPlansOptions({ plansData, defaultPlanId })),
  );
  useEffect(() => {
    if (!loadingPlans) storePlans();
  }, [loadingPlans, hasPlansFilter, defaultPlanId, data]);

  return {
    /** Those of the last visit count until the new ones are there. */
    areKnown: isStored || filters.length > 0,
    error: loading ? undefined : error,
    refetch,
  };
}
