/*
 * Draws the ratings page of one partner as a single recycled list. The hook useScrollContentItems
 * supplies an array of items, and Item picks the component for each by its kind. A failure of the
 * rating query takes the place of the whole list, while a failure of the reviews is drawn as one
 * row, so the rating stays readable. The scroll offset of the list flows into a live value that
 * the gradient header receives.
 */
import { getErrorCause, NetworkOrUnknownErrorAlert } from '@/components/error-boundary';
import { FailedToLoad } from '@/components/feedback';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { BottomSheetHost } from '@/components/sheets';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, useNivra } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { FlashList } from '@/platform/flash-list';
import { useLiveValue } from '@/platform/live-values';
import { useTranslation } from '@/shell/i18n';
import { type TrackingRef, useTrackingRef, useTrackView } from '../tracking';
import type { ContentItem, RatedPartner } from './content-items';
import { PartnerRatingsDetails, PartnerRatingsDetailsSkeleton } from './ratings-details';
import { Review, ReviewSkeleton } from './review';
import { ReviewsListTitle, ReviewsListTitleSkeleton, Summary, SummarySkeleton } from './sections';
import { useScrollContentItems } from './use-scroll-content-items';

interface ItemProps {
  item: ContentItem;
  partner: RatedPartner | null | undefined;
  trackEventDataRef: TrackingRef;
  /**
   * The failure and its two callbacks belong to the reviews query alone; Item gathers them under
   * the name reviews and needs them for the failure row.
   */
  reviewsFailure: unknown;
  retryReviews: () => void;
  refreshReviews: () => unknown;
}

/**
 * The loading flag sits inside the item, so a skeleton and the content that replaces it share one
 * kind. Because keys and recycling types are derived from the kind, 'details', 'summary' and
 * 'title' keep their row when loading ends.
 */
function Item({ item, partner, trackEventDataRef, ...reviews }: ItemProps) {
  switch (item.kind) {
    case 'details':
      if (item.loading) return <PartnerRatingsDetailsSkeleton />;
      return (
        <PartnerRatingsDetails rating={partner?.rating} trackEventDataRef={trackEventDataRef} />
      );
    // The partner can still be null or undefined here; Summary then gets undefined and draws its
    // empty variant.
    case 'summary':
      if (item.loading) return <SummarySkeleton />;
      return (
        <Summary
          summary={partner?.reviews?.reviewsSummary?.summary}
          name={partner?.name}
          trackEventDataRef={trackEventDataRef}
        />
      );
    case 'title':
      if (item.loading) return <ReviewsListTitleSkeleton hideBanner={item.hideBanner} />;
      return <ReviewsListTitle hideBanner={item.hideBanner} />;
    case 'review':
      return <Review review={item.review} partnerName={partner?.name} />;
    case 'placeholder':
      return <ReviewSkeleton />;
    case 'failure':
      return (
        <FailedToLoad
          error={reviews.reviewsFailure}
          onRetry={reviews.retryReviews}
          refresh={reviews.refreshReviews}
        />
      );
  }
}

/** A key of their own for the elements above the reviews, because the list must not reuse them. */
const keyOf = (item: ContentItem, place: number) =>
  item.kind === 'review' || item.kind === 'placeholder' ? `${item.kind} ${place}` : item.kind;

function PartnerRatings({ route: { params } }: ScreenProps<'PartnerRatings'>) {
  useTranslation(['partner_reviews', 'partner_page', 'ratings', 'explore_ux']);
  const { spacing } = useNivra();
  // Written by the list's onScroll, throttled to 16 ms. While the alert is shown no list is
  // mounted, so nothing updates it.
  const scrollY = useLiveValue(0);
  const { partner, data, failure, retry, refresh, onEndReached, ...reviews } =
    useScrollContentItems(params.partnerId);

  // One ref serves the screen's own view event and the rows, which hand it on to their events, so
  // they share the same partner data.
  const trackEventDataRef = useTrackingRef({
    screen: 'partner_ratings',
    partner_id: params.partnerId,
  });
  useTrackView('PV_partner_ratings', trackEventDataRef);

  // Keys of reviews and placeholders hold their place in the data, not an id: the item at index 2
  // is "review 2" or "placeholder 2". getItemType limits reuse to rows of the same kind. The next
  // page is asked for when the end is within half a visible list length, and onEndReached may fire
  // repeatedly, which the hook's loadMore has to tolerate.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <BottomSheetHost>
        <Box flex={1} bg="white">
          <GradientHeader
            scrollYSharedValue={scrollY}
            headerComponent={
              <NavigationHeader background="transparent" title={partner?.name} numberOfLines={1} />
            }
          />
          {failure ? (
            <NetworkOrUnknownErrorAlert
              errorCause={getErrorCause(failure)}
              onRefresh={retry}
              refresh={refresh}
            />
          ) : (
            <FlashList
              data={data}
              keyExtractor={keyOf}
              getItemType={({ kind }) => kind}
              renderItem={({ item }) => (
                <Item {...{ item, partner, trackEventDataRef, ...reviews }} />
              )}
              onEndReached={onEndReached}
              onEndReachedThreshold={0.5}
              onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
              scrollEventThrottle={16}
              maintainVisibleContentPosition={{ disabled: true }}
              contentContainerStyle={{ paddingBottom: spacing.xlarge }}
              testID="PartnerRatings_List"
            />
          )}
        </Box>
      </BottomSheetHost>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(PartnerRatings);
