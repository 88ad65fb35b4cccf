/*
 * Turns the filter groups from a shared query into a lookup by entity key, and fixes the key under
 * which a chosen filter is stored. The hook fetches the groups and memoizes the map; the plain
 * functions read that map or the record of chosen filters.
 */
import { useMemo } from 'react';
import { useSharedQuery } from '@/session/graphql';
import { DEFAULT_FILTER_ENTITY_KEY, FILTER_ENTITY_KEY, FILTER_TYPES } from '../constants';
import { ExploreFiltersDocument } from '../data/documents.generated';
import type { FilterDefinition } from '../filter-model/types';
import { useExploreFiltersConfigOld } from './filters-config';
import type { OldFilters } from './slice';

/** The filters on offer, by entity key. */
export type FilterGroups = ReadonlyMap<string, FilterDefinition[]>;

export function formatFilterGroups(
  groups?: { entity: string; filters?: FilterDefinition[] | null }[] | null,
): FilterGroups {
  const byEntity = new Map<string, FilterDefinition[]>();
  for (const { entity, filters } of groups ?? []) {
    // Groups that repeat an entity are joined in order, so lists [a] and [b] under one entity give
    // [a, b]. A group whose filters are null still gets an entry, with an empty list.
    byEntity.set(entity, [...(byEntity.get(entity) ?? []), ...(filters ?? [])]);
  }
  return byEntity;
}

export function useFilterGroupsOld() {
  const { data } = useSharedQuery(ExploreFiltersDocument, {
    variables: useExploreFiltersConfigOld(),
  });
  return useMemo(() => formatFilterGroups(data?.exploreFilterGroups), [data]);
}

/**
 * `||` also sends an empty key to the default group.
 */
export const getEntityFilters = (groups: FilterGroups, entityKey?: string) =>
  groups.get(entityKey || DEFAULT_FILTER_ENTITY_KEY) ?? [];

export const isEntityType = ({ type }: FilterDefinition) => type === FILTER_TYPES.ENTITY;

/** Entity filters share one key, so that only one is ever chosen. */
export const getValuesKey = (filter: FilterDefinition) =>
  isEntityType(filter) ? FILTER_ENTITY_KEY : filter.key;

/**
 * Of several filters with one values key the last wins.
 */
export const indexFiltersByKey = (filters: readonly FilterDefinition[]): OldFilters =>
  Object.fromEntries(filters.map((filter) => [getValuesKey(filter), filter]));

export const getEntityKey = (filters: OldFilters) => filters[FILTER_ENTITY_KEY]?.key;

export const getEntityFilter = (entityKey: string): FilterDefinition => ({
  key: entityKey,
  value: entityKey === 'class' ? 'slot' : entityKey,
  useResultsWidget: true,
});
