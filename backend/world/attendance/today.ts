import { facilities } from '../catalogue/partners';
import type { Partner } from '../catalogue/types';
import { dayAt, today } from '../clock';
import type { Member } from '../members/member';
import type { Position } from '../town/geo';
import type { World } from '../world';
import { bookingStatus, bookingsOf } from './booking-status';
import { CHECK_IN_METRES, isCheckInOpen, metresTo } from './check-ins';
import type { Booking, CheckIn } from './types';
import { checkInStatus, checkInsOf, isLive } from './visits';

/**
 * Today's bookings. One around midnight belongs to the day as long as a check-in for it is
 * possible.
 */
export function todaysBookings(world: World, member: Member): Booking[] {
  return bookingsOf(world, member).filter(
    (booking) =>
      bookingStatus(world, booking) !== 'CANCELED' &&
      (dayAt(world, booking.startsAt) === today(world) || isCheckInOpen(world, booking)),
  );
}

/** Today's check-ins without a booking, newest first. */
export function todaysWalkIns(world: World, member: Member): CheckIn[] {
  return checkInsOf(world, member).filter(
    (checkIn) =>
      checkIn.bookingId === null &&
      isLive(world, checkIn) &&
      (dayAt(world, checkIn.at) === today(world) || checkInStatus(world, checkIn) === 'PENDING'),
  );
}

/** Partners near enough for a check-in without a booking, nearest first. */
export function withinReach(world: World, from: Position): { partner: Partner; metres: number }[] {
  return facilities()
    .filter(({ temporarilyClosed }) => !temporarilyClosed)
    .filter(({ products }) => products.some(({ access }) => access === 'walk-in'))
    .map((partner) => ({ partner, metres: metresTo(world, partner, from) }))
    .filter(({ metres }) => metres <= CHECK_IN_METRES)
    .sort((a, b) => a.metres - b.metres);
}
