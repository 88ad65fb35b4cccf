/*
 * Puts the sections of the newer tab in order. The tickets and the spotlight card read the
 * bookings through the same hook, but only TitleAndTickets sets up the reloads, on refocus and
 * through useAutoRefresh, which is also told whether the bookings are waiting.
 */
import { useAutoRefresh, useOnRefocus } from '@/components/hooks';
import { BookingCardContainer } from '../bookings/booking-card-container';
import { CheckInTicket } from '../bookings/ticket-carousel';
import { isWaiting, spotlightOf, useAttendanceCheckinBooking } from '../bookings/use-bookings';
import { FastCheckin } from '../fast-checkin/fast-checkin';
import { TabLayout } from '../screen/tab-layout';
import { TitleContainer } from '../screen/title';
import { WalkIn } from './walk-in';

function TitleAndTickets() {
  const bookings = useAttendanceCheckinBooking();
  const { data, error, loading, refetch, refresh } = bookings;
  useOnRefocus(refetch);
  useAutoRefresh(bookings, { isWaiting: isWaiting(data) });
  return (
    <>
      <TitleContainer data={data} haveBookingsFailed={Boolean(error)} />
      <CheckInTicket {...{ data, error, loading, refetch, refresh }} />
    </>
  );
}

/**
 * The card counts as loading only until there is data or an error. A failed query therefore ends
 * the loading state, and a reload with data at hand doesn't bring it back.
 */
function Spotlight() {
  const { data, error } = useAttendanceCheckinBooking();
  return (
    <BookingCardContainer loading={!data && !error} bookingCard={spotlightOf(data)?.bookingCard} />
  );
}

/** The newer check-in tab. Each section loads its own data, so none waits for another. */
export function CheckinAttendance() {
  return (
    <TabLayout>
      <TitleAndTickets />
      <WalkIn />
      <FastCheckin />
      <Spotlight />
    </TabLayout>
  );
}
