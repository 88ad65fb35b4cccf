import { partnerOf } from '../catalogue/partners';
import type { Product } from '../catalogue/types';
import { dayAt, now } from '../clock';
import { minutesOf, weekdayOf } from '../local-time';
import type { Member } from '../members/member';
import { planOf } from '../members/subscription';
import type { World } from '../world';

/** Monday to Friday, in minutes since midnight. */
export const PEAK_HOURS = { from: 17 * 60, until: 20 * 60 };

/**
 * Whether the product is only included outside peak hours. That is so for the cheapest plan at
 * crowded gyms, unless they never close.
 */
export function isOffPeakOnly(world: World, member: Member, product: Product): boolean {
  if (planOf(world, member)?.planId !== 'plan-stride' || product.access !== 'walk-in') return false;
  const { busyHours, hours } = partnerOf(product.partnerId);
  return busyHours !== null && hours.flat().some(({ opens }) => opens > 0);
}

export function isPeakTime(world: World): boolean {
  const weekday = weekdayOf(dayAt(world, now(world)));
  const minutes = minutesOf(now(world), world.timeZone);
  return weekday >= 1 && weekday <= 5 && minutes >= PEAK_HOURS.from && minutes < PEAK_HOURS.until;
}
