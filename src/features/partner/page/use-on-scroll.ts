/*
 * Ties five view references to one scroll offset and gives each its own event. The peak hours and
 * activities report with the page's record, the three ratings views with the ratings record.
 */
import { useInView } from '@/components/in-view';
import type { LiveValue } from '@/platform/live-values';
import { type TrackingRef, trackRecord } from '../tracking';
import type { PartnerDetailsQuery } from './documents.generated';

interface Watched {
  contextValueRef: TrackingRef;
  ratingsEventDataRef: TrackingRef;
  scrollYSharedValue: LiveValue<number>;
  data: PartnerDetailsQuery;
}

/** References for the lower sections. An event is sent when the member has scrolled to one. */
export function useOnScroll({
  contextValueRef,
  ratingsEventDataRef,
  scrollYSharedValue: offset,
  data,
}: Watched) {
  // The id may be missing at every step of this path; null becomes undefined as well, so the event
  // has one form of "no id".
  const summaryId = data.partner?.reviews?.reviewsSummary?.id ?? undefined;

  // The watchers are set up on every render, even for sections that aren't shown, because hooks
  // can't be conditional.
  const [partnerPeakHoursViewRef] = useInView(offset, () =>
    trackRecord('partner_peak_hours_inspected', contextValueRef),
  );
  const [partnerRatingsDetailsRef] = useInView(offset, () =>
    trackRecord('partner_ratings_details_view', ratingsEventDataRef),
  );
  const [partnerReviewsSummaryRef] = useInView(offset, () =>
    trackRecord('partner_ratings_summary_view', ratingsEventDataRef, { summary_id: summaryId }),
  );
  const [partnerReviewsAndSummaryBoxRef] = useInView(offset, () =>
    trackRecord('partner_ratings_and_summary_box_view', ratingsEventDataRef),
  );
  const [activitiesViewRef] = useInView(offset, () =>
    trackRecord('partner_activities_inspected', contextValueRef),
  );

  // `Sections` takes out two of these by name and passes the rest on as props, so a new reference
  // here also reaches `RatingsAndReviews`.
  return {
    partnerPeakHoursViewRef,
    partnerRatingsDetailsRef,
    partnerReviewsSummaryRef,
    partnerReviewsAndSummaryBoxRef,
    activitiesViewRef,
  };
}
