/*
 * Converts between date spans and the whole hours that a time sheet works with, and writes spans
 * as text. Reading and building both use the gym's time, and both treat the end of the day
 * specially, so that 24 survives the way there and back.
 */
import { formatDate, formatMoment, gymTimeOf, hourAtGym, momentAtGym } from '@/shell/dates';
import { getBestAvailableLanguage } from '@/shell/legacy-texts';
import { DATE_FILTER_END_HOUR } from '../../state/filter-model/date-range';
import type { HourFormat } from '../../state/filter-model/types';
import type { DateSpan } from '../../state/older/dates';

/** Whole hours. 24 stands for 23:59, so that a span never reaches into the next day. */
export type Hours = readonly [start: number, end: number];

export const END_OF_DAY = 24;

/**
 * date-fns puts literal text in quotes, moment in square brackets, so each pattern exists twice.
 * 9:00 becomes 9h00 in both.
 */
const WITH_H = { dateFns: "H'h'mm", moment: 'H[h]mm' };
const PLAIN = { dateFns: 'H:mm', moment: 'H:mm' };
const DEFAULT_PATTERN = { dateFns: 'h:mm aaa', moment: 'h:mm a' };

const FORMAT_HOUR_PATTERN: Record<string, typeof DEFAULT_PATTERN> = {
  pt: WITH_H,
  'pt-br': WITH_H,
  fr: WITH_H,
  de: { dateFns: "H:mm 'Uhr'", moment: 'H:mm [Uhr]' },
  nl: { dateFns: "H:mm 'uur'", moment: 'H:mm [uur]' },
  es: PLAIN,
  it: PLAIN,
};

/**
 * Minutes are dropped except at the end of the day: 18:30 gives 18, but 23:59 gives 24.
 */
function hourOf(date: Date) {
  const { hours, minutes } = gymTimeOf(date);
  const isEnd = hours === DATE_FILTER_END_HOUR.hours && minutes === DATE_FILTER_END_HOUR.minutes;
  return isEnd ? END_OF_DAY : hours;
}

/**
 * Keeps the date's day at the gym and replaces its time. Hour 24 becomes 23:59 of that same day.
 */
const atHour = (date: Date, hour: number) =>
  momentAtGym(
    gymTimeOf(date).day,
    hour === END_OF_DAY ? DATE_FILTER_END_HOUR : { hours: hour, minutes: 0 },
  );

export const hoursOf = ({ startDate, endDate }: DateSpan): Hours => [
  hourOf(startDate),
  hourOf(endDate),
];

export const isRangeEqualToDefaultValue = (hours: Hours, defaultSpan: DateSpan) =>
  hoursOf(defaultSpan).every((hour, index) => hour === hours[index]);

/** The days of `span` with these hours. */
export const getDatesFromRange = ([start, end]: Hours, span: DateSpan): DateSpan => ({
  startDate: atHour(span.startDate, start),
  endDate: atHour(span.endDate, end),
});

/** The hours as text, by the service's pattern or else by that of the language. */
export function getDisplayValue(
  { startDate, endDate }: DateSpan,
  syntax: keyof HourFormat,
  hourFormat?: HourFormat | null,
) {
  // The keys are lower case, hence the conversion: `pt-BR` finds `pt-br`. Unlisted languages get
  // the 12-hour pattern.
  const own = FORMAT_HOUR_PATTERN[getBestAvailableLanguage().toLowerCase()] ?? DEFAULT_PATTERN;
  // An empty pattern from the service also falls back to the language's.
  const pattern = hourFormat?.[syntax] || own[syntax];
  const format = syntax === 'moment' ? formatMoment : formatDate;
  return `${format(hourAtGym(startDate), pattern)} - ${format(hourAtGym(endDate), pattern)}`;
}
