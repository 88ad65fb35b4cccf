/*
 * Draws a partner's average, number of ratings and histogram in one row, with a skeleton of
 * similar shape for the time before they are known. The section and the parts in it each have
 * their own click event, and all of them use the caller's tracking ref. Views of the figures and
 * of the histogram are reported separately, because the histogram may be missing.
 */
import type { Ref } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { icons } from '@/design-system/assets';
import { Box, type BoxProps, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { Text as MaterialText } from '@/design-system/material';
import { useTranslation } from '@/shell/i18n';
import { formatNumber } from '@/shell/numbers';
import { TrackClickEvent } from '../shared/track-click-event';
import { type TrackingRef, useTrackView } from '../tracking';
import type { PartnerRatingDetailsFragment as Rating } from './documents.generated';

/**
 * The upper bound: a window 320 wide gives the histogram 120, and from 340 on it gets the full
 * 140.
 */
const HISTOGRAM_WIDTH = 140;

const Row = (props: BoxProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    gap="xxxsmall"
    pv="large"
    ph="medium"
    {...props}
  />
);

function Histogram({ histogram }: { histogram: NonNullable<Rating['histogram']> }) {
  // Narrower bars on a small phone, to leave room for the number of ratings.
  const width = Math.min(HISTOGRAM_WIDTH, useWindowDimensions().width - 200);
  // The longest bar fills the track and the others are relative to it: counts of 30, 15 and 0 give
  // 100%, 50% and 0%. The 1 prevents a division by zero when nobody has rated, and covers an empty
  // histogram.
  const largest = Math.max(1, ...histogram.map(({ count }) => count));
  // Sorted on a copy, because `sort` would change the array of the caller. The highest score comes
  // first.
  const rows = [...histogram].sort((a, b) => b.score - a.score);
  return (
    <Box
      width={width}
      bg="#f6f4ee"
      pv="small"
      ph="xsmall"
      gap="xxxsmall"
      bRadius="small"
      testID="PartnerRatingsDetailsHistogram"
    >
      {rows.map(({ score, count }) => (
        <Box key={score} flexDirection="row" alignItems="center" gap="xxsmall">
          <Text.SmallestException minWidth="xxsmall" textAlign="center">
            {score}
          </Text.SmallestException>
          <Box flex={1} height="xxsmall" bRadius="xsmall" bg="elements.lineAndBorders">
            <Box
              height="100%"
              width={`${(count / largest) * 100}%`}
              bRadius="xsmall"
              bg="secondary"
            />
          </Box>
        </Box>
      ))}
    </Box>
  );
}

/**
 * Uses the histogram's width and the same Row, so that little moves when the rating arrives.
 */
export function PartnerRatingsDetailsSkeleton() {
  return (
    <Row {...waiting()}>
      <Skeleton type="text" variant="h3" width={140} flexShrink={1} color="secondary" />
      <Skeleton width={HISTOGRAM_WIDTH} height={108} color="secondary" />
    </Row>
  );
}

interface PartnerRatingsDetailsProps {
  ref?: Ref<View>;
  rating: Partial<Rating> | null | undefined;
  trackEventDataRef: TrackingRef;
  /**
   * Turns off the view events only; clicks are tracked either way.
   */
  shouldTrackOnMount?: boolean;
}

export function PartnerRatingsDetails({
  ref,
  rating,
  trackEventDataRef,
  shouldTrackOnMount = true,
}: PartnerRatingsDetailsProps) {
  // With `fallback`, a key that is missing from the first namespace is looked up in the second.
  const { t } = useTranslation(['partner_reviews', 'partner_page'], { nsMode: 'fallback' });
  // A missing rating is shown as zero ratings with an average of 0, not as an empty row.
  const count = rating?.count ?? 0;
  const figure = formatNumber(rating?.average ?? 0);
  const histogram = rating?.histogram;

  useTrackView('partner_ratings_ratings_view', trackEventDataRef, shouldTrackOnMount);
  // The hook is called on every render, as hooks must be, and its last argument holds the event
  // back while there is no histogram.
  useTrackView(
    'partner_ratings_ratings_histogram_view',
    trackEventDataRef,
    shouldTrackOnMount && Boolean(histogram),
  );
  // The parts are hidden from screen readers because the box around the figures speaks the average
  // and the count in a single label. The histogram has no spoken counterpart.
  const inner = { trackEventDataRef, 'aria-hidden': true };

  // Android may flatten a view that only wraps others; `collapsable={false}` keeps it in the
  // native tree, so that `ref` has a view to point to.
  return (
    <Box ref={ref} collapsable={false}>
      <TrackClickEvent
        event="partner_ratings_details_section_click"
        trackEventDataRef={trackEventDataRef}
      >
        <Row>
          <Box
            flex={1}
            flexDirection="row"
            alignItems="center"
            gap="xxsmall"
            accessible
            accessibilityRole="text"
            accessibilityLabel={t('accessibility.ratings.average', { rate: figure, count })}
            testID="PartnerRatingsDetailsItem"
          >
            <TrackClickEvent event="partner_ratings_ratings_star_click" {...inner}>
              <Icon
                as={icons.StarFilled}
                size="large"
                fill="energy"
                testID="PartnerRatingsDetailsStar"
              />
            </TrackClickEvent>
            <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="flex-end">
              <TrackClickEvent event="partner_ratings_ratings_number_click" {...inner}>
                <MaterialText bold variant="h3" mr="xxxsmall">
                  {figure}
                </MaterialText>
              </TrackClickEvent>
              <TrackClickEvent event="partner_ratings_ratings_count_click" {...inner}>
                <Text.Caption color="text.primary" mb="xxsmall">
                  {t('ratings_count', { count, formattedCount: formatNumber(count) })}
                </Text.Caption>
              </TrackClickEvent>
            </Box>
          </Box>
          {histogram && (
            <TrackClickEvent event="partner_ratings_ratings_histogram_click" {...inner}>
              <Histogram histogram={histogram} />
            </TrackClickEvent>
          )}
        </Row>
      </TrackClickEvent>
    </Box>
  );
}
