/*
 * Holds the filters of explore and of a class schedule in two slices made by one factory, which
 * differ only in what clearing does. `setFilters` rebuilds the map from the service's answer,
 * `setPlansOptions` then fills in the plan, and later actions change single filters in place. In
 * each record `selected` marks a pick, while `active` makes an unpicked filter go out with the
 * search. Values stay plain data, with dates as ISO texts, and picks made during a request survive
 * its answer.
 */
import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import { errorReports } from '@/platform/error-reports';
import { FILTER_TYPES } from '../constants';
import {
  formatDateFilterValue,
  getResetDate,
  isDateRange,
  isDay,
  moveToDay,
  withoutPassedDays,
} from './date-range';
import type {
  ActivitiesData,
  FilterDefinition,
  FilterMap,
  FilterRecord,
  FilterState,
  FiltersData,
  PlansData,
} from './types';

/**
 * Serves as the initial order and whenever the service sends none. The selectors look up `default`
 * when no entity is chosen or an entity has no list.
 */
export const FALLBACK_EXPLORE_FILTERS_SORT_ORDER: FilterState['sortOrder'] = {
  default: ['plans', 'class', 'facility', 'app', 'pt', 'activities'],
  app: ['plans', 'app', 'activities'],
  pt: ['plans', 'pt', 'activities'],
  class: ['plans', 'class', 'restriction_group', 'time', 'virtual', 'activities'],
  facility: ['plans', 'facility', 'contractual', 'open_now', 'activities'],
};

export const initialState: FilterState = {
  selectedEntityFilter: null,
  filters: null,
  sortOrder: FALLBACK_EXPLORE_FILTERS_SORT_ORDER,
  plans: [],
  activities: null,
};

type WithDefaultPlan<Data> = PayloadAction<Data & { defaultPlanId?: string | null }>;

/**
 * Turns the service's list into a map by key, in the same order. If a key repeats, the last
 * definition wins. An empty list gives null, which the reducers treat as not loaded.
 */
function formatToExploreFilters(definitions: FilterDefinition[], defaultPlanId?: string | null) {
  if (definitions.length === 0) return null;
  const filters: FilterMap = {};
  for (const definition of definitions) {
    const filter = {
      ...definition,
      selected: definition.key === 'plans',
      active: definition.type === 'date_filters',
    };
    // The service's pair of comparisons becomes a `DateRange` here. The reducers for days test for
    // that form and leave any other value alone.
    if (filter.active) filter.defaultValue = formatDateFilterValue(filter.defaultValue);
    // The plan's default comes from the caller and replaces the service's, even when it is
    // missing. `setPlansOptions` can supply one afterwards.
    if (filter.selected) filter.defaultValue = defaultPlanId;
    // A default that is empty, false or missing leaves the value that the service sent.
    if (filter.defaultValue) filter.value = filter.defaultValue;
    filters[filter.key] = filter;
  }
  return filters;
}

/**
 * An order from the service replaces the fallback as a whole; the two are not merged.
 */
function formatToExploreSortOrder(order?: { key: string; value: string[] }[] | null) {
  if (!order?.length) return FALLBACK_EXPLORE_FILTERS_SORT_ORDER;
  return Object.fromEntries(order.map(({ key, value }) => [key, value]));
}

function formatActivities({ exploreAllActivities, explorePopularActivityGroups }: ActivitiesData) {
  const popular = explorePopularActivityGroups ?? [];
  return {
    exploreAllActivities: exploreAllActivities ?? [],
    ...Object.fromEntries(popular.map(({ entity, activities }) => [entity, activities])),
  };
}

/**
 * Expects `selected` to be updated already. With nothing chosen, picking the entity "class"
 * chooses it, and picking "facility" next leaves "class" chosen. Unpicking "class" gives null,
 * while unpicking any other filter changes nothing.
 */
function getSelectedEntityFilterValue(toggled: FilterRecord, chosen: string | null) {
  if (!toggled.selected) return chosen === toggled.key ? null : chosen;
  return toggled.type === FILTER_TYPES.ENTITY ? (chosen ?? toggled.key) : chosen;
}

/**
 * Finds the filters whose value differs from the earlier map. Values are compared as JSON, since
 * equal arrays or ranges need not be the same object. Without an earlier map nothing counts as
 * picked. The plan is left out, so the new default applies to it.
 */
function pickedSince(before: FilterMap | null | undefined, now: FilterMap | null) {
  if (!before || !now) return [];
  const textOf = (filter: FilterRecord | undefined) => JSON.stringify(filter?.value);
  return Object.values(now).filter(
    (filter) => filter.key !== 'plans' && textOf(filter) !== textOf(before[filter.key]),
  );
}

/** A filter's value while nothing is picked. Hours that are lifted leave the day as it is. */
const unpicked = ({ value, defaultValue }: FilterRecord) =>
  isDateRange(value) && isDateRange(defaultValue)
    ? getResetDate(value, defaultValue)
    : (defaultValue ?? null);

/** `clear` puts one filter back to where the screen's clear button leaves it. */
function createFilterSlice<Name extends string>(name: Name, clear: (filter: FilterRecord) => void) {
  return createSlice({
    name,
    initialState,
    reducers: {
      /** `before` are those of when the new ones were asked for: what was picked since stays. */
      setFilters(
        state,
        { payload }: WithDefaultPlan<{ filtersData: FiltersData; before?: FilterMap | null }>,
      ) {
        const { exploreFilterGroupsV2, exploreClassScheduleFilters } = payload.filtersData;
        const group = exploreFilterGroupsV2 ?? exploreClassScheduleFilters;
        if (!group) return;
        // Must run before the map is replaced, as it reads the old one.
        const picked = pickedSince(payload.before, state.filters);
        state.filters = formatToExploreFilters(group.filters ?? [], payload.defaultPlanId);
        for (const { key, value, selected, active } of picked) {
          const filter = state.filters?.[key];
          // Only the member's part is carried over; label, options and default come from the new
          // answer. A pick whose filter is no longer offered is dropped.
          if (filter) Object.assign(filter, { value, selected, active });
        }
        state.sortOrder = formatToExploreSortOrder(group.order);
        state.selectedEntityFilter = null;
      },

      setPlansOptions(state, { payload }: WithDefaultPlan<{ plansData: PlansData }>) {
        const { eligibilityOffer, plans } = payload.plansData;
        // Plans of the offer go first, and the full list is used only if the offer has none.
        state.plans = eligibilityOffer?.plans?.length ? eligibilityOffer.plans : (plans ?? []);
        const [first] = state.plans;
        const filter = state.filters?.plans;
        // Without loaded filters only the options are stored. A later `setFilters` takes its plan
        // from its own `defaultPlanId`, not from these options.
        if (!first || !filter) return;
        filter.defaultValue = payload.defaultPlanId ?? first.id;
        filter.value = filter.defaultValue;
        filter.selected = true;
      },

      setActivitiesOptions(state, { payload }: PayloadAction<ActivitiesData>) {
        state.activities = formatActivities(payload);
      },

      toggleFilter(state, { payload }: PayloadAction<{ key: string; value?: unknown }>) {
        const filter = state.filters?.[payload.key];
        if (!filter) return;
        // Null or undefined lifts the pick. False is kept as the value but leaves the filter
        // unselected.
        filter.value = payload.value ?? unpicked(filter);
        filter.selected = Boolean(payload.value);
        state.selectedEntityFilter = getSelectedEntityFilterValue(
          filter,
          state.selectedEntityFilter,
        );
      },

      clearFilters(state) {
        if (!state.filters) return;
        state.selectedEntityFilter = null;
        for (const filter of Object.values(state.filters)) clear(filter);
      },

      setTimeFilterDate(state, action: PayloadAction<string>) {
        const filter = state.filters?.time;
        if (!filter || !isDateRange(filter.value)) return;
        if (!isDay(action.payload)) {
          // `current` takes a plain copy, because the draft `state` cannot be used once the
          // reducer has ended.
          errorReports.captureException(
            new Error('Invalid date provided to `setTimeFilterDate` on ExploreFilters'),
            { extra: { action, state: current(state) } },
          );
          return;
        }
        filter.value = moveToDay(filter.value, action.payload);
        // The chosen day has to reach the search even if no hours are selected, and `active` sees
        // to that.
        filter.active = true;
      },

      /** For another day. */
      leavePassedDays(state) {
        const filter = state.filters?.time;
        if (!filter || !isDateRange(filter.value)) return;
        filter.value = withoutPassedDays(filter.value);
        // The default moves along, or a later clear in explore would bring back the passed day.
        if (isDateRange(filter.defaultValue)) {
          filter.defaultValue = withoutPassedDays(filter.defaultValue);
        }
      },
    },
  });
}

/** Clearing keeps the plan. */
export const exploreFiltersSlice = createFilterSlice('exploreFilters', (filter) => {
  if (filter.key === 'plans') return;
  filter.selected = false;
  // The whole default returns, day included. `active` is untouched, so a time filter still goes
  // out with the search.
  filter.value = filter.defaultValue ?? null;
});

/** Clearing keeps the day. */
export const classScheduleFiltersSlice = createFilterSlice('classScheduleFilters', (filter) => {
  filter.selected = filter.key === 'plans';
  // A range from 18:00 to 20:00 on Friday, with defaults from 5:00 to 23:59, becomes Friday from
  // 5:00 to 23:59. Other filters, the plan included, go back to their default or to null.
  filter.value = unpicked(filter);
});
