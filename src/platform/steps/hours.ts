import type { Span } from './types';

const hourMs = 60 * 60 * 1000;

/** Added to the origin of steps that were entered by hand. */
export const typedIn = ':user_input';

/** The start of the hour. In some time zones hours begin at half past those of UTC. */
export function startOfHour(time: number): number {
  const local = time - new Date(time).getTimezoneOffset() * 60_000;
  return time - (local % hourMs);
}

/** The hours of the device's clock that a time span touches. */
export function hoursOf({ start, end }: Span): Span[] {
  const hours: Span[] = [];
  for (let hour = startOfHour(start); hour < end; hour += hourMs) {
    hours.push({ start: hour, end: hour + hourMs });
  }
  return hours;
}

/** The common part of two spans. Without one its end is before its start. */
export const overlap = (one: Span, other: Span): Span => ({
  start: Math.max(one.start, other.start),
  end: Math.min(one.end, other.end),
});
