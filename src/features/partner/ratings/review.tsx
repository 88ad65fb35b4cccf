/*
 * Draws one written review and the skeleton that stands in for it while reviews load. Both use the
 * same frame, so margins and padding do not jump when the content arrives.
 */
import { Box, type BoxProps, Rating, Skeleton, Text, useNivra } from '@/design-system/kit';
import { useConfig } from '@/store';
import { BULLET } from '../shared/pieces';
import type { PartnerWrittenReviewFragment } from './documents.generated';
import { ReportReviewBottomSheet } from './report-review';
import { useFormatReviewDate } from './review-date';
import { TwoLinesSkeleton } from './sections';

/**
 * The props are spread last, so a caller can override any default of the frame.
 */
const Frame = (props: BoxProps) => (
  <Box mh="medium" pv="medium" gap="xsmall" borderTopWidth="small" bc="clear" {...props} />
);

interface ReviewProps {
  review: PartnerWrittenReviewFragment;
  partnerName: string | undefined;
}

/**
 * A missing score is drawn as 0 in the rating. The bullet belongs to the date and disappears with
 * it, and the text of the review may be null, which leaves an empty line of text.
 */
export function Review({ review: { id, review, score, createdAt }, partnerName }: ReviewProps) {
  const { spacing } = useNivra();
  const date = useFormatReviewDate(createdAt);
  // Remote switch for reporting; when it is off, neither the button nor its sheet is mounted.
  const canReport = useConfig('enablePartnerReviewsReport');

  return (
    <Frame testID="Review">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box flexDirection="row" alignItems="center" gap="xxsmall">
          <Rating value={score ?? 0} icon={{ size: spacing.medium }} />
          {date && (
            <>
              <Text.Caption aria-hidden color="text.secondary">
                {BULLET}
              </Text.Caption>
              <Text.Caption color="text.secondary" testID="ReviewDate">
                {date}
              </Text.Caption>
            </>
          )}
        </Box>
        {/* The key keeps an open sheet from showing another review when the list reuses the row. */}
        {canReport && <ReportReviewBottomSheet key={id} partnerName={partnerName} />}
      </Box>
      <Text.Body2>{review}</Text.Body2>
    </Frame>
  );
}

/**
 * Mirrors the order of Review: a line for the score and date, then the text.
 */
export function ReviewSkeleton() {
  return (
    <Frame testID="ReviewSkeleton">
      <Skeleton type="text" variant="body2" width={180} color="secondary" />
      <TwoLinesSkeleton />
    </Frame>
  );
}
