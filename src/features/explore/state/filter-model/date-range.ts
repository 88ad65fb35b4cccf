import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { startOfDay } from 'date-fns/startOfDay';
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

/** A range that has passed begins today, at its hours: nobody can book a class of yesterday. */
export function withoutPassedDays(range: DateRange): DateRange {
  const [today, start, end] = [startOfDay(new Date()), new Date(range.start), new Date(range.end)];
  if (end > today) return range;
  const passed = differenceInCalendarDays(today, start);
  return toDateRange(addDays(start, passed), addDays(end, passed));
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
  const todayAt = ({ hours, minutes }: typeof DATE_FILTER_START_HOUR) =>
    new Date(new Date().setHours(hours, minutes, 0, 0));
  return toDateRange(todayAt(DATE_FILTER_START_HOUR), todayAt(DATE_FILTER_END_HOUR));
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
  const reset = (bound: keyof DateRange) => {
    const clock = new Date(defaults[bound]);
    const date = new Date(current[bound]);
    date.setHours(clock.getHours(), clock.getMinutes(), clock.getSeconds());
    return date;
  };
  return toDateRange(reset('start'), reset('end'));
}

export const isDay = (text: string) => /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/.test(text);

export function moveToDay(range: DateRange, day: string): DateRange {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  // In one step: on the 31st, a shorter month set by itself would run over into the next.
  const move = (instant: string) => new Date(new Date(instant).setFullYear(year, month - 1, date));
  return toDateRange(move(range.start), move(range.end));
}
