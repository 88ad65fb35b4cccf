import { useKeptTrue } from '@/components/hooks';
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

/** Whatever another section has fetched; never asks, and so never fails. */
export function useKeptBookings() {
  return useQuery(AttendanceCheckinBookingDocument, { variables, fetchPolicy: 'cache-only' });
}

/** All who watch share one answer, and one request while there is none. */
export function useAttendanceCheckinBooking() {
  return useQuery(AttendanceCheckinBookingDocument, {
    variables,
    notifyOnNetworkStatusChange: true,
  });
}

/** For the older tab, which asks when it chooses to. */
export function useBookingData() {
  const [run, bookings] = useLazyQuery(AttendanceCheckinBookingDocument, {
    variables,
    fetchPolicy: 'network-only',
  });
  useKeptTrue(bookings);
  const { data, error, loading } = bookings;
  const hasBooking = Boolean(data?.attendanceCheckinBooking?.length);
  return [run, { data, error, hasBooking, loading: loading || !(data || error) }] as const;
}
