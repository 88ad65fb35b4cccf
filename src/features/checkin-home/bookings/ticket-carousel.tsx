/*
 * Shows the member's bookings as a carousel, an error card when the request failed, or nothing
 * when there are none. The index last snapped to picks the current booking, which drives both the
 * dots and the report that a booking was viewed. That report also hands the spotlight's
 * notifications over for handling. The trace of showing bookings ends on every outcome: through an
 * effect for an error or an empty answer, through layout when tickets are drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Carousel, Dots } from '@/components/carousel';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { Box, useNivra } from '@/design-system/kit';
import { SelectActivitiesContainer } from '@/features/engagement';
import { useCIBLocalNotifications } from '@/features/notifications';
import { errorReports } from '@/platform/error-reports';
import { os } from '@/platform/os';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { ErrorFeedback } from '../cards/in-component-feedback';
import { send, useTrackings } from '../tracking';
import { noteSpotlight, Ticket } from './ticket';
import { type BookingData, spotlightOf } from './use-bookings';

interface CheckInTicketProps {
  data: BookingData | undefined;
  error: unknown;
  loading: boolean;
  refetch: () => unknown;
  refresh: () => unknown;
}

/**
 * Puts the attribute on first, while the trace is still running.
 */
function endTrace(hasBooking: boolean) {
  PerformanceTraces.putAttribute(TRACES.SHOW_BOOKINGS, 'hasBooking', String(hasBooking));
  PerformanceTraces.stopTracing(TRACES.SHOW_BOOKINGS);
}

/** Today's tickets, side by side. */
export function CheckInTicket({ data, error, loading, refetch, refresh }: CheckInTicketProps) {
  const { t } = useTranslation('attendance');
  const { width } = useWindowDimensions();
  const { spacing } = useNivra();
  const isFocused = useIsFocused();
  const { getCheckInTicketTrackings } = useTrackings();
  const { handleNotifications } = useCIBLocalNotifications();
  const asksActivities = useConfig('enableSelectActivitiesCheckinTab');
  const [snappedTo, setSnappedTo] = useState(0);
  const bookings = data?.attendanceCheckinBooking ?? [];
  const count = bookings.length;
  // The list can get shorter after a swipe, so the index is held within it: snapped to 2 with 2
  // bookings left gives 1. An empty list gives -1, and `booking` is then undefined.
  const shown = Math.min(snappedTo, count - 1);
  const booking = bookings[shown];
  const spotlight = spotlightOf(data);

  // An effect event reads the latest trackings and handlers without being a dependency, so a new
  // function from a hook doesn't cause another report.
  const noteViewed = useEffectEvent(() => {
    if (!booking) return;
    noteSpotlight('Booking in Spotlight Viewed', {
      currentBooking: booking.uniqueAttendanceIdentifier,
    });
    send(getCheckInTicketTrackings({ booking }).bookingInSpotlightWidget);
    // Reached only with a booking on screen, so notifications that come without any booking aren't
    // handled here.
    if (spotlight?.notifications) handleNotifications(spotlight.notifications);
  });
  // Reports when the tab gains focus and again when the booking, the count or the spotlight
  // changes while it has focus. Objects are compared by identity, so a new object for the same
  // ticket counts as a change.
  useEffect(() => {
    if (isFocused) noteViewed();
  }, [isFocused, booking, count, spotlight]);

  // An empty list counts only once loading is over, or the trace would end before the answer
  // arrives. As a boolean it makes the effect run on a change of outcome, not for each new error
  // object.
  const endsEmpty = Boolean(error) || (count === 0 && !loading);
  useEffect(() => {
    if (endsEmpty) endTrace(false);
  }, [endsEmpty]);

  // The error for which the member has pressed "Try again". Its card stays, with a loading button,
  // until there is a new answer.
  const [retried, setRetried] = useState<unknown>();
  async function retry() {
    errorReports.addBreadcrumb({
      category: 'attendance.spotlight.feedback',
      message: 'Trying to refetch the booking in spotlight.',
    });
    setRetried(error);
    await refetch();
    setRetried(undefined);
  }

  // A current error goes before the retried one, and either hides the carousel even when there are
  // bookings in `data`.
  const failure = error ?? retried;
  if (failure)
    return <ErrorFeedback error={failure} refetch={retry} refresh={refresh} isLoading={loading} />;
  // Also covers the first load, when there is no answer yet. The trace keeps running in that case.
  if (count === 0) return null;
  // Slides are narrower than the window by `spacing.xxlarge`. Each ticket has its own
  // `WhatCanBeDrawn` around it, separate from its neighbours. The dots need at least two tickets.
  return (
    <Box testID="CheckInTicket" onLayout={() => endTrace(true)} pb="small">
      <Carousel
        renderAll
        data={bookings}
        itemWidth={width - spacing.xxlarge}
        inactiveSlideScale={0.95}
        keyExtractor={(item) => item.uniqueAttendanceIdentifier}
        renderItem={({ item, index }) => (
          <WhatCanBeDrawn data={item}>
            <Ticket item={item} index={index} listLength={count} />
          </WhatCanBeDrawn>
        )}
        onSnapToItem={setSnappedTo}
        role="group"
        accessible={os === 'android'}
        accessibilityLabel={t('accessibility.check_in_ticket.total_of_items', {
          total_items: count,
        })}
      />
      {count > 1 && (
        <Box pb={asksActivities ? 'xsmall' : 'zero'}>
          <Dots length={count} current={shown} color="medium" />
        </Box>
      )}
      {asksActivities && <SelectActivitiesContainer data={data} source="CHECKIN_TAB" />}
    </Box>
  );
}
