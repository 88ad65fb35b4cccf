/*
 * Books and cancels classes for the signed-in member and words the outcome for the app. The rules
 * themselves are applied by `book` and `cancelBooking`, whose results are translated here into
 * texts, buttons and routes. A refused booking is a normal answer with a `restriction`, whereas a
 * refused cancellation is thrown as an error that carries its texts. Both successes also return
 * the member's reminders as they are after the change.
 */
import type { GatewayContext } from '../../gateways/context';
import { badInput, customError } from '../../gateways/errors';
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { type BookingRefusal, book, cancelBooking } from '../../world/attendance/bookings';
import { reachedLimit } from '../../world/attendance/limits';
import { MISSED_CLASSES_LIMIT } from '../../world/attendance/missed-classes';
import { findSlot } from '../../world/catalogue/slots';
import type { Slot } from '../../world/catalogue/types';
import { action, dayText, route } from '../base';
import { remindersOf } from './reminders';
import { namesOf } from './slot-view';
import { say, t } from './texts';

/**
 * Codes by the period of the limit that was reached; `limit.per` must be one of these keys.
 */
const LIMIT_CODES = {
  day: 'BOOKING_DAILY',
  week: 'BOOKING_PRODUCT_WEEKLY',
  month: 'BOOKING_PRODUCT_MONTHLY',
};

const way = (name: string, to: ReturnType<typeof route>) => ({
  action: 'navigate',
  enabled: true,
  label: say(`restriction.action.${name}`),
  route: to,
});

const findClass = way('find_class', route('Explore', { entity: 'class' }));

/**
 * Explains a refusal. The reason gives a name, and the name picks the texts, the tracking type and
 * usually the code. The slot is missing when its id is unknown, so nothing here may rely on it.
 */
function restriction(
  context: GatewayContext,
  reason: BookingRefusal | 'not-found',
  slot?: Slot,
): Awaited<ResolversTypes['BookingRestriction']> {
  const { world, member } = context;
  // Looks for the limit at the time of the class, not of the request, since the class may fall in
  // a later day, week or month.
  const limit =
    slot && reason === 'limit-reached'
      ? reachedLimit(world, member, slot.product, slot.startsAt)
      : undefined;
  // 'not-found' becomes 'not_found', which leads to the text `restriction.not_found.title` and the
  // code 'BOOKING_NOT_FOUND'. A daily limit becomes 'limit_day', whose code comes from
  // `LIMIT_CODES` instead.
  const name = limit ? `limit_${limit.per}` : reason.replaceAll('-', '_');
  const params = {
    ...(slot && namesOf(context, slot)),
    ...(limit && { visits: limit.visits, date: dayText(context, limit.resetsAt) }),
    block_booking_limit: MISSED_CLASSES_LIMIT,
  };
  const title = t(`restriction.${name}.title`, params);
  const message = t(`restriction.${name}.message`, params);
  // Spreads one way onward over the fields of the answer: its label becomes the button, and its
  // action and route stand beside it.
  const leading = ({ label, action, route }: typeof findClass, metadata: object) => ({
    title,
    message,
    button: { label },
    action,
    route,
    metadata,
    trackEventType: name,
  });

  // Missed classes lead to the paywall page instead of to other classes, so this case comes before
  // the general one. The threshold goes both into the route and into the metadata.
  if (reason === 'too-many-missed') {
    const blockerThreshold = MISSED_CLASSES_LIMIT;
    const paywall = { slotId: slot?.id, blockerThreshold, origin: 'booking_restriction' };
    return leading(way('see_options', route('BookingPaywallFeedback', paywall)), {
      code: 'BOOKING_ABUSES_EXCEEDS_LIMIT',
      blockerThreshold,
    });
  }
  if (!limit) return leading(findClass, { code: `BOOKING_${name.toUpperCase()}` });
  // A reached limit repeats its texts and main action in the metadata and adds a second way, to
  // the page about usage.
  return {
    ...leading(findClass, {
      code: LIMIT_CODES[limit.per],
      type: name,
      title: { value: title },
      message: { value: message },
      primaryAction: findClass,
    }),
    secondaryAction: way('see_usage', route('CheckInUsage')),
  };
}

export const bookings: Resolvers = {
  Mutation: {
    bookingAttendance(_, { input }, context) {
      const slot = findSlot(input.slotId);
      // The input has the class id as text, hence `String`. For an unknown slot this is false too,
      // which is why the next line also asks for the slot.
      const isTrue =
        input.classId === String(slot?.gymClass.id) &&
        input.partnerId === slot?.partner.id &&
        input.productId === slot?.product.id;
      // Thrown before `book`, so contradictory input leaves no booking behind. An unknown slot
      // passes on to `book`, which refuses it with a reason the app can show.
      if (slot && !isTrue) throw badInput('Class, partner and product are not those of this slot.');
      const booked = book(context.world, context.member, input.slotId);
      if (!booked.ok) return { restriction: restriction(context, booked.reason, slot) };
      return {
        uniqueAttendanceIdentifier: booked.value.id,
        checkinBookingNotifications: remindersOf(context),
      };
    },

    cancelBookedAttendance(_, { uniqueAttendanceIdentifier }, context) {
      const cancelled = cancelBooking(context.world, context.member, uniqueAttendanceIdentifier);
      if (!cancelled.ok) {
        // The reason chooses the texts, with underscores for its hyphens, as in `restriction`.
        const key = `cancellation.${cancelled.reason.replaceAll('-', '_')}`;
        throw customError(`The booking cannot be cancelled: ${cancelled.reason}.`, {
          code: {
            titleLokalize: t(`${key}.title`),
            messageLokalize: t(`${key}.message`),
            buttonLokalize: t('class_slot_details.action.see_bookings'),
            action: 'navigate',
            route: route('Attendance'),
          },
        });
      }
      // A late cancellation succeeds as well, but its ending is recorded as 'LATE_CANCELED', and
      // the member gets another variant and description.
      const isLate = cancelled.value.ending?.as === 'LATE_CANCELED';
      return {
        variant: isLate ? 'informative' : 'success',
        title: say('cancellation.done.title'),
        description: say(`cancellation.done.${isLate ? 'late' : 'free'}`),
        button: action(t('restriction.action.find_class')),
        checkinBookingNotifications: remindersOf(context),
      };
    },
  },
};
