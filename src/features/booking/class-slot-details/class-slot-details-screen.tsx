/*
 * Shows one class slot: header, tag, sections and a footer of actions, drawn from the details that
 * useSlotDetails returns, with a shimmer until they are there. The booking status steers what
 * happens around them: it ends the booking trace, scrolls to the top, mounts the status watch and
 * lets a store review be requested. The outer component reads the route and stops the opening
 * traces, while the inner one holds the state that is dropped when the key changes.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useSharedValue } from 'react-native-reanimated';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { useScreenReader } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { STORE_REVIEW_FLOW, StoreReviewBottomSheetExperiment } from '@/features/engagement';
import type { ScreenProps } from '@/navigation/routes';
import { accessibility } from '@/platform/accessibility';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { loadNamespaces, TextsSuspense, useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { ownWordsOf, trackParamsOf } from '../server-records';
import { NotificationContainer } from './family-member-notice';
import { ClassSlotDetailsFooter } from './footer/footer';
import { ClassSlotDetailsHeader, ClassSlotDetailsNavigationHeader } from './header/header';
import { ClassSlotDetailsTag } from './header/tag';
import { readSlotParams, type SlotParams } from './route-params';
import { ScrollContent } from './scroll-content';
import { ClassSlotDetailsSections } from './sections/sections';
import { ClassSlotDetailsShimmer } from './shimmer';
import { BookingStatusWatch } from './status/booking-status-watch';
import { useSlotDetails } from './use-slot-details';

const NAMESPACES = ['booking', 'explore_ux', 'walkin', 'class_schedule'] as const;

/**
 * Loads the same namespaces that Slot translates from, so that a caller can have the texts ready
 * before the first render.
 */
export const prepare = () => loadNamespaces(NAMESPACES);

const ClassSlotDetailsStoreReviewModal = ({ bookingStatus }: { bookingStatus?: string | null }) => (
  <StoreReviewBottomSheetExperiment
    flow={STORE_REVIEW_FLOW.BOOKING}
    canRequest={bookingStatus === 'RESERVED'}
  />
);

function Slot({ params }: { params: SlotParams }) {
  const { t } = useTranslation(NAMESPACES);
  const {
    details,
    uniqueAttendanceIdentifier,
    defaultTrackData,
    refetch,
    refresh,
    onConfirmBookingCompleted,
  } = useSlotDetails(params);
  const hasScreenReader = useScreenReader();
  // Goes to both the scroll content and the navigation header, so that the header can follow the
  // scrolling without a React render at each step.
  const offset = useSharedValue(0);
  const scrollView = useRef<Animated.ScrollView>(null);
  // Set from the sections through onMapsBottomSheetDismiss. It hides the content from screen
  // readers only, never from sight, and has no effect while no screen reader is on.
  const [isHidden, setIsHidden] = useState(false);
  /** The booking whose approval time has run out. */
  const [expired, setExpired] = useState<{ id?: string }>();
  const status = details?.bookingStatus;

  useEffect(() => {
    // A booking may first wait for approval or be reserved at once, so either status ends the
    // trace. The effect also runs when the screen opens on a slot that is already booked.
    if (status === 'PENDING' || status === 'RESERVED') {
      PerformanceTraces.stopTracing(TRACES.CLASS_SLOT_DETAILS_CONFIRM_BOOKING);
    }
    // With a screen reader on, the content stays where it is, so that the user doesn't lose their
    // place.
    if (status === 'RESERVED' && !hasScreenReader)
      scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [status, hasScreenReader]);

  // This return has to stay below the hooks above, because React needs them in the same order with
  // and without details.
  if (!details) return <ClassSlotDetailsShimmer />;

  function onCountdownExpire() {
    accessibility.announce(
      t(
        'accessibility.class_slot_details.tag.pending.approval_time_expired_accessibility_feedback',
      ),
    );
    // Setting the expired booking below unmounts BookingStatusWatch, so this refetch asks for the
    // status at the moment the time runs out.
    refetch();
    setExpired({ id: uniqueAttendanceIdentifier });
  }

  const { heading, tag, sections, footer, shareParams } = details;
  // The partner name from the route wins; the title in the heading is used only when the route has
  // none. The sections get these facts with the origin 'unknown' in place of an empty or absent
  // one.
  const facts = {
    slotId: params.slotId,
    origin: params.origin,
    partnerId: heading?.navigationHeader?.partnerId,
    partnerName: params.partnerName ?? ownWordsOf(t, heading?.navigationHeader?.title?.value),
    uniqueAttendanceIdentifier,
    shareParams,
    refresh,
  };
  // Keeping the identifier instead of a plain flag lets a later booking be watched again: after
  // 'a' has expired, a PENDING booking 'b' still mounts the watch. The check for undefined is
  // needed for a booking without an identifier, which would otherwise count as expired from the
  // start.
  const hasExpired = expired !== undefined && expired.id === uniqueAttendanceIdentifier;
  const trackEnd = () =>
    trackEvent('class_slot_details_scroll_untill_the_end', {
      ...defaultTrackData,
      ...trackParamsOf(sections),
    });

  return (
    <SafeAreaView insets={{ bottom: true }}>
      <View
        style={{ flex: 1 }}
        aria-hidden={isHidden && hasScreenReader}
        testID="class-slot-details"
      >
        <ClassSlotDetailsNavigationHeader
          scrollYSharedValue={offset}
          heading={heading}
          facts={facts}
          defaultTrackData={defaultTrackData}
        />
        <ScrollContent ref={scrollView} offset={offset} onEndReached={trackEnd}>
          <WhatCanBeDrawn data={details}>
            <ClassSlotDetailsHeader heading={heading} />
            <ClassSlotDetailsTag
              tag={tag}
              defaultTrackData={defaultTrackData}
              onCountdownExpire={onCountdownExpire}
            />
            <ClassSlotDetailsSections
              sections={sections?.items}
              facts={{ ...facts, origin: facts.origin || 'unknown' }}
              defaultTrackData={defaultTrackData}
              onMapsBottomSheetDismiss={setIsHidden}
            />
          </WhatCanBeDrawn>
        </ScrollContent>
        <ClassSlotDetailsFooter
          footer={footer}
          facts={facts}
          autoCheckIn={params.autoCheckIn}
          autoCancelBooking={params.autoCancelBooking}
          defaultTrackData={defaultTrackData}
          onConfirmBookingCompleted={onConfirmBookingCompleted}
        />
      </View>
      {status === 'PENDING' && !hasExpired && (
        <BookingStatusWatch
          refetch={refetch}
          uniqueAttendanceIdentifier={uniqueAttendanceIdentifier}
          defaultTrackData={defaultTrackData}
        />
      )}
      <TextsSuspense fallback={null}>
        <NotificationContainer />
      </TextsSuspense>
      <ClassSlotDetailsStoreReviewModal bookingStatus={status} />
    </SafeAreaView>
  );
}

function ClassSlotDetails({ route }: ScreenProps<'ClassSlotDetails'>) {
  const params = readSlotParams(route.params);
  // The effect sits outside the keyed Slot, so these traces are stopped once per mounted screen
  // and not again when another class replaces the first.
  useEffect(() => {
    PerformanceTraces.stopTraces([TRACES.CLASS_SLOT_DETAILS, TRACES.SHOW_SLOT_DETAIL]);
  }, []);
  // The key resets the screen when a link opens another class on it.
  return <Slot key={`${params.slotId} ${params.uniqueAttendanceIdentifier}`} params={params} />;
}

export default withNivraRebrandV3Theme(ClassSlotDetails);
