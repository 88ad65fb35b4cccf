import { memo } from './memo';

/** A date such as "2027-03-28". Times are milliseconds since 1970. */
export type Day = string;

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const formats = memo<Intl.DateTimeFormat>(64);
const offsets = memo<number>(4096);

function formatOf(timeZone: string): Intl.DateTimeFormat {
  return formats(
    timeZone,
    () => new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' }),
  );
}

export function isTimeZone(name: string): boolean {
  try {
    formatOf(name);
    return true;
  } catch {
    return false;
  }
}

/** The time zone's offset from UTC in minutes. */
function offsetAt(instant: number, timeZone: string): number {
  // Offsets change only at quarters of an hour, so one value is kept for each.
  return offsets(`${timeZone} ${Math.floor(instant / (15 * MINUTE))}`, () => {
    const [, sign, hours = 0, minutes = 0] =
      /GMT([+-])(\d+):(\d+)/.exec(formatOf(timeZone).format(instant)) ?? [];
    const size = Number(hours) * 60 + Number(minutes);
    return sign === '-' ? -size : size;
  });
}

export interface WallTime {
  day: Day;
  /** In minutes since midnight. */
  minutes: number;
}

export function wallTimeAt(instant: number, offset: number): WallTime {
  const wall = new Date(instant + offset * MINUTE);
  return {
    day: wall.toISOString().slice(0, 10),
    minutes: wall.getUTCHours() * 60 + wall.getUTCMinutes(),
  };
}

export function wallTimeOf(instant: number, timeZone: string): WallTime {
  return wallTimeAt(instant, offsetAt(instant, timeZone));
}

export function dayOf(instant: number, timeZone: string): Day {
  return wallTimeOf(instant, timeZone).day;
}

export function minutesOf(instant: number, timeZone: string): number {
  return wallTimeOf(instant, timeZone).minutes;
}

export function addDays(day: Day, days: number): Day {
  return wallTimeAt(Date.parse(day) + days * DAY, 0).day;
}

/** The day of the week; 0 is Sunday. */
export function weekdayOf(day: Day): number {
  return new Date(day).getUTCDay();
}

/**
 * The moments with this local time: none if the clocks skip it, two if they are set back over it.
 */
export function instantsOf(day: Day, minutes: number, timeZone: string): number[] {
  const midnight = Date.parse(day);
  const before = offsetAt(midnight - DAY, timeZone);
  const after = offsetAt(midnight + 2 * DAY, timeZone);
  const at = (offset: number) => midnight + (minutes - offset) * MINUTE;
  if (before === after) return [at(before)];
  return [before, after].filter((offset) => offsetAt(at(offset), timeZone) === offset).map(at);
}

/**
 * The first moment with this local time. If the clocks skip it, the moment is moved by the same
 * time.
 */
export function instantOf(day: Day, minutes: number, timeZone: string): number {
  const midnight = Date.parse(day);
  return (
    instantsOf(day, minutes, timeZone)[0] ??
    midnight + (minutes - offsetAt(midnight - DAY, timeZone)) * MINUTE
  );
}

/** The time as text: 390 is "06:30". */
export function clockText(minutes: number): string {
  const two = (n: number) => String(n).padStart(2, '0');
  return `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
}
