/*
 * Lays out the older tab around two loads, the bookings and the nearby partners, whose results are
 * shared by the sections. Gaining focus starts the bookings through getBookingHandler, which also
 * serves the tickets as refetch. Once both loads are done, shouldRecordFullDisplay lets LikelyNext
 * mount and is passed to the traces and the rating steps. A config flag picks what stands last,
 * the booking card or the no-booking ticket.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LikelyNext } from '@/components/stack';
import { useConfig } from '@/store';
import { BookingCardContainer } from '../bookings/booking-card-container';
import { CheckInTicket } from '../bookings/ticket-carousel';
import { spotlightOf, useBookingData } from '../bookings/use-bookings';
import { FastCheckin } from '../fast-checkin/fast-checkin';
import { NotificationCenter } from '../prompts/notification-center';
import { useRatingsObservabilityTracking } from '../prompts/ratings-observability';
import { AttendanceTraces } from '../screen/attendance-traces';
import { TabLayout } from '../screen/tab-layout';
import { TitleContainer } from '../screen/title';
import { send, useTabParams, useTrackings } from '../tracking';
import { useAttendanceCheckinWalkin } from '../walk-in/use-nearby-partners';
import { NoBookingTicket } from './no-booking-ticket';
import { WalkIn } from './walk-in';

interface PageViewProps {
  shouldTrackEvent: boolean;
  data: { hasBooking: boolean; hasWalkinPartners: boolean };
}

function AttendancePVTracker({ shouldTrackEvent, data }: PageViewProps) {
  const isFocused = useIsFocused();
  const { getCheckinAttendanceTrackings } = useTrackings();
  useEffect(() => {
    if (isFocused && shouldTrackEvent)
      send(getCheckinAttendanceTrackings(data).pvCheckinAttendance);
  });
  return null;
}

/**
 * Reports two steps for a push about rating a partner. The screen step is noted on mount and when
 * the push's ids change, the notification center step also when the partners or the loading state
 * change. The effect events keep the tracking functions out of the dependencies, so a new function
 * alone reports nothing.
 */
function useRatingPushSteps(hasWalkinPartners: boolean, childrenQueriesFinished: boolean) {
  // Without push details both ids are undefined, and the effects still run once on mount.
  const { partnerId, transactionalId } = useTabParams()?.pushPartnerDetails ?? {};
  const steps = useRatingsObservabilityTracking();
  const noteScreen = useEffectEvent(steps.trackCheckinAttendanceScreen);
  const noteCenter = useEffectEvent(steps.trackNotificationCenterRendered);
  useEffect(() => noteScreen(), [partnerId, transactionalId]);
  useEffect(
    () => noteCenter({ hasWalkinPartners, childrenQueriesFinished }),
    [partnerId, transactionalId, hasWalkinPartners, childrenQueriesFinished],
  );
}

/** The older check-in tab, which loads all data itself and passes it to its sections. */
export function CheckinAttendanceLegacy() {
  const isFocused = useIsFocused();
  const hasBookingCard = useConfig('enableNewAttendanceBookingCard');
  const [getBookingHandler, { data, error, loading, refresh, hasBooking }] = useBookingData();
  const nearby = useAttendanceCheckinWalkin();
  // A list that is missing and one that is empty both count as no partners.
  const hasWalkinPartners = Boolean(nearby.partners?.length);
  // With partners at hand the notification center waits for this to be true; without any it is
  // rendered at once, even while the bookings load.
  const shouldRecordFullDisplay = !loading && nearby.isSettled;

  useRatingPushSteps(hasWalkinPartners, shouldRecordFullDisplay);
  // Loads on each gain of focus, and also when the handler itself changes while the tab is
  // focused.
  useEffect(() => {
    if (isFocused) getBookingHandler();
  }, [isFocused, getBookingHandler]);

  return (
    <>
      <AttendancePVTracker
        shouldTrackEvent={hasBooking && hasWalkinPartners}
        data={{ hasBooking, hasWalkinPartners }}
      />
      {(!hasWalkinPartners || shouldRecordFullDisplay) && <NotificationCenter />}
      <TabLayout>
        <TitleContainer data={data} haveBookingsFailed={Boolean(error)} />
        <CheckInTicket {...{ data, error, loading, refresh }} refetch={getBookingHandler} />
        <WalkIn nearby={nearby} hasBooking={hasBooking} />
        <FastCheckin />
        {hasBookingCard ? (
          <BookingCardContainer loading={loading} bookingCard={spotlightOf(data)?.bookingCard} />
        ) : (
          <NoBookingTicket loading={loading} hasBooking={hasBooking} />
        )}
      </TabLayout>
      {shouldRecordFullDisplay && <LikelyNext screens={['Explore', 'Profile']} />}
      <AttendanceTraces shouldRecordFullDisplay={shouldRecordFullDisplay} />
    </>
  );
}
