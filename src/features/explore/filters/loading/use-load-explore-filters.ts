/*
 * Copies the results of the filter bar's queries into the newer slice and reports their failures.
 * The activities are requested once the filters have arrived, while the plans are stored by an
 * effect of their own. With the flag off, the filter and plan queries are skipped and nothing is
 * stored.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWhen } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import { useAppDispatch, useConfig } from '@/store';
import { useExploreUser } from '../../state/data/member-and-plans';
import { exploreFilters } from '../../state/filter-model/selectors';
import { useExploreActivitiesQuery, useExploreFiltersQuery, usePlansQuery } from './queries';

function report(reason: 'FILTERS' | 'ACTIVITIES' | 'PLANS', error: unknown) {
  errorReports.captureException(new Error('Error while loading explore filters'), {
    extra: { reason, error },
  });
}

/**
 * Loads the newer filters, plans and activities into their slice. Only a failure of the filters
 * shows an error.
 */
export function useLoadExploreFilters() {
  const dispatch = useAppDispatch();
  const skip = !useConfig('enableExploreFiltersV2');
  const { loading: loadingUser } = useExploreUser();
  const { defaultPlanId, plansData, plansError, loadingPlans } = usePlansQuery({ skip });
  const { filtersData, filtersError, loadingFilters, refetchFilters } = useExploreFiltersQuery({
    skip,
  });
  const { getExploreActivities } = useExploreActivitiesQuery();

  useWhen(!skip && !loadingFilters, async () => {
    if (filtersError) return report('FILTERS', filtersError);
    if (!filtersData) return;
    // The request starts before the filters are stored but is awaited afterwards, so the filters
    // don't wait for it.
    const activities = getExploreActivities();
    dispatch(exploreFilters.setFilters({ filtersData, defaultPlanId }));
    const { data, error } = await activities;
    if (error) report('ACTIVITIES', error);
    else if (data) dispatch(exploreFilters.setActivitiesOptions(data));
  });

  // Reads the latest plans without being a dependency of the effect below. `plansData` can be a
  // new object in each render, and as a dependency it would run the effect each time.
  const storePlans = useEffectEvent(() => {
    dispatch(exploreFilters.setPlansOptions({ plansData, defaultPlanId }));
    if (plansError) report('PLANS', plansError);
  });
  // Also runs when the member's profile arrives, because the default plan is theirs.
  useEffect(() => {
    if (!skip && !loadingPlans) storePlans();
  }, [skip, loadingPlans, loadingUser]);

  // The previous error is hidden during a retry, so callers see loading instead of the old
  // failure.
  return {
    error: (loadingFilters ? undefined : filtersError) ?? null,
    loading: loadingFilters,
    // Drops any arguments, such as a press event, which would otherwise be taken as query
    // variables.
    refetch: () => refetchFilters(),
  };
}
