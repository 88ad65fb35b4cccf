import { findSlot, isHeldIn } from '../catalogue/slots';
import type { Slot } from '../catalogue/types';
import { now } from '../clock';
import { type AccessRefusal, whyNoAccess } from '../members/access';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { bookingStatus, checkInFor, findBooking, holdsSpot, isOpen } from './booking-status';
import { reachedLimit } from './limits';
import { isBookingBlocked } from './missed-classes';
import type { Booking } from './types';

/**
 * Bookings that hold a spot. Compared by class and time and not by slot id, because the id depends
 * on the time zone.
 */
function spotHolders(world: World, slot: Slot): Booking[] {
  return world.bookings.filter(
    (booking) =>
      booking.startsAt === slot.startsAt &&
      booking.classId === slot.gymClass.id &&
      holdsSpot(bookingStatus(world, booking)),
  );
}

export function spotsLeft(world: World, slot: Slot): number {
  return Math.max(0, slot.capacity - slot.taken - spotHolders(world, slot).length);
}

/** The member's booking of this slot, unless it was cancelled or refused. */
export function bookingFor(world: World, member: Member, slot: Slot): Booking | undefined {
  return spotHolders(world, slot).find(({ memberId }) => memberId === member.id);
}

export type BookingRefusal =
  | AccessRefusal
  | 'plan-ends-before'
  | 'not-open-yet'
  | 'window-closed'
  | 'full'
  | 'limit-reached'
  | 'too-many-missed';

/** Why `book` would refuse a new booking, so that screens can tell it beforehand. */
export function whyNotBookable(world: World, member: Member, slot: Slot): BookingRefusal | null {
  const at = now(world);
  if (at >= slot.bookingClosesAt) return 'window-closed';
  const noAccess = whyNoAccess(world, member, slot.product);
  if (noAccess) return noAccess;
  if (whyNoAccess(world, member, slot.product, slot.startsAt)) return 'plan-ends-before';
  if (at < slot.bookingOpensAt) return 'not-open-yet';
  if (spotsLeft(world, slot) === 0) return 'full';
  if (reachedLimit(world, member, slot.product, slot.startsAt)) return 'limit-reached';
  return isBookingBlocked(world, member) ? 'too-many-missed' : null;
}

/** Books a class. If the member has booked it already, that booking is returned. */
export function book(
  world: World,
  member: Member,
  slotId: string,
): Outcome<Booking, 'not-found' | BookingRefusal> {
  const slot = findSlot(slotId);
  if (!slot) return refused('not-found');
  const earlier = bookingFor(world, member, slot);
  if (earlier) return done(earlier);
  if (!isHeldIn(world.timeZone, slot)) return refused('not-found');
  const reason = whyNotBookable(world, member, slot);
  if (reason) return refused(reason);
  const at = now(world);
  const booking: Booking = {
    id: crypto.randomUUID(),
    memberId: member.id,
    slotId: slot.id,
    classId: slot.gymClass.id,
    partnerId: slot.partner.id,
    productId: slot.product.id,
    startsAt: slot.startsAt,
    endsAt: slot.endsAt,
    at,
    approvedAt: slot.partner.approvesBookings ? at + member.streamSeconds.booking * 1000 : at,
    ending: null,
  };
  world.bookings.push(booking);
  return done(booking);
}

/**
 * Whether cancelling now would count as a visit. It doesn't while the partner has not approved the
 * booking.
 */
export function isLateToCancel(world: World, booking: Booking): boolean {
  const freeUntil = findSlot(booking.slotId)?.freeCancellationUntil ?? booking.startsAt;
  return now(world) > freeUntil && bookingStatus(world, booking) !== 'PENDING';
}

/** Cancels a booking. If it was cancelled already, it is returned as it is. */
export function cancelBooking(
  world: World,
  member: Member,
  id: string,
): Outcome<Booking, 'not-found' | 'checked-in' | 'over'> {
  const booking = findBooking(world, member, id);
  if (!booking) return refused('not-found');
  const status = bookingStatus(world, booking);
  if (status === 'CANCELED' || status === 'LATE_CANCELED') return done(booking);
  if (checkInFor(world, booking)) return refused('checked-in');
  if (!isOpen(status)) return refused('over');
  const as = isLateToCancel(world, booking) ? 'LATE_CANCELED' : 'CANCELED';
  booking.ending = { as, at: now(world) };
  return done(booking);
}
