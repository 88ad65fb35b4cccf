/*
 * Converts stored filter definitions into the variables of the explore query. Filters without a
 * value are dropped, and each of the others gets its query value by a rule chosen from its key and
 * the shape of its value.
 */
import { fieldsOf, isRecord, textOf } from '@/shell/helpers';
import { FILTER_ENTITY_KEY, OriginType, toEntityType } from '../constants';
import type { FilterDefinition, QueryFilter } from '../filter-model/types';
import { picksOf } from './activity-picks';
import type { OldFilters } from './slice';

/** The service describes a bound with `operation`, and takes it with `op`. */
function toQueryBound(bound: unknown) {
  // A bound of another shape passes unchanged. `{ operation: '>=', value: '2031-02-03' }` becomes
  // `{ op: '>=', value: '2031-02-03' }`, with the bound's other fields kept.
  if (!isRecord(bound) || !isRecord(bound.comparison)) return bound;
  const { operation, value } = bound.comparison;
  return { ...bound, comparison: { op: operation, value } };
}

export const getPlanId = (filter?: FilterDefinition) => textOf(fieldsOf(filter?.value).id);

function queryValueOf(filter: FilterDefinition) {
  const { key, value } = filter;
  if (key === 'plans') return getPlanId(filter);
  if (key === 'time' && Array.isArray(value)) return value.map(toQueryBound);
  if (key === 'virtual') return isRecord(value) && Array.isArray(value.values) ? value.values : [];
  // Search texts of all picks end up in one flat list. Plain values, such as true or 'slot', are
  // sent as they are.
  return isRecord(value) ? picksOf(value).flatMap(({ data }) => data.searchTexts) : value;
}

export const toQueryFilter = (filter: FilterDefinition): QueryFilter => ({
  key: filter.key,
  value: queryValueOf(filter),
});

interface ExploreParams {
  filters?: OldFilters;
  deviceLocation?: number[];
  deviceLocationType?: string;
  searchQuery?: string;
  radius?: number;
  searchLocation?: number[];
  isMap?: boolean;
  fallbackType?: string[];
}

/** The older filters, and what else is given, as explore variables. */
export function transformExploreParams({
  filters = {},
  deviceLocation,
  deviceLocationType,
  searchQuery = '',
  isMap,
  fallbackType,
  ...others
}: ExploreParams) {
  // `others` comes first, so the fields built below it win. The entity type is read from the value
  // of the entity slot, not from its key.
  return {
    ...others,
    filters: Object.values(filters)
      .filter(({ value }) => value)
      .map(toQueryFilter),
    entityType: toEntityType(filters[FILTER_ENTITY_KEY]?.value),
    deviceLocation: { type: deviceLocationType, coordinates: deviceLocation },
    limit: 100,
    searchQuery,
    origin: isMap ? OriginType.MAP : OriginType.LIST,
    useFallbacks: fallbackType,
  };
}
