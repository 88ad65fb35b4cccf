/*
 * Turns the filters that a widget carries into a search. Activities need a detour: the widget
 * names them by search text, so the catalogue is loaded and the matching entries replace that
 * filter's value before the merge. While this loads, awaitedFilters in the store marks which
 * request is still wanted. Filters without activities are merged without waiting.
 */
import { useLazyQuery } from '@/session/graphql';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { store, useAppDispatch } from '@/store';
import { ExploreActivitiesDocument } from '../filters/loading/documents.generated';
import { getWidgetEventMetadata } from '../results/widget-events';
import { isTextList } from '../state/filter-model/selectors';
import type { Activity, FilterDefinition } from '../state/filter-model/types';
import type { ActivityPicks } from '../state/older/activity-picks';
import { indexFiltersByKey } from '../state/older/groups';
import { useExploreFiltersOld } from '../state/older/use-explore-filters-old';
import { setVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import type { TrackedWidget } from './use-drag-tracking';

/**
 * Accepts a value of unknown shape. Anything but an array gives an empty list, and entries without
 * a string key, null included, are dropped. Only the key is checked, so readers of the value must
 * check it themselves, as findMatches does.
 */
export function readFilters(filters: unknown): FilterDefinition[] {
  return Array.isArray(filters) ? filters.filter((each) => typeof each?.key === 'string') : [];
}

/**
 * One text can match several activities, and a text without a match adds nothing. The result is
 * keyed by name, so an activity found through two texts appears once.
 */
function findMatches(texts: unknown, catalogue: readonly Activity[]): ActivityPicks {
  const matches = (isTextList(texts) ? texts : []).flatMap((text) =>
    catalogue.filter(({ searchTexts }) => searchTexts.includes(text)),
  );
  return Object.fromEntries(
    matches.map(({ name, searchTexts }) => [
      name,
      { data: { name, searchTexts }, isSelected: true, section: 'all' },
    ]),
  );
}

/** Finds the activities for the search texts that a widget names. */
function useFilterActivities() {
  const [load] = useLazyQuery(ExploreActivitiesDocument);
  async function getActivitiesFilter({ value }: FilterDefinition) {
    const { data } = await load();
    // Without data the catalogue counts as empty, and the filter ends up with no picks.
    return findMatches(value, data?.exploreAllActivities ?? []);
  }
  return { getActivitiesFilter };
}

/** Searches with the filters of a widget or of one of its cards. */
export function useNavigateToExploreWidget({ isSeeAll = false } = {}) {
  const { getActivitiesFilter } = useFilterActivities();
  const { mergeFilter } = useExploreFiltersOld();
  const { trackEvent } = useTrackEvent();
  const dispatch = useAppDispatch();

  async function navigateToFilter(filters: FilterDefinition[], widget: TrackedWidget) {
    const activities = filters.find(({ key }) => key === 'activities');
    let value: ActivityPicks | undefined;
    if (activities) {
      dispatch(setVariables({ awaitedFilters: filters }));
      value = await getActivitiesFilter(activities);
      // Compares by identity with the array dispatched above. If something else replaced it during
      // the load, this call stops before it merges or tracks anything.
      if (store.getState().exploreVariables.awaitedFilters !== filters) return;
    }
    PerformanceTraces.startTraceWithAttributes(EXPLORE_TRACE_KEYS.SEE_ALL_CLICKED, [
      { key: 'widget_filters_count', value: String(filters.length) },
      { key: 'widget', value: widget.id },
    ]);
    // Only the first filter with the key 'activities' gets the loaded value. The others pass
    // through unchanged.
    mergeFilter(
      indexFiltersByKey(filters.map((each) => (each === activities ? { ...each, value } : each))),
    );
    const args = getWidgetEventMetadata({ label: 'widgets_see_all', widget });
    if (isSeeAll) trackEvent({ name: TRACK_EVENT.EXPLORE_SEE_ALL_CLICKED, args });
    trackEvent({ name: TRACK_EVENT.SEARCH_REFINED, args });
  }

  return { navigateToFilter };
}
