/*
 * Builds the actions of the class details screen: the footer, and a few that the sections use too.
 * footerOf settles on one footer by testing the view in a fixed order: an open booking, a visit
 * that is over, a refusal, and last a new booking. Actions are plain data that tell the app what
 * to offer, so nothing is booked or cancelled here. The world is read only to choose between texts
 * and buttons.
 */
import { checkInFor, isOpen } from '../../world/attendance/booking-status';
import { type BookingRefusal, isLateToCancel } from '../../world/attendance/bookings';
import {
  CHECK_IN_OPENS_BEFORE,
  isCheckInOpen,
  needsPosition,
} from '../../world/attendance/check-ins';
import type { Booking } from '../../world/attendance/types';
import { now } from '../../world/clock';
import { MINUTE } from '../../world/local-time';
import { isoTime, label, text } from '../base';
import { namesOf, type SlotView } from './slot-view';
import { say, t } from './texts';

/**
 * Buttons start out enabled. An action that needs a disabled one must set the flag after spreading
 * this.
 */
const button = (name: string, params?: Parameters<typeof say>[1]) => ({
  enabled: true,
  label: say(`class_slot_details.action.${name}`, params),
});

/**
 * The name only picks the label, while the screen's name is also sent for tracking as the
 * destination.
 */
export const navigation = (
  name: string,
  screenName: string,
  params: object,
  methodType = 'navigate',
) => ({
  __typename: 'ClassSlotDetailsActionNavigation' as const,
  ...button(name),
  methodType,
  screenName,
  params,
  trackData: { params: { destination: screenName } },
});

/**
 * Holds nothing about a member or a class, so one object can serve the sections and the footer of
 * all requests.
 */
export const invite = {
  __typename: 'ClassSlotDetailsActionInviteAFriend' as const,
  ...button('invite'),
  trackData: { params: { element: 'invite_a_friend' } },
};

const goBack = { __typename: 'ClassSlotDetailsActionNavigationGoBack' as const, ...button('back') };

/**
 * The app gets the id of a page and not its address.
 */
const page = (name: string, urlID: string, { context, slot }: SlotView) => ({
  __typename: 'ClassSlotDetailsActionKeycloak' as const,
  ...button(name, namesOf(context, slot)),
  urlID,
});

const otherClasses = ({ slot: { partner } }: SlotView) =>
  navigation(
    'other_classes',
    'ClassSchedule',
    { partnerId: partner.id, partnerName: partner.name },
    'replace',
  );

/** Opens the same screen again with the booking's id, which it was opened without. */
const reopen = (name: string, { slot }: SlotView, booking?: Booking) =>
  navigation(
    name,
    'ClassSlotDetails',
    { slotId: slot.id, uniqueAttendanceIdentifier: booking?.id, origin: 'class_slot_details' },
    'replace',
  );

/**
 * The booking is a parameter of its own because it is optional in the view, and callers have
 * already checked that it is there. A live stream has no location, so that is null.
 */
export function addToCalendar({ context, slot }: SlotView, booking: Booking) {
  return {
    __typename: 'ClassSlotDetailsActionAddToCalendar' as const,
    ...button('add_to_calendar'),
    params: {
      title: t('class_slot_details.calendar_title', namesOf(context, slot)),
      startDate: isoTime(slot.startsAt),
      endDate: isoTime(slot.endsAt),
      location: slot.gymClass.virtual ? null : slot.partner.address.full,
      uniqueAttendanceIdentifier: booking.id,
    },
  };
}

function confirm(view: SlotView) {
  const { context, slot } = view;
  const { partner, gymClass, product } = slot;
  // The complete action without a sheet. It is returned as it stands or used twice below, so it
  // must not contain the sheet itself.
  const plain = {
    __typename: 'ClassSlotDetailsActionConfirmBooking' as const,
    ...button(partner.approvesBookings ? 'request' : 'book'),
    loadingLabels: [1, 2, 3].map((step) => say(`class_slot_details.loading.${step}`)),
    params: { class_id: String(gymClass.id), partner_id: partner.id, product_id: product.id },
  };
  if (!partner.warnsOfLateCancel) return plain;
  // The sheet warns of lateness only after the limit has passed, the same strict comparison as in
  // the cancellation section.
  const when = now(context.world) > slot.freeCancellationUntil ? 'late' : 'in_time';
  // The outer action carries the sheet, and the sheet's main button carries the plain action.
  // Confirming there therefore books without opening a second sheet.
  return {
    ...plain,
    lateCancelNoShowBottomSheet: {
      title: say('class_slot_details.late_cancel_sheet.title'),
      description: say(`class_slot_details.late_cancel_sheet.${when}`, namesOf(context, slot)),
      primaryAction: plain,
      secondaryAction: otherClasses(view),
    },
  };
}

function cancel({ context, slot }: SlotView, booking: Booking) {
  const names = namesOf(context, slot);
  const sheet = (key: string) => say(`class_slot_details.cancel_sheet.${key}`, names);
  // The reference number is a short form for reading, the first eight characters in capitals: an
  // id that starts with 3f2a9c1b gives 3F2A9C1B. Tracking keeps the whole id. A late cancellation
  // adds a warning to the sheet but leaves the button in place.
  return {
    __typename: 'ClassSlotDetailsActionCancelBooking' as const,
    ...button('cancel'),
    info: { bookingReferenceNumber: booking.id.slice(0, 8).toUpperCase() },
    trackData: { params: { unique_attendance_identifier: booking.id } },
    bottomSheet: {
      title: sheet('title'),
      content: {
        partnerName: text(label(names.partner)),
        className: text(label(names.class_name)),
        occurDate: text(label(names.starts)),
      },
      buttonLabel: sheet('button'),
      freeCancellationUntil: sheet('free_until'),
      lateCancelledWarning: isLateToCancel(context.world, booking)
        ? {
            variant: 'attention',
            title: sheet('late.title'),
            description: sheet('late.description'),
          }
        : null,
    },
  };
}

function footerOfBooked(view: SlotView, booking: Booking) {
  const { world } = view.context;
  // Must come first, since the footers below offer actions that need the booking's id on the app's
  // side.
  if (!view.knowsBooking) return { primaryAction: reopen('manage', view, booking) };
  // Returns before the cancel action is built, so a member who has checked in is not offered to
  // cancel.
  if (checkInFor(world, booking)) {
    const params = { uniqueAttendanceIdentifier: booking.id, origin: 'BookingSteps' };
    return { primaryAction: navigation('see_check_in', 'CheckInSteps', params) };
  }
  const secondaryAction = cancel(view, booking);
  // A request without an answer can be withdrawn but not checked in, so this case ends before the
  // check-in is considered.
  if (view.status === 'PENDING') {
    return { primaryAction: navigation('see_bookings', 'Attendance', {}), secondaryAction };
  }
  // Until check-in opens, the main button invites a friend. Cancelling stays available both before
  // and after that point.
  if (!isCheckInOpen(world, booking)) return { primaryAction: invite, secondaryAction };
  const primaryAction = {
    __typename: 'ClassSlotDetailsActionCheckinBooking' as const,
    ...button('check_in'),
    locationNeeded: needsPosition(booking),
  };
  return { primaryAction, secondaryAction };
}

/**
 * Derived from the rule itself, so the text follows when the rule changes: a constant of 30 *
 * MINUTE would read as 30.
 */
export const CHECK_IN_MINUTES = CHECK_IN_OPENS_BEFORE / MINUTE;

/**
 * Returns a function, so the table below can be set up at load while the texts are made for each
 * view. The disabled flag follows the spread on purpose, as the button would otherwise stay
 * enabled.
 */
const closed = (name: string) => (view: SlotView) => ({
  primaryAction: {
    __typename: 'ClassSlotDetailsActionConfirmBooking' as const,
    ...button(name, namesOf(view.context, view.slot)),
    enabled: false,
  },
  secondaryAction: otherClasses(view),
});

const throughPage = (name: string, urlID: string) => (view: SlotView) => ({
  primaryAction: page(name, urlID, view),
  secondaryAction: goBack,
});

/**
 * The footer by the reason for a refusal. Limits and blocks have a screen of their own, which opens
 * when the member tries to book.
 */
const footerByRefusal = {
  'no-plan': ({ slot }) => ({
    primaryAction: navigation('get_plan', 'PurchaseDetails', {
      planId: slot.product.minimumPlanId,
    }),
  }),
  'not-in-plan': throughPage('upgrade', 'plan_management'),
  'plan-ends-before': throughPage('see_plan', 'plan_management'),
  'plan-paused': throughPage('resume_plan', 'resume_subscription'),
  'plan-suspended': throughPage('pay_now', 'pay_now'),
  'not-open-yet': closed('opens'),
  'window-closed': closed('closed'),
  full: closed('full'),
  'limit-reached': null,
  'too-many-missed': null,
} satisfies Record<BookingRefusal, ((view: SlotView) => object) | null>;

export function footerOf(view: SlotView) {
  const { booking, status, refusal } = view;
  // Goes before the refusal, so a member with an open booking gets the actions for it and not a
  // reason why a new one would fail.
  if (booking && status && isOpen(status)) return footerOfBooked(view, booking);
  // Only these two ended states stop here. A cancelled or rejected booking goes on to the refusal
  // and, if nothing stands in the way, to booking again.
  if (status === 'COMPLETED' || status === 'NO_SHOW') return { primaryAction: otherClasses(view) };
  // A null in the table has the same effect as no refusal: the member goes on to the booking
  // button.
  const refused = refusal && footerByRefusal[refusal];
  if (refused) return refused(view);
  // Booking needs the slot's id. A screen opened through a booking may lack it, so it is reopened
  // with the slot's id and without the old booking's.
  return { primaryAction: view.knowsSlot ? confirm(view) : reopen('book_again', view) };
}
