/*
 * Starts, shows and cancels check-ins, and gives the registration form's link for a partner. The
 * world functions decide whether an action is allowed and return either a value or a reason. These
 * resolvers turn a value into a ticket or a feedback screen, and a reason into a CheckInError
 * answer, so refusals arrive as data and not as thrown errors.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { findBooking } from '../../world/attendance/booking-status';
import { cancelCheckIn, checkInBooking, walkIn } from '../../world/attendance/check-ins';
import { findCheckIn } from '../../world/attendance/visits';
import { findPartner, findProduct, partnerOf } from '../../world/catalogue/partners';
import { checkInError } from './refusals';
import { formOf } from './registration-link';
import { t } from './texts';
import { planChangeNotices, ticketOf } from './ticket';

export const checkIns: Resolvers = {
  Query: {
    checkInWalkInTransaction: (_, { input }, context) =>
      ticketOf(context, findCheckIn(context.world, context.member, input.transactionId)),

    registrationForm(_, { partnerId }, context) {
      const partner = findPartner(partnerId);
      return partner ? formOf(context, partner) : null;
    },
  },

  Mutation: {
    // On a refusal the product is looked up again just for the error's texts and actions; it may
    // be undefined, which checkInError accepts.
    checkInWalkIn(_, { input }, context) {
      const begun = walkIn(context.world, context.member, input);
      return begun.ok
        ? ticketOf(context, begun.value)
        : checkInError(context, begun.reason, findProduct(input.productId));
    },

    async checkInBooking(_, { input }, context) {
      const { world, member } = context;
      // The lookup is by member, and a booking that isn't found gives the same not-found as one
      // whose product is missing.
      const booking = findBooking(world, member, input.uniqueAttendanceIdentifier);
      const product = booking && findProduct(booking.productId);
      if (!booking || !product) return checkInError(context, 'not-found');
      // bookingId comes after the spread, so the id of the booking found above wins over a field
      // of that name in the input.
      const begun = checkInBooking(world, member, { ...input, bookingId: booking.id });
      if (!begun.ok) return checkInError(context, begun.reason, product);
      return {
        __typename: 'CheckInBooking',
        partner: partnerOf(product.partnerId),
        product,
        localNotifications: await planChangeNotices(context, begun.value, product),
      };
    },

    checkInCancellation(_, { input }, context) {
      const cancelled = cancelCheckIn(context.world, context.member, input.transactionId);
      if (!cancelled.ok) return checkInError(context, cancelled.reason);
      // A check-in made from a booking carries a bookingId and one from a walk-in doesn't; this
      // selects the matching subtitle.
      const kind = cancelled.value.bookingId ? 'booked' : 'walk_in';
      return {
        __typename: 'CheckInCancellation',
        feedbackType: 'INFORMATIVE',
        title: t('checkin_validation.canceled.title'),
        subtitle: t(`checkin_validation.canceled.subtitle.${kind}`),
        primaryButton: t('feedback.actions.home'),
      };
    },
  },
};
