/*
 * Shows the summary text in a card under a disclaimer and, when allowed, the question whether it
 * helped. Presses on the icon and on the text do nothing but send an event. Those events and the
 * ones from the question go through the same `track` function, so they carry the same summary id.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import type { AnalyticsParams } from '@/platform/analytics';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { SilentPress } from '../../shared/track-click-event';
import { type TrackingRef, trackRecord } from '../../tracking';
import { SummaryFeedback } from './summary-feedback';

interface ReviewsSummaryProps {
  ref: Ref<View>;
  /**
   * May be null: the card is still drawn and events are sent with a null `summary_id`, but
   * `SummaryFeedback` sends no answer without it.
   */
  id: string | null;
  summary: string | null;
  /**
   * Once an answer is known the question isn't mounted at all, so it takes no space either.
   */
  isAnswered: boolean;
  trackEventDataRef: TrackingRef;
}

/** A generated summary of the reviews. */
export function ReviewsSummary({
  ref,
  id,
  summary,
  isAnswered,
  trackEventDataRef,
}: ReviewsSummaryProps) {
  const { t } = useTranslation('partner_page');
  const asksForFeedback = useConfig('enableRatingAndSummaryFeedback');
  // The event's own parameters are spread last and win over the id on a clash. An answer adds its
  // value, for example `{ summary_id: id, feedback_value: 'yes' }`.
  const track = (event: string, own?: AnalyticsParams) =>
    trackRecord(event, trackEventDataRef, { summary_id: id, ...own });

  return (
    <Box
      ref={ref}
      collapsable={false}
      mh="medium"
      mb="large"
      p="large"
      gap="large"
      bRadius="regular"
      bg="white"
      style={{ boxShadow: '0px 2px 6px 0px rgba(103, 96, 136, 0.25)' }}
    >
      <Box flexDirection="row" alignItems="center" gap="xxsmall">
        <SilentPress aria-hidden onPress={() => track('partner_ratings_summary_ai_icon_click')}>
          <Box
            width="large"
            height="large"
            alignItems="center"
            justifyContent="center"
            bg="successNew"
            bRadius="small"
            testID="ReviewsSummaryDisclaimerIcon"
          >
            <Icon as={icons.KestovaIcon} fill="secondary" size="small" />
          </Box>
        </SilentPress>
        <Text.Caption flex={1}>{t('rating.reviews_summary.disclaimer')}</Text.Caption>
      </Box>
      <Box gap="xxsmall">
        <Text.Body1 bold accessibilityRole="header">
          {t('rating.reviews_summary.summary.title')}
        </Text.Body1>
        <SilentPress onPress={() => track('partner_ratings_summary_text_click')}>
          <Text.Body2 color="text.secondary">{summary}</Text.Body2>
        </SilentPress>
      </Box>
      {asksForFeedback && !isAnswered && <SummaryFeedback summaryId={id} track={track} />}
    </Box>
  );
}
