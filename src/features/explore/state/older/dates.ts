/*
 * Converts between the older time filter, whose value is a list of two comparison records, and
 * plain start and end dates. `createDateFilter` writes the records, `boundsOf` reads them back,
 * and `renewDateFilter` uses both to move a passed range to today. The start stands first and the
 * end second, and readers go by that position, not by the operation. Ranges in the wrong order are
 * reported but still used.
 */
import { errorReports } from '@/platform/error-reports';
import { addToDay, formatMoment, gymToday, hourAtGym, momentAtGym, toDate } from '@/shell/dates';
import { isRecord } from '@/shell/helpers';
import { getCurrentRoute } from '@/shell/navigation-service';
import {
  comparisonsOf,
  DATE_FILTER_START_HOUR,
  dateBound,
  isDay,
  isInvalidRangeDate,
  toDateRange,
  withoutPassedDays,
} from '../filter-model/date-range';
import type { FilterDefinition, HourFormat } from '../filter-model/types';

/** Texts are kept as they are: a link may name a bare day. */
export interface Dates {
  startDate: Date | string;
  endDate: Date | string;
}

export interface DateSpan {
  startDate: Date;
  endDate: Date;
}

/** The given filter on other dates; without one, a whole new time filter. */
export function createDateFilter(
  { data, startDate, endDate }: Dates & { data?: FilterDefinition },
  functionName = 'createDateFilter utils',
): FilterDefinition {
  isInvalidRangeDate({ start: startDate, end: endDate, functionName });
  const existing: unknown[] = Array.isArray(data?.value) ? data.value : [];
  // An existing record keeps its other fields and its own operation, and only the value changes.
  // The `operation` given here is used just for a new record.
  const bound = (index: number, operation: string, date: Date | string) => {
    const value = typeof date === 'string' ? date : date.toISOString();
    const old = existing[index];
    return isRecord(old) && isRecord(old.comparison)
      ? { ...old, comparison: { ...old.comparison, value } }
      : dateBound({ operation, value });
  };
  return {
    key: 'time',
    ...data,
    useResultsWidget: Boolean(data?.useResultsWidget),
    value: [bound(0, '>=', startDate), bound(1, '<', endDate)],
  };
}

/**
 * A bare day means midnight at the gym; parsed as a plain date text it would mean midnight UTC,
 * which can be another day there.
 */
const boundsOf = (filter?: { value?: unknown }) =>
  comparisonsOf(filter?.value).map(({ value }) =>
    typeof value === 'string' && isDay(value) ? momentAtGym(value) : toDate(String(value)),
  );

/** The same filter, unless its days have passed: then its hours of today. */
export function renewDateFilter(filter: FilterDefinition): FilterDefinition {
  const [start, end] = boundsOf(filter);
  if (!start || !end) return filter;
  const range = toDateRange(start, end);
  const renewed = withoutPassedDays(range);
  // `withoutPassedDays` hands back the very same object when nothing has passed, so this
  // comparison detects a move, and an unchanged filter keeps its reference.
  if (renewed === range) return filter;
  return createDateFilter({ data: filter, startDate: renewed.start, endDate: renewed.end });
}

/**
 * Gives dates in every case: without two bounds it reports the filter with the route's parameters
 * and falls back on today, from 5:00 to the last millisecond.
 */
export function getDatesFromDateFilter(filter?: { value?: unknown }): DateSpan {
  const [start, end] = boundsOf(filter);
  if (start && end) {
    isInvalidRangeDate({ start, end, functionName: 'getDatesFromDateFilter utils' });
    return { startDate: start, endDate: end };
  }

  const details = JSON.stringify({ filter, params: getCurrentRoute()?.params });
  errorReports.captureException(
    new Error(`[Explore] - getDatesFromDateFilter - no filter value ${details}`),
  );
  const today = gymToday();
  const startDate = momentAtGym(today, DATE_FILTER_START_HOUR);
  // One millisecond before the gym's next midnight. Going by the calendar day also holds on days
  // that last 23 or 25 hours.
  const endDate = new Date(momentAtGym(addToDay(today, 1)).getTime() - 1);
  isInvalidRangeDate({
    start: startDate,
    end: endDate,
    functionName: 'getDatesFromDateFilter utils fallbackEndDate',
  });
  return { startDate, endDate };
}

/**
 * Shows hours in the gym's time, such as "5:00 am - 11:59 pm". A missing or empty pattern gives
 * way to `h:mm a`.
 */
export const formatTimeRangeValue = (start: Date, end: Date, hourFormat?: HourFormat | null) =>
  [start, end]
    .map((date) => formatMoment(hourAtGym(date), hourFormat?.moment || 'h:mm a'))
    .join(' - ');
