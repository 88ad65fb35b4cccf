/*
 * Works out the local notifications for a member's upcoming bookings. Each booking is joined to
 * its slot and tested against a table of reminder kinds, and each kind that passes becomes one
 * notification with its time, texts and buttons. Nothing is stored here: a later call gives a
 * shorter list once the time of a reminder has passed.
 */
import type { GatewayContext } from '../../gateways/context';
import { checkInFor, upcomingBookings } from '../../world/attendance/booking-status';
import type { Booking } from '../../world/attendance/types';
import { findSlot } from '../../world/catalogue/slots';
import type { Slot } from '../../world/catalogue/types';
import { now } from '../../world/clock';
import { HOUR, MINUTE } from '../../world/local-time';
import { hourText, isoTime } from '../base';
import { t } from './texts';

/**
 * The keys double as the action names sent to the phone, and the values are added to the
 * parameters of the screen that the button opens.
 */
const BUTTONS = {
  see_booking: {},
  cancel_booking: { autoCancelBooking: true },
  check_in: { autoCheckIn: true },
};

interface Kind {
  name: string;
  /**
   * Must be on the same scale as now(world), because the two are compared directly.
   */
  at: (slot: Slot) => number;
  buttons: (keyof typeof BUTTONS)[];
  /**
   * A kind without this test suits every slot.
   */
  isFor?: (slot: Slot) => boolean;
}

const KINDS: Kind[] = [
  {
    name: 'late-cancellation',
    // This leaves an hour to use the cancel button: if free cancellation ends at 18:00, the
    // reminder comes at 17:00.
    at: (slot) => slot.freeCancellationUntil - HOUR,
    buttons: ['see_booking', 'cancel_booking'],
    isFor: (slot) => slot.partner.warnsOfLateCancel,
  },
  { name: 'one-hour', at: (slot) => slot.startsAt - HOUR, buttons: ['see_booking'] },
  { name: '10-minute', at: (slot) => slot.startsAt - 10 * MINUTE, buttons: ['see_booking'] },
  { name: 'check-in', at: (slot) => slot.startsAt, buttons: ['check_in'] },
];

/**
 * The extra parameters are spread last, so one named like the id or the origin would replace it.
 */
const opening = ({ id }: Booking, more: object = {}) => ({
  __typename: 'CheckinBookingLocalNotificationActionNavigation' as const,
  screenName: 'ClassSlotDetails',
  methodType: 'navigate',
  params: { uniqueAttendanceIdentifier: id, origin: 'reminder', ...more },
});

function reminder(context: GatewayContext, booking: Booking, slot: Slot, kind: Kind) {
  const categoryId = `booking-${kind.name}-reminder`;
  // Text keys take underscores where the category keeps hyphens: '10-minute' gives
  // reminder.10_minute and booking-10-minute-reminder.
  const key = `reminder.${kind.name.replaceAll('-', '_')}`;
  const params = {
    class_name: slot.gymClass.name,
    partner: slot.partner.name,
    hour: hourText(context, slot.startsAt),
  };
  // The id is made of kind and booking alone, so repeated calls give the same reminder the same
  // id.
  return {
    id: `${categoryId}-${booking.id}`,
    categoryId,
    date: isoTime(kind.at(slot)),
    title: t(`${key}.title`, params),
    message: t(`${key}.message`, params),
    data: opening(booking),
    actions: kind.buttons.map((action) => ({ action, data: opening(booking, BUTTONS[action]) })),
    trackData: { params: { reminder: categoryId, unique_attendance_identifier: booking.id } },
  };
}

/** The reminders that the member's phone should schedule. */
export function remindersOf(context: GatewayContext) {
  const { world, member } = context;
  return upcomingBookings(world, member).flatMap((booking) => {
    const slot = findSlot(booking.slotId);
    if (!slot || checkInFor(world, booking)) return [];
    // The time must be strictly ahead. At 9:30, a class at 10:00 has lost its one-hour reminder
    // (9:00) but keeps those for 9:50 and 10:00.
    return KINDS.filter(({ at, isFor }) => at(slot) > now(world) && (isFor?.(slot) ?? true)).map(
      (kind) => reminder(context, booking, slot, kind),
    );
  });
}
