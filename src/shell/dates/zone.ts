import { StorageKeysDictionary } from '@/shell/constants';
import { get, set } from '@/shell/storage';
import { serviceNow } from './clock';

const { GYM_TIME_ZONE } = StorageKeysDictionary;
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

interface ClockTime {
  hours: number;
  minutes: number;
}

/** Every answer of the service names the time zone of its gyms. */
export function learnGymZone(name: string | null): void {
  if (name && name !== get(GYM_TIME_ZONE)) set(GYM_TIME_ZONE, name);
}

const FIELDS = {
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
} as const;

/** Undefined for a zone that this phone doesn't know. */
function createClock(timeZone: string) {
  try {
    return new Intl.DateTimeFormat('en-US', { ...FIELDS, timeZone });
  } catch {
    return undefined;
  }
}

let clock: { zone: string; format?: Intl.DateTimeFormat } | undefined;

/**
 * How far the gym's clock is ahead of UTC, or the phone's while no zone is known. It is read from a
 * written date, because not every phone can name an offset or take a date apart.
 */
function offsetAt(instant: number): number {
  const zone = get(GYM_TIME_ZONE);
  if (zone && clock?.zone !== zone) clock = { zone, format: createClock(zone) };
  const written = zone && clock?.format?.format(instant).match(/\d+/g);
  if (!written) return -new Date(instant).getTimezoneOffset() * MINUTE_MS;
  const [month = 1, day = 1, year = 0, hour = 0, minute = 0] = written.map(Number);
  return Date.UTC(year, month - 1, day, hour, minute) - Math.floor(instant / MINUTE_MS) * MINUTE_MS;
}

/** What the calendar and the clock at the gym show. The day is written "2026-03-09". */
export function gymTimeOf(moment: Date | string | number): ClockTime & { day: string } {
  const instant = new Date(moment).getTime();
  const shown = new Date(instant + offsetAt(instant));
  return {
    day: shown.toISOString().slice(0, 10),
    hours: shown.getUTCHours(),
    minutes: shown.getUTCMinutes(),
  };
}

/**
 * The moment at which they show this. A time that the clocks skip, which is midnight in some towns,
 * counts from before the change, so that it stays on its day.
 */
export function momentAtGym(day: string, { hours, minutes }: ClockTime = { hours: 0, minutes: 0 }) {
  const shown = Date.parse(day) + (hours * 60 + minutes) * MINUTE_MS;
  const later = shown - offsetAt(shown + DAY_MS);
  const isAfterChange = shown - offsetAt(later) === later;
  return new Date(isAfterChange ? later : shown - offsetAt(shown - DAY_MS));
}

/** Today at the gym, wherever the phone is. */
export const gymToday = (): string => gymTimeOf(serviceNow()).day;

export const addToDay = (day: string, count: number): string =>
  new Date(Date.parse(day) + count * DAY_MS).toISOString().slice(0, 10);

/**
 * A date that is written with this hour of the gym. Its day is one on which no clock changes, because
 * the phone may lack the hour on the true one.
 */
export function hourAtGym(moment: Date): Date {
  const { hours, minutes } = gymTimeOf(moment);
  return new Date(2024, 0, 1, hours, minutes);
}
