/*
 * Lays out the ratings block: a heading, the rating details and, if there is one, the summary of
 * the reviews. The caller decides what is shown and passes in a view reference for each part,
 * which lets it follow the parts separately. The details and the summary share one tracking
 * reference for their events.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { SectionBand } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { PartnerRatingsDetails } from '../../ratings/ratings-details';
import type { TrackingRef } from '../../tracking';
import type { PartnerDetailsQuery } from '../documents.generated';
import { ReviewsSummary } from './reviews-summary';

/**
 * The first colour ends in 00 and the second in FF, so the background goes from fully transparent
 * at the top to opaque at the bottom.
 */
const RatingsGradient = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={['#F7F5EE00', '#FAF9F5FF']}>{children}</LinearGradient>
);

interface RatingsAndReviewsProps {
  shouldDisplayRatings: boolean;
  shouldDisplaySummary: boolean;
  partnerReviewsAndSummaryBoxRef: Ref<View>;
  /**
   * The details are told not to track on mount, so mounting them off screen doesn't count as a
   * view.
   */
  partnerRatingsDetailsRef: Ref<View>;
  partnerReviewsSummaryRef: Ref<View>;
  ratingsEventDataRef: TrackingRef;
  data: PartnerDetailsQuery;
}

export function RatingsAndReviews({
  shouldDisplayRatings,
  shouldDisplaySummary,
  partnerReviewsAndSummaryBoxRef,
  partnerRatingsDetailsRef,
  partnerReviewsSummaryRef,
  ratingsEventDataRef,
  data: { partner },
}: RatingsAndReviewsProps) {
  const { t } = useTranslation('partner_page');
  // The gradient is used only with a summary; otherwise a plain box takes its place.
  const Container = shouldDisplaySummary ? RatingsGradient : Box;
  const summary = partner?.reviews?.reviewsSummary;

  // `collapsable={false}` keeps the outer box as a native view on Android, so that its reference
  // has something to measure. The closing band depends on the summary alone, and is therefore
  // drawn even when the ratings are hidden.
  return (
    <>
      {shouldDisplayRatings && (
        <Box ref={partnerReviewsAndSummaryBoxRef} collapsable={false}>
          <Container>
            <SectionBand />
            <Text.Body1 bold ph="large" pt="xlarge" pb="xxsmall" accessibilityRole="header">
              {t('rating.title')}
            </Text.Body1>
            <PartnerRatingsDetails
              ref={partnerRatingsDetailsRef}
              rating={partner?.rating}
              trackEventDataRef={ratingsEventDataRef}
              shouldTrackOnMount={false}
            />
            {shouldDisplaySummary && summary && (
              <ReviewsSummary
                ref={partnerReviewsSummaryRef}
                id={summary.id}
                summary={summary.summary}
                isAnswered={Boolean(summary.userFeedback)}
                trackEventDataRef={ratingsEventDataRef}
              />
            )}
          </Container>
        </Box>
      )}
      {!shouldDisplaySummary && <SectionBand />}
    </>
  );
}
