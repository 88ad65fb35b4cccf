/*
 * Offers the actions by which screens change the older filters. Each builds the complete next
 * record from the filters of the current render and hands it to `write`, which stores it and
 * derives the query's variables from it. Choosing an entity also brings in the defaults of its
 * group, with the route's date unless that was cleared. Since actions start from the rendered
 * filters, changes that belong together must go into one call.
 */
import { ANIMATION_DURATION, EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { ALL_PLANS_ID, FILTER_ENTITY_KEY, OriginType } from '../constants';
import type { FilterDefinition } from '../filter-model/types';
import { useRouteDate } from '../route-params';
import { type ExploreVariables, setVariables } from '../variables';
import { createDateFilter, type Dates, renewDateFilter } from './dates';
import { addDefaultFilters, getDefaultFilters } from './default-filters';
import {
  getEntityFilters,
  getValuesKey,
  indexFiltersByKey,
  isEntityType,
  useFilterGroupsOld,
} from './groups';
import { type OldFilters, setFiltersOld, setShouldShowOnlySelectedFiltersOld } from './slice';
import { getPlanId, transformExploreParams } from './transform';

export const filtersSelector = (state: RootState) => state.exploreFilters_Old.filters;
export const shouldShowOnlySelectedFiltersSelector = (state: RootState) =>
  state.exploreFilters_Old.shouldShowOnlySelectedFilters;

export const useExploreFiltersStateOld = () => useAppSelector(filtersSelector);
export const useExploreShowOnlySelectedFiltersOld = () =>
  useAppSelector(shouldShowOnlySelectedFiltersSelector);

/**
 * A link's dates that the member has cleared. Pills come and go while the route keeps its
 * parameters, so no single one of them could remember this.
 */
const forgottenDates = new WeakSet<Dates>();

const keeping = (filters: OldFilters, keep: (key: string) => boolean): OldFilters =>
  Object.fromEntries(Object.entries(filters).filter(([key]) => keep(key)));

interface Application {
  newFilters: OldFilters;
  originType?: OriginType;
  query?: string;
}

/** Every action stores the filters and, with them, the variables of the main query. */
export function useExploreFiltersOld() {
  const dispatch = useAppDispatch();
  const state = useExploreFiltersStateOld();
  const groups = useFilterGroupsOld();
  const routeDate = useRouteDate();

  // Pills and query are fed from the same record, so they can't disagree. `more` is spread last
  // and may override the derived fields.
  function write(next: OldFilters, more: Partial<ExploreVariables> = {}) {
    const { filters, entityType } = transformExploreParams({ filters: next });
    dispatch([setFiltersOld(next), setVariables({ filters, entityType, ...more })]);
  }

  // Only switches the flag on and later off. The caller goes on to write its filters at once,
  // without waiting for the timer.
  function animate() {
    dispatch(setShouldShowOnlySelectedFiltersOld(true));
    setTimeout(() => dispatch(setShouldShowOnlySelectedFiltersOld(false)), ANIMATION_DURATION);
  }

  function forgetDate() {
    if (routeDate) forgottenDates.add(routeDate);
  }

  function withDefaultsOf(entityKey: string, filters: OldFilters) {
    // The set compares by identity: a cleared date stays cleared while the route holds the same
    // object, and a new link with equal dates counts again.
    const dates = routeDate && !forgottenDates.has(routeDate) ? routeDate : undefined;
    return addDefaultFilters(filters, getEntityFilters(groups, entityKey), dates);
  }

  function applyFilter({ newFilters, originType, query = '' }: Application) {
    // An omitted origin is left out of the variables, whereas the search text is always sent, so a
    // call without `query` empties it.
    write(newFilters, { ...(originType && { origin: originType }), searchQuery: query });
  }

  function toggleFilter({ filter, isRemoving }: { filter: FilterDefinition; isRemoving: boolean }) {
    const valuesKey = getValuesKey(filter);
    // Entity filters share a values key, so adding 'app' while 'class' is chosen overwrites it.
    const next = isRemoving
      ? keeping(state, (key) => key !== valuesKey)
      : { ...state, [valuesKey]: filter };
    // Otherwise the link's date would come back as a default with the next entity chosen.
    if (isRemoving && filter.key === 'class') forgetDate();
    if (!isEntityType(filter)) return write(next);

    // Once the entity is removed, the default group decides what is on offer.
    const offered = indexFiltersByKey(
      getEntityFilters(groups, isRemoving ? undefined : filter.key),
    );
    // Filters that the group doesn't offer must go, or the query would still carry them. With
    // plans and virtual chosen and only plans on offer, virtual is dropped.
    const kept = keeping(next, (key) => key in offered);
    if (isRemoving) return write(kept);
    PerformanceTraces.startTraceWithAttributes(EXPLORE_TRACE_KEYS.ENTITY_FILTER_CLICKED, [
      { key: 'entity_type', value: filter.key },
    ]);
    write(withDefaultsOf(filter.key, kept));
  }

  function mergeFilter(partial: OldFilters, animated = true, origin?: OriginType) {
    if (animated) animate();
    const isAllPlans = getPlanId(partial.plans) === ALL_PLANS_ID;
    // The pseudo plan for all plans means no plan filter. The key is dropped after merging, so
    // that a plan chosen earlier goes too.
    const merged = keeping({ ...state, ...partial }, (key) => !isAllPlans || key !== 'plans');
    const entity = partial[FILTER_ENTITY_KEY];
    write(entity ? withDefaultsOf(entity.key, merged) : merged, origin && { origin });
  }

  /** `reorder` moves the filter behind the others. */
  function updateAction(filter: FilterDefinition, reorder = false, animated = true) {
    if (animated) animate();
    const valuesKey = getValuesKey(filter);
    // Object keys keep their insertion order. With plans, time and virtual stored, reordering
    // plans removes it first and yields time, virtual, plans; without `reorder` the new value
    // takes the old place.
    write({ ...keeping(state, (key) => !reorder || key !== valuesKey), [valuesKey]: filter });
  }

  function updateDateFilter(
    data: FilterDefinition | undefined,
    { reorder, animated, ...dates }: Dates & { reorder?: boolean; animated?: boolean },
  ) {
    updateAction(createDateFilter({ data, ...dates }), reorder, animated);
  }

  /** For another day. */
  function leavePassedDays() {
    const time = state.time && renewDateFilter(state.time);
    // Compared by identity: when `renewDateFilter` hands back the filter it was given, nothing is
    // dispatched.
    if (time !== state.time) write({ ...state, ...(time && { time }) });
  }

  /** Keeps the plan and the search text. */
  function reset() {
    // Without this, choosing an entity after the reset would bring the link's date back.
    forgetDate();
    const planId = getPlanId(state.plans);
    write(getDefaultFilters({ planId, state, enablePlanDefaultFilter: true }), {
      origin: OriginType.LIST,
    });
  }

  return {
    applyFilter,
    toggleFilter,
    mergeFilter,
    updateAction,
    updateDateFilter,
    leavePassedDays,
    reset,
  };
}
