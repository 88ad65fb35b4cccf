/*
 * Shows partners related to a reference partner in a sideways row, with a generated explanation
 * and a short survey below it. Once the feature is on and the widget has been viewed, the
 * explanation is requested; its text goes to the card and its search id to the feedback hook. That
 * hook in turn controls the card's question and the sheet for comments.
 */
import { useEffect } from 'react';
import { FlatList } from 'react-native';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { navigateToItemRoute } from '../../results/navigate-to-entity';
import { Attempt, EntityType } from '../../state/constants';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { Divisor } from '../divisor';
import { usePageFacts } from '../list/page-facts';
import { itemsOf, type WidgetProps } from '../types';
import { FeedbackModal } from './feedback-modal';
import { HelpfulInfoCard } from './helpful-info-card';
import { PartnerItem } from './partner-item';
import { useExploreSimilarPartnersLLM } from './use-explanation';
import { useFeedback } from './use-feedback';

const row = { paddingHorizontal: 20, paddingBottom: 20, gap: 12 };

export function SimilarPartners(widget: WidgetProps) {
  const { id, viewedWidget, referencePartner } = widget;
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = usePageFacts();
  const isExplained = Boolean(useConfig('enableSimilarPartnersLLM'));
  // The config flag alone shows the card, but the costly request also needs the widget to be
  // viewed. Until then the card shows its shimmer.
  const isWanted = isExplained && viewedWidget;
  const explanation = useExploreSimilarPartnersLLM({ isWanted });
  // The search id is undefined until the explanation arrives, so events carry it only from then
  // on.
  const feedback = useFeedback({
    partnerId: referencePartner?.id,
    searchId: explanation?.searchId,
  });

  useEffect(() => {
    // Runs when isWanted turns true, and again if the id or trackEvent changes while it is true,
    // but not at each render. With the feature off, this event isn't sent.
    if (isWanted) trackEvent({ name: TRACK_EVENT.VIEWED_WIDGET, args: { widget_id: id } });
  }, [isWanted, id, trackEvent]);

  // On a press, the item and its index come from the closure of renderItem, and the plan comes
  // from the page facts. The sheet is mounted even while hidden, which is what preserves its
  // draft.
  return (
    <Box bg="white">
      <Box ph="medium" pt="large" pb="small">
        <Text.Body2 bold accessibilityRole="header">
          {t(widget.title ?? '')}
        </Text.Body2>
        <Text.Caption color="text.secondary">{referencePartner?.name}</Text.Caption>
      </Box>
      <FlatList
        horizontal
        testID={`widget-${id}`}
        data={itemsOf(widget.widgetItems, 'ExploreWidgetSimilarPartners')}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={row}
        onScrollEndDrag={widget.onScrollEndDrag}
        renderItem={({ item, index }) => (
          <PartnerItem
            {...item}
            onItemPress={() =>
              navigateToItemRoute({
                widgetId: id,
                item,
                index,
                trackEvent,
                plan: selectedPlan,
                selectedPlanId: selectedPlan?.id,
                attempt: Attempt.ORIGINAL_RESPONSE,
                entityType: EntityType.FACILITY,
              })
            }
          />
        )}
      />
      {isExplained && (
        <HelpfulInfoCard
          explanation={explanation?.explain ?? ''}
          loading={!explanation}
          isFeedbackVisible={feedback.isAsking}
          onAnswer={feedback.handleOpenSnackbar}
        />
      )}
      <Divisor visible />
      <FeedbackModal
        isVisible={feedback.isSheetVisible}
        onSubmit={feedback.handleSubmitModalFeedback}
        onClose={feedback.closeSheet}
      />
    </Box>
  );
}
