/*
 * Gathers the data of the ratings screen from two queries, one for the partner's rating and one
 * for the paged reviews. Both results go into contentItemsOf, which returns the items to draw,
 * while errors and reload functions are returned beside them. The reviews query is skipped when
 * its remote switch is off. Paging depends on a ref that remembers which list was already
 * extended.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useQuery } from '@/session/graphql';
import { useConfig } from '@/store';
import { contentItemsOf, PER_PAGE, type RatedPartner } from './content-items';
import { PartnerRatingDocument, PartnerReviewsDocument } from './documents.generated';

/**
 * An error counts once loading has ended without a histogram, so a failed reload leaves earlier
 * ratings on screen. Since a refetch sets loading again, the alert gives way during a retry.
 */
function useGetPartnerRating(id: string) {
  const { data, previousData, loading, error, refetch, refresh } = useQuery(PartnerRatingDocument, {
    variables: { filters: { id } },
    fetchPolicy: 'cache-and-network',
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
  });
  const partner: RatedPartner | null | undefined = (data ?? previousData)?.partner;
  // The average alone, which the partner page leaves in the cache, is not enough to show the
  // screen.
  const failure = loading || partner?.rating?.histogram ? undefined : error;
  return { partner, loading, failure, refetch, refresh };
}

/**
 * After the first request the policy becomes cache-first, so that a page added to the cache does
 * not set off another request for page 1.
 */
function useGetPartnerReviews(partnerId: string, isEnabled: boolean) {
  const { data, loading, error, refetch, refresh, fetchMore } = useQuery(PartnerReviewsDocument, {
    variables: { filters: { partnerId }, page: 1, perPage: PER_PAGE },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    skip: !isEnabled,
  });
  const reviews = data?.partnerReviews ?? undefined;
  const [hasMore, setHasMore] = useState(true);
  // Undefined means free, 'asking' means a request is running, and a list means that this very
  // array was already extended. The comparison is by identity, so a newly rendered array opens the
  // way again.
  const extended = useRef<typeof reviews | 'asking'>(undefined);

  /**
   * Loads the next page, once for each list that is shown: the client loses an answer if the next
   * request starts before it was rendered.
   */
  async function loadMore() {
    if (!reviews || !hasMore || extended.current === 'asking' || extended.current === reviews) {
      return;
    }
    extended.current = 'asking';
    // Two full pages give page 3. Rounding up counts a partly filled page as asked for: one and a
    // half pages also lead to page 3.
    const page = Math.ceil(reviews.length / PER_PAGE) + 1;
    const answer = await fetchMore({ variables: { page } });
    // After an error the same list may be tried again. An answer without reviews ends the paging
    // instead.
    extended.current = answer.error ? undefined : reviews;
    if (!answer.error && !answer.data?.partnerReviews?.length) setHasMore(false);
  }

  const failure = loading ? undefined : error;
  return { reviews, loading, failure, refetch, refresh, hasMore, loadMore };
}

export function useScrollContentItems(partnerId: string) {
  const hasReviewsList = useConfig('enablePartnerReviewsListReviews');
  const { height: windowHeight } = useWindowDimensions();
  const rating = useGetPartnerRating(partnerId);
  const list = useGetPartnerReviews(partnerId, hasReviewsList);
  const { partner, loading: isRatingLoading } = rating;
  const { reviews, loading, hasMore, loadMore } = list;

  const data = contentItemsOf({
    partner,
    isRatingLoading,
    hasReviewsList,
    reviews,
    areReviewsLoading: loading,
    haveReviewsFailed: Boolean(list.failure),
    hasMore,
    windowHeight,
  });

  // Starts both requests without waiting for them, leaving out the reviews when their list is off.
  function retry() {
    rating.refetch();
    if (hasReviewsList) list.refetch();
  }

  // Settles when both reloads have; a disabled list contributes a plain false, which Promise.all
  // accepts.
  function refresh() {
    return Promise.all([rating.refresh(), hasReviewsList && list.refresh()]);
  }

  return {
    partner,
    data,
    failure: rating.failure,
    reviewsFailure: list.failure,
    retry,
    refresh,
    // Drops the promise, so the button handler returns nothing; it reloads the reviews and leaves
    // the rating alone.
    retryReviews: () => void list.refetch(),
    refreshReviews: list.refresh,
    onEndReached: loadMore,
  };
}
