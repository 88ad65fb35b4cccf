import { addDays, type Day, type WallTime, weekdayOf } from '../local-time';
import type { Hours, Partner } from './types';

const DAY_END = 24 * 60;

/**
 * The opening hours of a day; none on a closed day, on a holiday, or while the partner is closed
 * temporarily.
 */
export function hoursOn(partner: Partner, day: Day): Hours[] {
  if (partner.temporarilyClosed || partner.holidays.includes(day.slice(5))) return [];
  return partner.hours[weekdayOf(day)] ?? [];
}

export function neverCloses(partner: Partner): boolean {
  return (
    !partner.temporarilyClosed &&
    partner.holidays.length === 0 &&
    partner.hours.every(([first]) => first?.opens === 0 && first.closes === DAY_END)
  );
}

export function isOpenAt(partner: Partner, { day, minutes }: WallTime): boolean {
  return hoursOn(partner, day).some(({ opens, closes }) => opens <= minutes && minutes < closes);
}

export type Opening =
  | { state: 'always-open' }
  | { state: 'temporarily-closed' }
  | { state: 'open'; hours: Hours }
  /** Closed now, with the next opening hours. `inDays` is 0 for later today. */
  | { state: 'closed'; hours: Hours; day: Day; inDays: number };

export function openingAt(partner: Partner, now: WallTime): Opening {
  if (neverCloses(partner)) return { state: 'always-open' };
  for (let inDays = 0; inDays < 14; inDays += 1) {
    const day = addDays(now.day, inDays);
    const hours = hoursOn(partner, day).find(({ closes }) => inDays > 0 || now.minutes < closes);
    if (!hours) continue;
    if (inDays === 0 && hours.opens <= now.minutes) return { state: 'open', hours };
    return { state: 'closed', hours, day, inDays };
  }
  return { state: 'temporarily-closed' };
}
