import { formatISO } from 'date-fns/formatISO';
import { isSameMonth } from 'date-fns/isSameMonth';
import { noteAsked, wasAsked } from '@/components/prompts';
import { StorageKeysDictionary } from '@/shell/constants';
import { getArray, set } from '@/shell/storage';

type Dates = readonly string[];

const KEY = StorageKeysDictionary.WHATS_NEXT_CHECKINS_DATES;

/** The dates of check-ins that were celebrated, from the first of the month on. */
export const getStoredCheckInDates = () => getArray(KEY);

export function storeCheckInDates(dates: readonly (string | Date)[]): void {
  set(
    KEY,
    dates.map((date) => formatISO(date)),
  );
}

/**
 * Notes that there was nothing to show for these check-ins, perhaps for want of a position. Without it
 * the tab would try again at once, and not only in the next session.
 */
export const passOver = (dates: Dates) => noteAsked(String(dates));
export const wasPassedOver = (dates: Dates) => wasAsked(String(dates));

export const isDateInCurrentMonth = (date: string | undefined) =>
  date !== undefined && isSameMonth(date, new Date());

/** The index of the first check-in that was not celebrated, or -1. */
export function findFirstDifferentMonthIndex(
  stored: Dates | undefined,
  answered: Dates | undefined,
): number {
  if (!stored) return 0;
  if (!answered) return -1;
  if (stored.length === 0) return 0;
  return answered.findIndex((date, place) => {
    const known = stored[place];
    return known === undefined || !isSameMonth(known, date);
  });
}
