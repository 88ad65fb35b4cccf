import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { getDateLocale } from './locale';
import { fromMomentPattern } from './moment-pattern';

type DateLike = Date | number | string | null | undefined;

/** A day without a time is that day in the device's zone. Nothing for what is no date. */
export function toDate(value: DateLike): Date | undefined {
  const date = typeof value === 'string' ? parseISO(value) : new Date(value ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

function tryFormat(date: Date, pattern: string): string | undefined {
  try {
    return format(date, pattern, { locale: getDateLocale() });
  } catch {
    return undefined;
  }
}

/**
 * In date-fns "Y" and "D" mean week years and days of the year, which no server means: a pattern
 * with them is read as Moment's.
 */
const MOMENT_ONLY = /[YD]/;

/**
 * Formats a date by a date-fns pattern, in the member's language and the device's zone. A pattern
 * of a server that date-fns refuses is read as Moment's; "" for an invalid date.
 */
export function formatDate(value: DateLike, pattern: string): string {
  const date = toDate(value);
  if (!date) return '';
  const isMoment = MOMENT_ONLY.test(pattern.replace(/'[^']*'/g, ''));
  return (isMoment ? undefined : tryFormat(date, pattern)) ?? formatMoment(date, pattern);
}

/**
 * Formats a date by a Moment pattern, with literal text in square brackets: "H[h]mm", "YYYY-MM-DD".
 */
export function formatMoment(value: DateLike, pattern: string): string {
  const date = toDate(value);
  if (!date) return '';
  return tryFormat(date, fromMomentPattern(pattern)) ?? tryFormat(date, 'Pp') ?? '';
}

/** The day as servers expect it: "2026-03-09". */
export const formatDay = (value: DateLike) => formatDate(value, 'yyyy-MM-dd');
