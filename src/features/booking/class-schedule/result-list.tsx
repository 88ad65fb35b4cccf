/*
 * Loads the classes for the chosen place and filters and shows one of four things: placeholders,
 * an error, a notice that nothing was found, or the list. ResultList makes that choice, and
 * Classes draws the list, reports scrolling and opens the details of a pressed class. A change of
 * the filters in the store reaches the query through useClassSchedule, and the effect in
 * ResultList ends the trace that a press on a day began.
 */
import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { BookingPaywallBanner } from '@/components/booking-paywall-banner';
import { PartnerItem } from '@/components/result-item';
import { Box } from '@/design-system/kit';
import { classScheduleFilters } from '@/features/explore';
import { FlashList } from '@/platform/flash-list';
import { CLASS_SCHEDULE_TRACES, TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { useAppSelector } from '@/store';
import { GenericErrorAlert, NotFoundAlert } from './alerts';
import type { ScheduledClassFragment } from './documents.generated';
import { type ScheduleParams, useClassSchedule } from './queries';
import { ShimmerResultList } from './shimmers';
import { track } from './tracking';

/**
 * How far outside the screen rows are drawn, in points: about one class. More would delay the first
 * ones.
 */
const DRAW_DISTANCE = 150;

function Classes({
  items,
  partnerId,
}: {
  items: readonly ScheduledClassFragment[];
  partnerId: string;
}) {
  // Kept in a ref because no drawing depends on it, so a scroll doesn't render the list again.
  const lastOffset = useRef(0);
  const plan = useAppSelector(classScheduleFilters.getSelectedPlanOption);
  // This is -1 if every class is disabled and 0 if the first can be booked. In both cases the list
  // starts at its top; with two disabled classes in front it is 2, and the list starts at the
  // third.
  const firstBookable = items.findIndex(({ isDisabled }) => !isDisabled);

  function open(item: ScheduledClassFragment) {
    PerformanceTraces.startTracing(TRACES.CLASS_SLOT_DETAILS);
    track('CLASS_SELECTED', {
      partner_id: partnerId,
      class_id: item.classId,
      class_date: item.date,
      class_booking_window_start: item.bookingWindow?.opensAt,
      class_booking_window_end: item.bookingWindow?.closesAt,
      tag: item.featureTag?.translationKey,
      spots_available: String(item.availableSpots),
      attendance: item.attendance,
    });
    NavigationService.replace({
      name: 'ClassSlotDetails',
      params: { slotId: item.id, origin: 'class_schedule', plan: { id: plan?.id } },
    });
  }

  // Reports how far down the member has seen, which is the lower edge of the visible part. At
  // offset 300 with 600 visible that is 900, but content of 800 limits it to 800, since a list can
  // be pulled beyond its end.
  function trackScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const {
      contentOffset: { y },
      contentSize,
      layoutMeasurement,
    } = nativeEvent;
    // Only movement further down counts. The test against zero leaves out the negative offsets of
    // a list that is pulled beyond its top.
    if (y > lastOffset.current && y > 0) {
      track('CLASS_SCHEDULE_RESULT_SCROLL_DOWN', {
        scroll_y: Math.min(y + layoutMeasurement.height, contentSize.height),
        scroll_size: contentSize.height,
      });
    }
    // Stored after upward scrolls too, so the next one is compared with where the list was left
    // and not with the deepest point.
    lastOffset.current = y;
  }

  return (
    <FlashList
      testID="class-schedule-list"
      data={items}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={BookingPaywallBanner}
      drawDistance={DRAW_DISTANCE}
      // Without this the list starts at its top, where the banner also shows.
      initialScrollIndex={firstBookable > 0 ? firstBookable : undefined}
      onScrollEndDrag={trackScroll}
      renderItem={({ item, index }) => (
        <Box pl="medium" pt="large">
          <PartnerItem
            {...item}
            divided={index < items.length - 1}
            shouldRenderAvatar={false}
            onPress={() => open(item)}
          />
        </Box>
      )}
      contentContainerStyle={{ paddingBottom: 40 }}
    />
  );
}

interface ResultListProps {
  params: ScheduleParams;
  areFiltersKnown: boolean;
  /** Loads the classes without showing them, because the rest of the screen is not ready. */
  isHeldBack: boolean;
}

export function ResultList({ params, areFiltersKnown, isHeldBack }: ResultListProps) {
  const { data, error, loading, refetch, refresh } = useClassSchedule(params, {
    skip: !areFiltersKnown,
  });

  // Depends on the data as well as on loading, so that a new answer also ends the trace if loading
  // itself didn't change between two renders.
  useEffect(() => {
    if (!loading)
      PerformanceTraces.stopTracing(CLASS_SCHEDULE_TRACES.CLASS_SCHEDULE_CLICK_IN_CALENDAR);
  }, [loading, data]);

  // The order matters. Placeholders come before the error, so a retry that is loading hides the
  // old failure, and the error comes before the empty check, so a failed request isn't shown as a
  // lack of classes.
  if (isHeldBack || loading) return <ShimmerResultList />;
  if (error) return <GenericErrorAlert {...{ error, refetch, refresh }} />;
  if (!data?.length) return <NotFoundAlert params={params} />;
  return <Classes items={data} partnerId={params.partnerId} />;
}
