/*
 * Builds one set of selectors for each of the two filter slices and joins it with that slice's
 * actions, so a screen needs a single import for both. The selectors read the slice by its name in
 * the store. Those that build new arrays from the whole filter map go through `createSelector`,
 * which returns the same result until its inputs change. The two exports differ in when the clear
 * button shows and in the name of their query variable.
 */
import { createSelector } from '@reduxjs/toolkit';
import { gymTimeOf } from '@/shell/dates';
import type { RootState } from '@/store';
import { DEFAULT_FILTER_ENTITY_KEY } from '../constants';
import { isDateRange } from './date-range';
import { getQueryFiltersVariable } from './query-filters';
import { classScheduleFiltersSlice, exploreFiltersSlice } from './slices';
import type { Activity, FilterMap, FilterState } from './types';

/**
 * Shared, because a new empty array at each call would look like changed state to
 * `useAppSelector`.
 */
const NO_ACTIVITIES: Activity[] = [];

export const isTextList = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((each) => typeof each === 'string');

/**
 * Lists the filters to show, the selected ones first and each part in sort order. With the order
 * plans, time, virtual and with plans and virtual selected, the result is plans, virtual, time.
 */
function getVisibleFilters(
  filters: FilterMap | null,
  sortOrder: FilterState['sortOrder'],
  entity: string | null,
) {
  // An entity without an order of its own uses the default one. Below, the set drops repeated
  // keys, and keys without a filter vanish in `flatMap`.
  const keys = (entity ? sortOrder[entity] : undefined) ?? sortOrder[DEFAULT_FILTER_ENTITY_KEY];
  const visible = [...new Set(keys)].flatMap((key) => filters?.[key] ?? []);
  return [...visible.filter((each) => each.selected), ...visible.filter((each) => !each.selected)];
}

function selectorsOf(name: 'exploreFilters' | 'classScheduleFilters') {
  const getFilterMap = (state: RootState) => state[name].filters;
  const getSelectedEntity = (state: RootState) => state[name].selectedEntityFilter;
  const getPlansOptions = (state: RootState) => state[name].plans;
  const getAllActivities = (state: RootState) =>
    state[name].activities?.exploreAllActivities ?? NO_ACTIVITIES;

  function getActivitiesFilterValue(state: RootState) {
    const value = getFilterMap(state)?.activities?.value;
    return isTextList(value) ? value : undefined;
  }

  return {
    getFilterMap,
    getSelectedEntity,
    getPlansOptions,
    getAllActivities,
    getActivitiesFilterValue,
    getFilters: createSelector(
      [getFilterMap, (state: RootState) => state[name].sortOrder, getSelectedEntity],
      getVisibleFilters,
    ),
    getSelectedPlanOption: (state: RootState) =>
      getPlansOptions(state).find(({ id }) => id === getFilterMap(state)?.plans?.value),
    // Undefined means that there is no activities filter at all; an empty list means that the
    // filter exists but has no popular activities for this entity.
    getPopularActivities(state: RootState) {
      if (!getFilterMap(state)?.activities) return undefined;
      const entity = getSelectedEntity(state) ?? 'all';
      // Activities are grouped under "slot" where the entity filter says "class". With no entity
      // chosen, the group "all" is read.
      return state[name].activities?.[entity === 'class' ? 'slot' : entity] ?? NO_ACTIVITIES;
    },
    getSelectedActivitiesTitle(state: RootState) {
      // A filter value holds first search texts, not names, so each is looked up among all
      // activities. One that is not found gives an empty name.
      const nameOf = (text: string) =>
        getAllActivities(state).find(({ searchTexts }) => searchTexts[0] === text)?.name ?? '';
      const names = getActivitiesFilterValue(state)?.map(nameOf).join(', ');
      return names ?? getFilterMap(state)?.activities?.label ?? undefined;
    },
    getSelectedActivitiesCount(state: RootState) {
      // A count is given from two upwards: three picks give 3, while one pick or none gives
      // undefined.
      const count = getActivitiesFilterValue(state)?.length ?? 0;
      return count > 1 ? count : undefined;
    },
    getTimeFilterSelectedDate(state: RootState) {
      const range = getFilterMap(state)?.time?.value;
      // The day is read from the range's start in the gym's time, since the ISO text itself may
      // carry another date.
      return isDateRange(range) ? gymTimeOf(range.start).day : undefined;
    },
  };
}

export type FilterSelectors = ReturnType<typeof selectorsOf>;

const explore = selectorsOf('exploreFilters');
const classSchedule = selectorsOf('classScheduleFilters');

/** Actions and selectors of explore's newer filters. */
export const exploreFilters = {
  ...exploreFiltersSlice.actions,
  ...explore,
  // Only a chosen entity counts here; other selected filters do not bring up the button.
  getShowClearButton: (state: RootState) => explore.getSelectedEntity(state) !== null,
  getExploreWidgetsFiltersVariable: createSelector([explore.getFilterMap], getQueryFiltersVariable),
};

/** Actions and selectors of the filters of a partner's class schedule. */
export const classScheduleFilters = {
  ...classScheduleFiltersSlice.actions,
  ...classSchedule,
  // The plan is left out because clearing keeps it selected, so the button would otherwise stay
  // after everything was cleared.
  getShowClearButton: (state: RootState) =>
    Object.values(classSchedule.getFilterMap(state) ?? {}).some(
      ({ key, selected }) => selected && key !== 'plans',
    ),
  getResultListFiltersVariable: createSelector(
    [classSchedule.getFilterMap],
    getQueryFiltersVariable,
  ),
};

export const { getSelectedEntity } = explore;
