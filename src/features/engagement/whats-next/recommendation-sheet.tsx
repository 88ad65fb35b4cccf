/*
 * Puts a recommendation into a bottom sheet for both versions of the screen and reports its page
 * view. Items are shown as soon as they exist; without them loading comes first, then the failure,
 * then the notice that there is nothing. The sheet hides itself and assembles the event
 * parameters, while storing, navigation and most events are left to the handlers of
 * useWhatsNextNavigation.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ModalBottomSheet } from '@/components/sheets';
import { keyedWordsOf } from '@/components/texts';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { sheetTitleStyles } from '../sheet-title';
import type { WhatsNextRecommendationFieldsFragment } from './documents.generated';
import {
  NoRecommendation,
  RecommendationContent,
  RecommendationLoading,
} from './recommendation-content';
import { useWhatsNextNavigation } from './use-whats-next-navigation';

interface RecommendationSheetProps {
  /**
   * Affects only the event of the action button: the newer version adds the label and the entry
   * type to it.
   */
  version: 'older' | 'newer';
  recommendation?: WhatsNextRecommendationFieldsFragment | null;
  loading?: boolean;
  /** Shown if the recommendation can't be loaded. */
  failure?: ReactNode;
  entryType?: string;
  /** The name of this check-in in events. */
  label: string;
  storeCorrectViewDate: () => void;
}

export function RecommendationSheet({
  version,
  recommendation,
  loading = false,
  failure,
  entryType,
  label,
  storeCorrectViewDate,
}: RecommendationSheetProps) {
  const { t } = useTranslation('stickiness_experiments');
  const { handleAction, handleCardPress, handleClose } =
    useWhatsNextNavigation(storeCorrectViewDate);
  const [isVisible, setIsVisible] = useState(true);
  const isNewer = version === 'newer';
  // Kept apart from params so that the effect below depends on the object in the query's answer,
  // not on the result of calling fieldsOf in each render.
  const served = recommendation?.event?.params;
  const params = fieldsOf(served);

  // Without served parameters no page view is sent. The label is spread in last, so it replaces a
  // served field named recommendation.
  useEffect(() => {
    if (!served) return;
    trackEvent('PV_whats_next_recommendation', {
      ...fieldsOf(served),
      recommendation: label,
      entryType,
    });
  }, [served, label, entryType]);

  function onActionPressed() {
    const first = recommendation?.items?.[0];
    // The button opens the first item. Without one nothing happens and the sheet stays open.
    if (!first) return;
    handleAction(first, isNewer ? { ...params, recommendation: label, entryType } : params);
    setIsVisible(false);
  }

  function close() {
    setIsVisible(false);
    handleClose(params);
  }

  return (
    <ModalBottomSheet
      testID="recommendationModal"
      size="large"
      isVisible={isVisible}
      headerTitle={keyedWordsOf(t, recommendation?.infoTitle)}
      accessibilityLabel={t('accessibility.whats_next.celebration.close_button')}
      onClose={close}
      {...sheetTitleStyles('xlarge')}
    >
      {recommendation?.items ? (
        <RecommendationContent
          recommendation={recommendation}
          onActionPressed={onActionPressed}
          onCardPress={(item, position) =>
            handleCardPress(item, { ...params, entryType, partner_position: position })
          }
        />
      ) : loading ? (
        <RecommendationLoading />
      ) : (
        failure || <NoRecommendation />
      )}
    </ModalBottomSheet>
  );
}
