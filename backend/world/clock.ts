import { DAY, dayOf, instantOf, MINUTE } from './local-time';
import type { World } from './world';

/**
 * The world's time. There are no timers: what depends on time is computed from this when needed.
 */
export function now(world: World): number {
  return Date.now() + Math.round(world.offsetMinutes * MINUTE);
}

export function dayAt(world: World, instant: number): string {
  return dayOf(instant, world.timeZone);
}

export function today(world: World): string {
  return dayAt(world, now(world));
}

export function startOfDay(world: World, day: string): number {
  return instantOf(day, 0, world.timeZone);
}

/** Whether the text is a valid date in the form `yyyy-MM-dd`. */
export function isDay(text: string): boolean {
  const instant = Date.parse(text);
  return !Number.isNaN(instant) && new Date(instant).toISOString().slice(0, 10) === text;
}

export function daysFromTo(first: string, last: string): number {
  return (Date.parse(last) - Date.parse(first)) / DAY;
}
