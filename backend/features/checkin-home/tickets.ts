/*
 * Turns the member's bookings and walk-in check-ins of today into tickets, and picks the one
 * booking that can be checked into right now. classTicket and walkInTicket build objects of a
 * similar shape from shared helpers for tags, buttons and entry codes. Both return an empty array
 * when their slot or product can't be found, so flatMap simply leaves that entry out. Each
 * ticket's isAhead value then decides the final order and, for walk-ins, whether the ticket is
 * listed by default.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { bookingStatus, checkInFor, isOpen } from '../../world/attendance/booking-status';
import { isCheckInOpen, needsPosition } from '../../world/attendance/check-ins';
import { entryCodeOf } from '../../world/attendance/codes';
import { todaysBookings, todaysWalkIns } from '../../world/attendance/today';
import type { Booking, BookingStatus, CheckIn } from '../../world/attendance/types';
import { checkInStatus } from '../../world/attendance/visits';
import { findProduct, partnerOf } from '../../world/catalogue/partners';
import { findSlot } from '../../world/catalogue/slots';
import type { Product } from '../../world/catalogue/types';
import { now } from '../../world/clock';
import { action, addressOf } from '../base';
import { liveClassPath } from '../checkin';
import { classTime, kindOf, t, timeOf } from './texts';

const tag = (variant: string, key: string) => ({ variant, label: t(`spotlight.${key}`) });

/**
 * The Record type makes the compiler demand an entry for each booking status, so a new status
 * can't be forgotten here. Null means the ticket carries no tag.
 */
const tags: Record<BookingStatus, ReturnType<typeof tag> | null> = {
  PENDING: tag('informative', 'class_status_pending'),
  RESERVED: tag('success', 'class_status_confirmed'),
  COMPLETED: tag('success', 'class_status_completed'),
  NO_SHOW: tag('attention', 'class_status_no_show'),
  LATE_CANCELED: tag('attention', 'class_status_late_cancel'),
  REJECTED: tag('attention', 'class_status_booking_declined'),
  CANCELLED_BY_GYM: tag('attention', 'class_status_cancelled_by_gym'),
  CANCELED: null,
};
/**
 * Shared by walk-ins and booked classes whose check-in exists but isn't completed yet.
 */
const atTheDesk = tag('informative', 'walkin_status_pending');

const details = (opens: string) =>
  action(t('spotlight.checkin_details'), { action: opens, type: 'text' });

/**
 * The id is a booking's or a check-in's, depending on the caller. Without a check-in there is no
 * entry code, and integrationCode stays undefined.
 */
function informationOf(context: GatewayContext, id: string, product: Product, checkIn?: CheckIn) {
  const code = checkIn && entryCodeOf(context.world, context.member, checkIn);
  return {
    id,
    partner: partnerOf(product.partnerId),
    product,
    promiseAttendanceId: id,
    integrationCode: code && { type: code.kind, code: code.code },
  };
}

function classTicket(context: GatewayContext, booking: Booking) {
  const { world } = context;
  const slot = findSlot(booking.slotId);
  if (!slot) return [];
  const status = bookingStatus(world, booking);
  const checkIn = checkInFor(world, booking);
  // Once a check-in exists the ticket opens the attendance screen; before that it opens the
  // booking's steps.
  const opens = checkIn ? 'AttendanceCompleted' : 'BookingSteps';
  // The live stream's address is given only when the class is virtual and its status is COMPLETED,
  // so a virtual class that is merely reserved gets null.
  const isStreaming = slot.gymClass.virtual && status === 'COMPLETED';
  // Tag, button and action are decided separately. A RESERVED booking without a check-in, inside
  // its check-in window, has the confirmed tag and a CheckIn button, while its action is still
  // BookingSteps. After the check-in starts, the tag becomes atTheDesk and the button shows
  // details.
  return {
    uniqueAttendanceIdentifier: booking.id,
    status,
    locationNeeded: needsPosition(booking),
    occurDate: classTime(context, slot),
    partner: slot.partner,
    class: slot,
    type: kindOf(slot),
    tag: checkIn && status === 'RESERVED' ? atTheDesk : tags[status],
    button:
      !checkIn && isCheckInOpen(world, booking)
        ? action(t('spotlight.checkin_button'), { action: 'CheckIn', type: 'button' })
        : details(opens),
    action: opens,
    information: {
      ...informationOf(context, booking.id, slot.product, checkIn),
      type: 'BOOKING',
      bookingVirtualUrl: isStreaming
        ? { url: addressOf(context, liveClassPath(slot.gymClass)) }
        : null,
    },
    isAhead: isOpen(status),
  };
}

function walkInTicket(context: GatewayContext, checkIn: CheckIn) {
  const product = findProduct(checkIn.productId);
  if (!product) return [];
  // Only a PENDING check-in counts as ahead; this one flag also chooses the status, the tag and
  // the place in the list.
  const isAhead = checkInStatus(context.world, checkIn) === 'PENDING';
  // Class tickets register their moments through classTime. A walk-in has no slot and calls timeOf
  // directly, so its expiry is registered here.
  context.changesAt(checkIn.expiresAt);
  return {
    uniqueAttendanceIdentifier: checkIn.id,
    status: isAhead ? 'WALKIN_PENDING' : 'WALKIN_SUCCESS',
    locationNeeded: false,
    occurDate: timeOf(context, 'spotlight.class_start_time', {
      startsAt: checkIn.at,
      endsAt: checkIn.expiresAt,
    }),
    partner: partnerOf(product.partnerId),
    tag: isAhead ? atTheDesk : tag('success', 'walkin_status_completed'),
    button: details('AttendanceCompleted'),
    action: 'AttendanceCompleted',
    information: { ...informationOf(context, checkIn.id, product, checkIn), type: 'WALKIN' },
    isAhead,
  };
}

export const tickets: Resolvers = {
  Query: {
    attendanceCheckinBooking(_, { input }, context) {
      const { world, member } = context;
      // Pending walk-ins are left out unless the input asks for them with showAllWalkInStatus. The
      // sort puts tickets that are ahead first and is stable, so walk-ins stay before bookings
      // within each group. For example, a completed walk-in followed by an open booking comes out
      // as the booking, then the walk-in.
      return [
        ...todaysWalkIns(world, member)
          .flatMap((checkIn) => walkInTicket(context, checkIn))
          .filter(({ isAhead }) => input?.showAllWalkInStatus || !isAhead),
        ...todaysBookings(world, member).flatMap((booking) => classTicket(context, booking)),
      ].sort((a, b) => Number(b.isAhead) - Number(a.isAhead));
    },
    attendanceFastCheckin(_, __, context) {
      const { world, member } = context;
      // Takes the first booking whose check-in is open and hasn't been used, so a class disappears
      // from here as soon as its check-in exists.
      const booking = todaysBookings(world, member).find(
        (each) => isCheckInOpen(world, each) && !checkInFor(world, each),
      );
      const slot = booking && findSlot(booking.slotId);
      if (!booking || !slot) return null;
      // The exact start moment already counts as begun; it switches the title and adds the live
      // tag together.
      const hasBegun = now(world) >= slot.startsAt;
      return {
        uniqueAttendanceIdentifier: booking.id,
        locationNeeded: needsPosition(booking),
        partner: slot.partner,
        title: t(hasBegun ? 'fast_checkin.title_in_progress' : 'fast_checkin.title'),
        subtitle: t('fast_checkin.subtitle'),
        class: slot,
        type: kindOf(slot),
        today: classTime(context, slot),
        liveTag: hasBegun ? t('fast_checkin.class_in_progress') : null,
        confirmButton: action(t('fast_checkin.checkin_button')),
      };
    },
  },
  AttendanceClass: { type: ({ gymClass }) => (gymClass.virtual ? 'LIVE' : 'IN_PERSON') },
};
