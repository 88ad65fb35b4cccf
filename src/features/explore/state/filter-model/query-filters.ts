/*
 * Turns stored filters into the key and value pairs that a search sends. A time range becomes two
 * bounds on the date, the start included and the end excluded; other values pass through as they
 * are.
 */
import { dateBound, isDateRange, isInvalidRangeDate } from './date-range';
import type { FilterMap, FilterRecord, QueryFilter } from './types';

export function formatFilterToVariables({ key, component, value }: FilterRecord): QueryFilter {
  if (component !== 'time_range' || !isDateRange(value)) return { key, value };
  isInvalidRangeDate({ ...value, functionName: 'getDatesISOString' });
  return {
    key,
    value: [dateBound({ op: '>=', value: value.start }), dateBound({ op: '<', value: value.end })],
  };
}

/** In the service's order, hidden filters included. */
export const getQueryFiltersVariable = (filters: FilterMap | null): QueryFilter[] =>
  Object.values(filters ?? {})
    .filter(({ value, selected, active }) => value && (selected || active))
    .map(formatFilterToVariables);
