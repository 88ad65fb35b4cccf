/*
 * Turns the state of the rating query and the reviews query into one flat list of items for the
 * ratings screen. The order is fixed: details, summary, title, reviews, placeholders, with a
 * failure item in place of all that follows the summary. It is a pure function of its argument, so
 * loading, empty and failed states are all settled here.
 */
import type { PartnerRatingQuery, PartnerWrittenReviewFragment } from './documents.generated';

export const PER_PAGE = 20;

/** The rated partner. Fields may be missing while only cached data is known. */
export type RatedPartner = Partial<NonNullable<PartnerRatingQuery['partner']>>;

export type ContentItem =
  | { kind: 'details'; loading: boolean }
  | { kind: 'summary'; loading: boolean }
  | { kind: 'title'; loading: boolean; hideBanner: boolean }
  | { kind: 'review'; review: PartnerWrittenReviewFragment }
  | { kind: 'placeholder' }
  | { kind: 'failure' };

export interface RatingsState {
  partner: RatedPartner | null | undefined;
  isRatingLoading: boolean;
  hasReviewsList: boolean;
  reviews: readonly PartnerWrittenReviewFragment[] | undefined;
  areReviewsLoading: boolean;
  haveReviewsFailed: boolean;
  hasMore: boolean;
  windowHeight: number;
}

const placeholder: ContentItem = { kind: 'placeholder' };

/** Removes duplicates: a new review moves the last one of a page to the next page. */
const distinct = (reviews: readonly PartnerWrittenReviewFragment[]) => [
  ...new Map(reviews.map((review) => [review.id, review])).values(),
];

export function contentItemsOf(state: RatingsState): ContentItem[] {
  const { partner, isRatingLoading, hasReviewsList, reviews, areReviewsLoading } = state;
  const { count, average, histogram } = partner?.rating ?? {};
  const summary = partner?.reviews?.reviewsSummary?.summary;
  const hasRating = Boolean(count ?? average ?? histogram ?? summary);
  const loaded = reviews?.length ?? 0;
  // True for the first page only: once some reviews are known, loading means a further page.
  const isFirstPageLoading = !reviews && areReviewsLoading;
  // A summary may be null as well as undefined. While it loads, undefined keeps its item in the
  // list, but null does so only as long as no review is loaded.
  const isSummaryLoading = !summary && isRatingLoading;

  // The disclaimer shows once, with the summary or else with the list.
  const hasSummaryItem =
    !hasReviewsList ||
    Boolean(summary) ||
    (loaded === 0 && !isFirstPageLoading) ||
    (isSummaryLoading && (summary === undefined || loaded === 0));

  const items: ContentItem[] = [{ kind: 'details', loading: isRatingLoading && !hasRating }];
  if (hasSummaryItem) items.push({ kind: 'summary', loading: isSummaryLoading });
  // Reviews that were already loaded are dropped from the list as well when the request fails.
  if (hasReviewsList && state.haveReviewsFailed) return [...items, { kind: 'failure' }];
  if (!hasReviewsList || (loaded === 0 && !isFirstPageLoading)) return items;

  items.push({ kind: 'title', loading: isFirstPageLoading, hideBanner: hasSummaryItem });
  for (const review of distinct(reviews ?? [])) items.push({ kind: 'review', review });

  // Fills the window while nothing is known. A height of 800 exceeds 0 and 700 but not 850, which
  // gives two placeholders.
  if (isFirstPageLoading) {
    items.push(
      ...[0, 700, 850].filter((above) => state.windowHeight > above).map(() => placeholder),
    );
  }
  // `loaded` counts the reviews before duplicates are removed, so a full page of 20 with one
  // duplicate still reaches the limit. A short first page gets no trailing placeholder.
  if (loaded >= PER_PAGE && (areReviewsLoading || state.hasMore)) items.push(placeholder);
  return items;
}
