import { now } from '../clock';
import { findMember, type Member } from '../members/member';
import type { World } from '../world';
import { isLost, type PlanTurns } from './lost-classes';
import type { Booking, BookingStatus, CheckIn } from './types';
import { checkInStatus, isLive } from './visits';

/** The booking's check-in, unless it was cancelled or has expired. */
export function checkInFor(world: World, booking: Booking): CheckIn | undefined {
  return world.checkIns.find(
    (checkIn) => checkIn.bookingId === booking.id && isLive(world, checkIn),
  );
}

export function bookingStatus(world: World, booking: Booking): BookingStatus {
  if (booking.ending) return booking.ending.as;
  const checkIn = checkInFor(world, booking);
  if (checkIn) return checkInStatus(world, checkIn) === 'CONFIRMED' ? 'COMPLETED' : 'RESERVED';
  const at = now(world);
  const plan = findMember(world, booking.memberId)?.subscription;
  if (plan && isLost(booking, plan, at)) return 'CANCELED';
  // Compared with `booking.at` too, so that setting the clock back doesn't reopen a booking that
  // was approved at once.
  const waits = booking.approvedAt > booking.at;
  if (waits && at < Math.min(booking.approvedAt, booking.startsAt)) return 'PENDING';
  if (booking.approvedAt > booking.startsAt) return 'REJECTED';
  return at < booking.endsAt ? 'RESERVED' : 'NO_SHOW';
}

/** Whether the class is still to come or running. */
export function isOpen(status: BookingStatus): boolean {
  return status === 'PENDING' || status === 'RESERVED';
}

export function holdsSpot(status: BookingStatus): boolean {
  return isOpen(status) || status === 'COMPLETED' || status === 'NO_SHOW';
}

export function isMissed(status: BookingStatus): boolean {
  return status === 'LATE_CANCELED' || status === 'NO_SHOW';
}

/** All of the member's bookings, by the start of the class. */
export function bookingsOf(world: World, member: Member): Booking[] {
  return world.bookings
    .filter(({ memberId }) => memberId === member.id)
    .sort((a, b) => a.startsAt - b.startsAt);
}

/** Whether such a turn of the plan will take booked classes from the member. */
export function losesClasses(world: World, member: Member, turns: PlanTurns): boolean {
  return upcomingBookings(world, member).some((booking) => isLost(booking, turns, Infinity));
}

/**
 * Ends the bookings that the plan no longer covers. Called before the plan changes, which would
 * otherwise bring them back.
 */
export function endLostBookings(world: World, member: Member): void {
  for (const booking of bookingsOf(world, member)) {
    const isNew = !booking.ending && bookingStatus(world, booking) === 'CANCELED';
    if (isNew) booking.ending = { as: 'CANCELED', at: now(world) };
  }
}

export function upcomingBookings(world: World, member: Member): Booking[] {
  return bookingsOf(world, member).filter((booking) => isOpen(bookingStatus(world, booking)));
}

/** A booking of this member; those of others are not found. */
export function findBooking(world: World, member: Member, id: string): Booking | undefined {
  return world.bookings.find((booking) => booking.id === id && booking.memberId === member.id);
}
