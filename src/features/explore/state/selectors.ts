/*
 * Reads the explore variables for the main query and for the screens. A config flag decides
 * whether the stored variables are returned as they are or overlaid with the entity and filters of
 * the newer slice. Code that needs the filters in force should go through `getExploreVariables`,
 * since the stored ones are those of the older generation.
 */
import { createSelector } from '@reduxjs/toolkit';
import { textOf } from '@/shell/helpers';
import type { RootState } from '@/store';
import { EntityType, toEntityType } from './constants';
import { exploreFilters } from './filter-model/selectors';
import type { ExploreVariables } from './variables';

const stored = (state: RootState) => state.exploreVariables;

export const enableExploreFiltersV2Select = (state: RootState) =>
  Boolean(state.config.enableExploreFiltersV2);
export const exploreFiltersSelect = exploreFilters.getFilterMap;
export const exploreVariablesFiltersSelect = (state: RootState) => stored(state).filters;

/**
 * Memoized, because the overlay is a new object: as long as the three inputs stay the same, so
 * does the result, and subscribers don't render again. The last visited partner is passed on only
 * while the stored entity type is ALL.
 */
const withNewerFilters = createSelector(
  [stored, exploreFilters.getSelectedEntity, exploreFilters.getExploreWidgetsFiltersVariable],
  (variables, entity, filters): ExploreVariables => ({
    ...variables,
    // They belong to the older filters.
    awaitedFilters: undefined,
    filters,
    entityType: toEntityType(entity),
    lastVisitedPartnerID:
      variables.entityType === EntityType.ALL ? variables.lastVisitedPartnerID : undefined,
  }),
);

/** The variables as the main query takes them, whichever generation of filters is in force. */
export const getExploreVariables = (state: RootState) =>
  enableExploreFiltersV2Select(state) ? withNewerFilters(state) : stored(state);

export const entityTypeSelector = (state: RootState) => getExploreVariables(state).entityType;
export const filtersSelector = (state: RootState) => getExploreVariables(state).filters;

/**
 * The newer filters are a map by key and the older ones a list, hence the two ways to look up the
 * plan.
 */
export function selectedPlanSelector(state: RootState) {
  const filter = enableExploreFiltersV2Select(state)
    ? exploreFiltersSelect(state)?.plans
    : exploreVariablesFiltersSelect(state).find(({ key }) => key === 'plans');
  return textOf(filter?.value);
}

export const selectedDateTimeSelector = (state: RootState) =>
  filtersSelector(state).find(({ key }) => key === 'time');

/**
 * The selectors from here on can read the stored variables directly, since the overlay leaves
 * these fields alone.
 */
export const getExploreRadius = (state: RootState) => stored(state).radius;
export const searchQuerySelector = (state: RootState) => stored(state).searchQuery;
export const searchLocationSelector = (state: RootState) => stored(state).searchLocation;
export const deviceLocationSelector = (state: RootState) => stored(state).deviceLocation;
export const visibleMapBoundsSelector = (state: RootState) => stored(state).visibleMapBounds;
export const exploreReady = (state: RootState) => stored(state).ready;
export const exploreOrigin = (state: RootState) => stored(state).origin;
export const exploreSearchLocation = searchLocationSelector;
export const exploreDeviceLocation = deviceLocationSelector;
