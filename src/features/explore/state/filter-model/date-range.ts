import { addToDay, gymTimeOf, gymToday, momentAtGym } from '@/shell/dates';
import { isRecord } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import type { DateRange } from './types';

export const DATE_FILTER_START_HOUR = { hours: 5, minutes: 0 };
export const DATE_FILTER_END_HOUR = { hours: 23, minutes: 59 };

type Instant = Date | string;

export const isDateRange = (value: unknown): value is DateRange =>
  isRecord(value) && typeof value.start === 'string' && typeof value.end === 'string';

export const toDateRange = (start: Date, end: Date): DateRange => ({
  start: start.toISOString(),
  end: end.toISOString(),
});

/** The range on this day of the gym, at its hours. One of bare days lasts until the midnight after. */
export function moveToDay(range: DateRange, day: string): DateRange {
  const start = momentAtGym(day, gymTimeOf(range.start));
  const end = momentAtGym(day, gymTimeOf(range.end));
  return toDateRange(
    start,
    end > start ? end : momentAtGym(addToDay(day, 1), gymTimeOf(range.end)),
  );
}

/** A range that has passed moves to today: nobody can book a class of yesterday. */
export function withoutPassedDays(range: DateRange): DateRange {
  const today = gymToday();
  return new Date(range.end) > momentAtGym(today) ? range : moveToDay(range, today);
}

interface RangeCheck {
  start?: Instant;
  end?: Instant;
  functionName: string;
}

/** Only reports: the range is used as it is. */
export function isInvalidRangeDate({ start, end, functionName }: RangeCheck) {
  if (!start || !end) return;
  const range = [new Date(start), new Date(end)] as const;
  if (range[0] > range[1]) {
    trackEvent('INVALID_DATE_RANGE', { ...toDateRange(...range), functionName });
  }
}

/** The `comparison` records of a date filter's value. */
export function comparisonsOf(value: unknown) {
  const bounds: unknown[] = Array.isArray(value) ? value : [];
  return bounds.map((bound) =>
    isRecord(bound) && isRecord(bound.comparison) ? bound.comparison : {},
  );
}

export const dateBound = <Comparison>(comparison: Comparison) => ({
  field: 'date',
  entityType: 'slot',
  comparison,
});

export function getFallbackDateFilterValue(): DateRange {
  const today = gymToday();
  return toDateRange(
    momentAtGym(today, DATE_FILTER_START_HOUR),
    momentAtGym(today, DATE_FILTER_END_HOUR),
  );
}

export function formatDateFilterValue(serverDefault: unknown): DateRange {
  const [start, end] = ['>=', '<'].map((wanted) => {
    const found = comparisonsOf(serverDefault).find(({ operation }) => operation === wanted);
    const time = typeof found?.value === 'string' ? Date.parse(found.value) : Number.NaN;
    return Number.isNaN(time) ? undefined : new Date(time);
  });
  if (!start || !end) return getFallbackDateFilterValue();
  isInvalidRangeDate({ start, end, functionName: 'formatDateFilterValue' });
  return withoutPassedDays(toDateRange(start, end));
}

/** The days of `current` at the clock times of `defaults`. */
export function getResetDate(current: DateRange, defaults: DateRange): DateRange {
  const reset = (bound: keyof DateRange) =>
    momentAtGym(gymTimeOf(current[bound]).day, gymTimeOf(defaults[bound]));
  return toDateRange(reset('start'), reset('end'));
}

export const isDay = (text: string) => /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/.test(text);
