/*
 * Picks classes for the tests straight from the backend's catalogue, so that names, times and free
 * places are known without asking the app. The slots are worked out from one fixed morning, and
 * `arrive` sets the app to that same time before signing in, so both sides agree on which classes
 * lie ahead.
 */
import { findPartner, partnerOf } from '../../../backend/world/catalogue/partners';
import { slotsOf, slotsOn } from '../../../backend/world/catalogue/slots';
import type { Slot } from '../../../backend/world/catalogue/types';
import type { App } from '../../support/app';
import type { MemberName } from '../../support/control';

/** A Tuesday morning in the middle of a month. */
export const MORNING = new Date('2031-03-11T09:10:00+01:00');

export function classesOf(slug: string, isWanted: (slot: Slot) => boolean = () => true) {
  const partner = findPartner(slug);
  if (!partner) throw new Error(`The town has no "${slug}"`);
  return slotsOf(partner, { now: MORNING.getTime(), timeZone: 'Europe/Madrid' }).filter(isWanted);
}

/**
 * Gives the first match in the catalogue's order that isn't full. It throws instead of returning
 * nothing, so a spec that calls it at load stops there with a clear message.
 */
export function nextClass(slug: string, isWanted?: (slot: Slot) => boolean) {
  const slot = classesOf(slug, isWanted).find(({ taken, capacity }) => taken < capacity);
  if (!slot) throw new Error(`"${slug}" has no such class`);
  return slot;
}

/** A class of this day with a place left, from this hour on. */
export function bookableOn(slug: string, day: string, hour: number) {
  // Start times count in minutes from midnight, so hour 18 means 1080 or later.
  const slot = slotsOn(partnerOf(slug), day, 'Europe/Madrid').find(
    ({ startMinutes, taken, capacity }) => startMinutes >= hour * 60 && taken < capacity,
  );
  if (!slot) throw new Error(`"${slug}" has no such class`);
  return slot;
}

export const linkTo = ({ id }: Slot) => `vantora://slot-detail?slotId=${id}`;

export async function arrive(app: App, link?: string, member: MemberName = 'sub') {
  await app.setTime(MORNING);
  await app.signIn(member, link);
}
