import { useAutoRefresh } from '@/components/hooks';
import { useTicketNews } from '@/features/checkin';
import { type QueryState, useLazyQuery, useQuery } from '@/session/graphql';
import {
  AttendanceCheckinBookingDocument,
  type AttendanceCheckinBookingQuery,
} from './documents.generated';
import { withNews } from './with-news';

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

/** Adds what the app has heard of a check-in since the bookings were requested. */
function useLatest<
  Query extends Pick<
    QueryState<BookingData, Record<string, never>>,
    'data' | 'error' | 'answeredAt'
  >,
>(query: Query): Query {
  const news = useTicketNews();
  if (!news || news.heardAt <= (query.answeredAt() ?? 0)) return query;
  const data = withNews(query.data, news);
  return { ...query, data, error: data ? undefined : query.error };
}

/** The member's bookings. All sections share one cached answer and one request. */
export function useAttendanceCheckinBooking() {
  return useLatest(
    useQuery(AttendanceCheckinBookingDocument, { variables, notifyOnNetworkStatusChange: true }),
  );
}

/** The bookings for the older tab, which decides when to load them. */
export function useBookingData() {
  const [run, query] = useLazyQuery(AttendanceCheckinBookingDocument, {
    variables,
    fetchPolicy: 'network-only',
  });
  const bookings = useLatest(query);
  useAutoRefresh(bookings, { isWaiting: isWaiting(bookings.data) });
  const { data, error, loading, refresh } = bookings;
  const hasBooking = Boolean(data?.attendanceCheckinBooking?.length);
  return [run, { data, error, refresh, hasBooking, loading: loading || !(data || error) }] as const;
}
