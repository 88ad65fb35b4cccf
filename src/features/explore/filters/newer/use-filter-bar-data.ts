import { type RootState, useAppSelector } from '@/store';
import type { FilterSelectors } from '../../state/filter-model/selectors';

type FilterSlice = FilterSelectors & { getShowClearButton: (state: RootState) => boolean };

/** What `FilterBar` draws, from either of the two filter slices. */
export function useFilterBarData(slice: FilterSlice) {
  return {
    data: useAppSelector(slice.getFilters),
    showClearButton: useAppSelector(slice.getShowClearButton),
    extraData: {
      selectedPlan: useAppSelector(slice.getSelectedPlanOption),
      plansOptions: useAppSelector(slice.getPlansOptions),
      allActivities: useAppSelector(slice.getAllActivities),
      popularActivities: useAppSelector(slice.getPopularActivities),
      titleActivities: useAppSelector(slice.getSelectedActivitiesTitle),
      counterActivities: useAppSelector(slice.getSelectedActivitiesCount),
      currentlySelectedActivities: useAppSelector(slice.getActivitiesFilterValue),
    },
  };
}

export type FilterBarData = ReturnType<typeof useFilterBarData>;
