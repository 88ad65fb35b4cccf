/*
 * Reads what the filter bar shows from the slice it is given, and can load missing activities into
 * that same slice. The properties of the bar and its filters are derived from what the hook
 * returns, so a change here reaches their types too.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import type { FilterSelectors } from '../../state/filter-model/selectors';
import type { ActivitiesData } from '../../state/filter-model/types';
import { useExploreActivitiesQuery } from '../loading/queries';

/**
 * What a slice has to offer besides the shared selectors before the bar can work with it.
 */
type FilterSlice = FilterSelectors & {
  getShowClearButton: (state: RootState) => boolean;
  setActivitiesOptions: (options: ActivitiesData) => UnknownAction;
};

/** The properties of `FilterBar`, read from either of the two filter slices. */
export function useFilterBarData(slice: FilterSlice) {
  const dispatch = useAppDispatch();
  const { getExploreActivities } = useExploreActivitiesQuery();
  const allActivities = useAppSelector(slice.getAllActivities);

  /**
   * Loads the activities if the first request has failed; otherwise their sheet would stay empty.
   */
  async function loadMissingActivities() {
    // With activities in the slice, opening the sheet sends no request.
    if (allActivities.length > 0) return;
    const { data, error } = await getExploreActivities();
    // After another failure nothing is stored, so the next opening tries again.
    if (data && !error) dispatch(slice.setActivitiesOptions(data));
  }

  // The selectors are hooks and have to run in the same order in each render, so none of them may
  // become conditional.
  return {
    data: useAppSelector(slice.getFilters),
    showClearButton: useAppSelector(slice.getShowClearButton),
    loadMissingActivities,
    extraData: {
      selectedPlan: useAppSelector(slice.getSelectedPlanOption),
      plansOptions: useAppSelector(slice.getPlansOptions),
      allActivities,
      popularActivities: useAppSelector(slice.getPopularActivities),
      titleActivities: useAppSelector(slice.getSelectedActivitiesTitle),
      counterActivities: useAppSelector(slice.getSelectedActivitiesCount),
      currentlySelectedActivities: useAppSelector(slice.getActivitiesFilterValue),
    },
  };
}

export type FilterBarData = ReturnType<typeof useFilterBarData>;
