import { useAutoRefresh } from '@/components/hooks';
import { useLazyQuery, useQuery } from '@/session/graphql';
import {
  AttendanceCheckinBookingDocument,
  type AttendanceCheckinBookingQuery,
} from './documents.generated';

export type BookingData = AttendanceCheckinBookingQuery;

const variables = { input: { showAllWalkInStatus: true, inComponentFeedback: true } };

export function spotlightOf(data: BookingData | undefined) {
  const spotlight = data?.bookingSpotlight;
  return spotlight?.__typename === 'BookingSpotlightData' ? spotlight : undefined;
}

/** Whether the desk has yet to answer a check-in, or a partner a booking. */
export const isWaiting = (data: BookingData | undefined) =>
  Boolean(
    data?.attendanceCheckinBooking?.some(
      ({ status, action }) =>
        status?.endsWith('PENDING') || (status === 'RESERVED' && action === 'AttendanceCompleted'),
    ),
  );

/** Reads only what another section has fetched: sends no request and never fails. */
export function useKeptBookings() {
  return useQuery(AttendanceCheckinBookingDocument, { variables, fetchPolicy: 'cache-only' });
}

/** The member's bookings. All sections share one cached answer and one request. */
export function useAttendanceCheckinBooking() {
  return useQuery(AttendanceCheckinBookingDocument, {
    variables,
    notifyOnNetworkStatusChange: true,
  });
}

/** The bookings for the older tab, which decides when to load them. */
export function useBookingData() {
  const [run, bookings] = useLazyQuery(AttendanceCheckinBookingDocument, {
    variables,
    fetchPolicy: 'network-only',
  });
  useAutoRefresh(bookings, { isWaiting: isWaiting(bookings.data) });
  const { data, error, loading, refresh } = bookings;
  const hasBooking = Boolean(data?.attendanceCheckinBooking?.length);
  return [run, { data, error, refresh, hasBooking, loading: loading || !(data || error) }] as const;
}
