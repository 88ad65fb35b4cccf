import type { Span } from './types';

const hourMs = 60 * 60 * 1000;

/** The mark of steps that were typed in, at the end of their origin. */
export const typedIn = ':user_input';

/** In some zones the hours begin at half past those of UTC. */
export function startOfHour(time: number): number {
  const local = time - new Date(time).getTimezoneOffset() * 60_000;
  return time - (local % hourMs);
}

/** The hours of the device's clock that a span touches. */
export function hoursOf({ start, end }: Span): Span[] {
  const hours: Span[] = [];
  for (let hour = startOfHour(start); hour < end; hour += hourMs) {
    hours.push({ start: hour, end: hour + hourMs });
  }
  return hours;
}

/** The part that two spans share; it ends before it starts when they share none. */
export const overlap = (one: Span, other: Span): Span => ({
  start: Math.max(one.start, other.start),
  end: Math.min(one.end, other.end),
});
