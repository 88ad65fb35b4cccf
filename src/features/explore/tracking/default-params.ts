/*
 * Turns the current state of a search into the default parameters of Explore's events. A component
 * collects the state with the first hook and hands the record to the last one, which converts it
 * with `wrapperParams` and stores the result through `setTrackParams`. The event sender later
 * merges those stored values under an event's own arguments. The conversion itself uses no hooks,
 * so it can run on any record of the right shape.
 */
import { useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useDecision } from '@/shell/experiments';
import { useExplorePosition } from '../location/use-geolocation';
import { useExploreWidgets } from '../query/use-explore-widgets';
import { OriginType } from '../state/constants';
import { useExploreUser } from '../state/data/member-and-plans';
import type { FilterDefinition } from '../state/filter-model/types';
import {
  useExploreDeviceLocation,
  useExploreOrigin,
  useExploreSearchLocation,
  useExploreSearchQuery,
} from '../state/hooks';
import { formatTimeRangeValue, getDatesFromDateFilter } from '../state/older/dates';
import { getEntityFilters, getEntityKey, useFilterGroupsOld } from '../state/older/groups';
import { getPlanId } from '../state/older/transform';
import { useExploreFiltersStateOld } from '../state/older/use-explore-filters-old';
import { getPreviousFilterApplied } from './filter-params';
import { type Attributes, setTrackParams, wrapperPartialParams } from './use-track-event';

export const EXPLORE_QUERY_SUGGESTION = 'enduser_explore_query_suggestion';

/**
 * A route that is not listed here is reported under its own route name.
 */
const FEATURE_BY_ROUTE: Record<string, string> = {
  Explore: 'explore',
  FindAPlan: 'plan-management',
};

/**
 * Call it inside a screen, because `useRoute` needs one. The effect in `useTrackParams` compares
 * this record by identity and not by content.
 */
export function useTrackDependencies() {
  const { name } = useRoute();
  const { user, userHasPlan } = useExploreUser();
  const { metadata, widgets } = useExploreWidgets();
  const searchLocation = useExploreSearchLocation();
  return {
    user,
    userHasPlan,
    filters: useExploreFiltersStateOld(),
    filtersGroups: useFilterGroupsOld(),
    geolocation: useExplorePosition().geolocation,
    deviceLocation: useExploreDeviceLocation()?.coordinates,
    searchLocation,
    previousLocationApplied: searchLocation,
    isMapActive: useExploreOrigin() === OriginType.MAP,
    metadata,
    widgets,
    searchQuery: useExploreSearchQuery(),
    feature: FEATURE_BY_ROUTE[name] ?? name,
  };
}

type TrackDependencies = ReturnType<typeof useTrackDependencies>;

/**
 * Turns a filter's choice into the text for its parameter. Values without a format of their own go
 * out as JSON, so the text yoga is sent with its quotation marks, and a missing value gives
 * `undefined`.
 */
function describe(filter: FilterDefinition) {
  if (filter.component === 'plans_list') return getPlanId(filter);
  if (filter.component === 'activities') return getPreviousFilterApplied(filter);
  // This check must stay above the date code, which is meant for `time_range` alone.
  if (filter.component !== 'time_range') return JSON.stringify(filter.value);
  const { startDate, endDate } = getDatesFromDateFilter(filter);
  return formatTimeRangeValue(startDate, endDate);
}

export function wrapperParams(inputs: TrackDependencies): Attributes {
  const { user, userHasPlan, filters, geolocation, isMapActive, metadata, widgets } = inputs;
  // An empty key means that no entity has been chosen, and both view parameters then report the
  // initial page.
  const entityKey = getEntityKey(filters);
  const listView = entityKey ? 'list' : 'initial_page';
  const offered = getEntityFilters(inputs.filtersGroups, entityKey);
  // The parameter's name comes from the filter's key: an activities filter stored under
  // `activities` with two names chosen gives `previous_activities_applied` with both names, joined
  // by a comma.
  const applied = Object.entries(filters).map(([key, filter]) => [
    `previous_${key}_applied`,
    describe(filter),
  ]);
  // Later spreads win over earlier fields. `wrapperPartialParams` gets neither `isMapActive` nor a
  // `searchId` here, so it leaves the view and `search_id` above untouched. It takes the
  // recommendation id from the widgets, and from the metadata only if there are no widgets.
  return {
    user_plan_id: user?.orders?.[0]?.planId,
    feature: inputs.feature,
    journey: userHasPlan ? 'enjoyment' : 'activation',
    step: userHasPlan ? 'find_an_activity' : 'find_a_plan',
    explore_mode_view: isMapActive ? 'map' : listView,
    entity_type_view: entityKey || 'initial_page',
    user_location: geolocation ? `${geolocation.latitude},${geolocation.longitude}` : '',
    previous_location_applied: inputs.previousLocationApplied.join(','),
    explore_filters_version_id: offered.map(({ key }) => key).join(','),
    previous_query_applied: inputs.searchQuery || '',
    search_id: metadata.searchId ?? '',
    device_location: inputs.deviceLocation,
    search_location: inputs.searchLocation,
    ...(isMapActive && { search_type: 'map_bounds' }),
    ...Object.fromEntries(applied),
    ...wrapperPartialParams({
      widgets,
      metadata: { searchRecommendedId: metadata.searchRecommendedId },
    }),
    previous_recommendation_search_id: null,
  };
}

/** Updates the default parameters of Explore's events. */
export function useTrackParams(inputs?: TrackDependencies) {
  // Without inputs the experiment is asked as if the query were empty.
  const { enabled, variationKey } = useDecision(
    EXPLORE_QUERY_SUGGESTION,
    { autoUpdate: true },
    { overrideAttributes: { has_filled_query: Boolean(inputs?.searchQuery) } },
  );
  // A layout effect, because it must run before the effects that send the screen's events.
  useLayoutEffect(() => {
    // The stored defaults are replaced as a whole, not merged, so a parameter of a filter that has
    // been removed disappears too. Without inputs the earlier defaults stay in place.
    if (inputs) setTrackParams({ ...wrapperParams(inputs), ...(enabled && { variationKey }) });
  }, [inputs, enabled, variationKey]);
}
