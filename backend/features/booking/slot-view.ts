import type { GatewayContext } from '../../gateways/context';
import { bookingStatus, findBooking, holdsSpot } from '../../world/attendance/booking-status';
import { type BookingRefusal, bookingFor, whyNotBookable } from '../../world/attendance/bookings';
import { turnsOf } from '../../world/attendance/check-ins';
import type { Booking, BookingStatus } from '../../world/attendance/types';
import { findSlot, isHeldIn } from '../../world/catalogue/slots';
import type { Slot } from '../../world/catalogue/types';
import { findPlan } from '../../world/plans';
import { hourText, momentText } from '../base';

/** A class with everything that one member's screen shows. */
export interface SlotView {
  context: GatewayContext;
  slot: Slot;
  /** The booking that holds a spot, or else the ended one that was asked for. */
  booking?: Booking;
  status?: BookingStatus;
  /** Why a new booking would be refused. */
  refusal: BookingRefusal | null;
  /**
   * Whether the app has the slot's id, which it needs to book; to cancel it needs the booking's.
   */
  knowsSlot: boolean;
  knowsBooking: boolean;
}

interface Asked {
  slotId?: string | null;
  uniqueAttendanceIdentifier?: string | null;
}

export function viewOf(context: GatewayContext, asked: Asked): SlotView | undefined {
  const { world, member } = context;
  const named = findBooking(world, member, asked.uniqueAttendanceIdentifier ?? '');
  const slot = findSlot(named?.slotId ?? asked.slotId ?? '');
  const booking = slot && (bookingFor(world, member, slot) ?? named);
  if (!slot || !(booking || isHeldIn(world.timeZone, slot))) return undefined;
  const status = booking && bookingStatus(world, booking);
  context.changesAt(...turnsOf(slot));
  return {
    context,
    slot,
    booking,
    status,
    refusal: status && holdsSpot(status) ? null : whyNotBookable(world, member, slot),
    knowsSlot: asked.slotId === slot.id,
    knowsBooking: Boolean(named) && booking === named,
  };
}

export const hoursText = (context: GatewayContext, slot: Slot) =>
  `${hourText(context, slot.startsAt)} – ${hourText(context, slot.endsAt)}`;

/** Values for the texts about a class. */
export const namesOf = (context: GatewayContext, slot: Slot) => ({
  class_name: slot.gymClass.name,
  partner: slot.partner.name,
  plan: findPlan(slot.product.minimumPlanId)?.name ?? '',
  starts: momentText(context, slot.startsAt),
  opens: momentText(context, slot.bookingOpensAt),
  free_until: momentText(context, slot.freeCancellationUntil),
});
