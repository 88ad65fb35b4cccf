/*
 * Turns links about class bookings and their payment into visits of the slot and feedback screens.
 * featureLink parses the query, calls visit and passes what it throws to onError. The attendance
 * link needs a member; the two feedback links and the slot link also open for somebody signed out.
 */
import { errorReports } from '@/platform/error-reports';
import { TRACES } from '@/shell/constants';
import { getParams, PerformanceTraces } from '@/shell/helpers';
import { logger } from '@/shell/reporting';
import { decodeAddress } from './addresses';
import { featureLink, type Query, reportAs } from './feature-link';

/**
 * Without onError, a failure here reaches the caller of the callback.
 */
export const attendance = featureLink({
  path: /\/attendance\/booking/,
  type: 'attendance',
  forPlatformUsers: true,
  visit: ({ query: { unique_attendance_identifier: uniqueAttendanceIdentifier } }) => ({
    screen: 'ClassSlotDetails',
    params: { uniqueAttendanceIdentifier, origin: 'deeplink' },
  }),
});

const checkoutStatuses = ['success', 'error', 'pending', 'cancel'];

/**
 * The reason goes into both the message and the data. Query parameters that aren't named here stay
 * out of the report.
 */
function reportFailedCheckout({ error_reason: errorReason, ...query }: Query) {
  const { slotId, status, origin, reference, correlation_id: correlationId } = query;
  errorReports.captureException(
    new Error(
      `Booking Paywall Checkout Feedback deeplink with error status. Reason: ${errorReason}`,
    ),
    { data: { slotId, status, origin, reference, errorReason, correlationId } },
  );
}

export const bookingPaywallCheckoutFeedback = featureLink({
  path: /^\/booking-paywall-checkout-feedback/,
  type: 'booking-paywall-checkout-feedback',
  visit({ query }) {
    // A missing status becomes an empty string, which fails the check below like any unknown word.
    const { slotId, status = '', origin } = query;
    if (!checkoutStatuses.includes(status)) {
      // featureLink catches this and hands it to onError, so status=done is reported and opens no
      // screen.
      throw new Error('Invalid status provided for booking paywall checkout feedback deeplink.');
    }
    // The failed payment is reported, yet the visit goes on and the feedback screen opens with the
    // status error.
    if (status === 'error') reportFailedCheckout(query);
    return {
      screen: 'BookingPaywallCheckoutFeedback',
      params: { slotId, status, origin },
      event: { type: 'booking_paywall_checkout_feedback', slot_id: slotId, origin, status },
    };
  },
  onError: reportAs('Booking Paywall Checkout Feedback deeplink service error.'),
});

export const bookingPaywallFeedback = featureLink({
  path: /^\/booking-paywall-feedback/,
  type: 'booking-paywall-feedback',
  visit: ({ query: { slotId } }) => ({
    screen: 'BookingPaywallFeedback',
    params: { slotId, origin: 'deeplink' },
    event: { type: 'booking_paywall_feedback', slot_id: slotId },
  }),
  onError: reportAs('Booking Paywall Feedback deeplink service error.'),
});

export const slotDetail = featureLink({
  path: /\/slot-detail/,
  type: 'class-slot-detail',
  visit({ path }) {
    PerformanceTraces.startTraceWithAttributes(TRACES.SHOW_SLOT_DETAIL, [
      { key: 'origin', value: 'deeplink' },
    ]);
    // The path is decoded before it is parsed, so encoded separators count as well. The link's own
    // origin isn't used: slotId=5&origin=x opens slot 5 with the origin deep_link.
    const { slotId, uniqueAttendanceIdentifier } = getParams(decodeAddress(path));
    return {
      screen: 'ClassSlotDetails',
      params: { slotId, uniqueAttendanceIdentifier, origin: 'deep_link' },
    };
  },
  onError: (error) => logger.error('Slot detail deeplink', { error }),
});
