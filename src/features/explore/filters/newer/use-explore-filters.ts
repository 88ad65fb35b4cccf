/*
 * Connects the filter bar to the newer slice: the data is read through `useFilterBarData`, and
 * both callbacks first dispatch to the slice and then send a tracking event. The two events share
 * one name and differ in their label.
 */
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useAppDispatch } from '@/store';
import { exploreFilters } from '../../state/filter-model/selectors';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { useFilterBarData } from './use-filter-bar-data';

/** The properties of explore's `FilterBar`. */
export function useExploreFilters() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();

  function onFilterChange(key: string, value?: unknown) {
    dispatch(exploreFilters.toggleFilter({ key, value }));
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: { label: 'filter_pills', filter_name: key, filter_value: value },
    });
  }

  function clear() {
    // Starts before the dispatch, so that the trace includes the work that clearing causes.
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.CLEAR_FILTERS);
    dispatch(exploreFilters.clearFilters());
    trackEvent({ name: TRACK_EVENT.SEARCH_REFINED, args: { label: 'remove_filter' } });
  }

  return { ...useFilterBarData(exploreFilters), onFilterChange, clear };
}
