import { now, startOfDay, today } from '../clock';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { bookingStatus, bookingsOf, isMissed } from './booking-status';
import type { Checkout } from './types';

/**
 * After this many late cancellations and missed classes a member can't book until the month ends or
 * they pay.
 */
export const MISSED_CLASSES_LIMIT = 3;
export const UNLOCK_PRICE = 9.99;

const checkoutsOf = (world: World, member: Member) =>
  world.checkouts.filter(({ memberId }) => memberId === member.id);

function missedClasses(world: World, member: Member): number {
  const paid = checkoutsOf(world, member).map(({ paidAt }) => paidAt ?? 0);
  const since = Math.max(startOfDay(world, `${today(world).slice(0, 7)}-01`), ...paid);
  return bookingsOf(world, member).filter(
    (booking) =>
      (booking.ending?.at ?? booking.endsAt) > since && isMissed(bookingStatus(world, booking)),
  ).length;
}

export function isBookingBlocked(world: World, member: Member): boolean {
  return missedClasses(world, member) >= MISSED_CLASSES_LIMIT;
}

/**
 * Starts a payment. There is at most one open payment for each member, so that nobody pays twice.
 */
export function startCheckout(
  world: World,
  member: Member,
  slotId: string | null,
): Outcome<Checkout, 'not-blocked'> {
  if (!isBookingBlocked(world, member)) return refused('not-blocked');
  const open = checkoutsOf(world, member).find(({ paidAt }) => paidAt === null);
  if (open) return done(Object.assign(open, { slotId }));
  const checkout = { id: crypto.randomUUID(), memberId: member.id, slotId, paidAt: null };
  world.checkouts.push(checkout);
  return done(checkout);
}

/** One that is unpaid is over once the member can book again, or they would pay for nothing. */
export function findCheckout(world: World, member: Member, id: string): Checkout | undefined {
  return checkoutsOf(world, member).find(
    (checkout) =>
      checkout.id === id && (checkout.paidAt !== null || isBookingBlocked(world, member)),
  );
}

export function payCheckout(
  world: World,
  member: Member,
  id: string,
): Outcome<Checkout, 'not-found'> {
  const checkout = findCheckout(world, member, id);
  if (!checkout) return refused('not-found');
  checkout.paidAt ??= now(world);
  return done(checkout);
}
