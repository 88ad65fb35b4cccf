/*
 * Turns the ways out of the recommendation sheet into navigation, events and stored dates. The
 * action button and the cards share open, which replaces the current screen with an app or partner
 * page, whereas closing goes through useLeave. Each way also clears the pending push.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { errorReports } from '@/platform/error-reports';
import { trackEvent } from '@/shell/reporting';
import { useAppDispatch } from '@/store';
import { useLeave } from '../leaving';
import { setPendingPushWhatsNext } from '../pending-pushes';
import type { WhatsNextRecommendationFieldsFragment } from './documents.generated';
import { SCREEN } from './tracking';

export type RecommendationItem = WhatsNextRecommendationFieldsFragment['items'][number];
type Params = Readonly<Record<string, unknown>>;

const LEARN_MORE = 'learn_more_whats_next_recommendation';

/**
 * Callers rely on this comparison to tell the two kinds of item apart: app items are identified by
 * slug, the others by id.
 */
export const isRecommendationAppItem = (item: RecommendationItem) =>
  item.__typename === 'WhatsNextRecommendationAppItem';

export const itemCardKeyExtractor = (item: RecommendationItem) =>
  isRecommendationAppItem(item) ? item.slug : item.id;

/** The handlers of the buttons that leave the recommendation sheet. */
export function useWhatsNextNavigation(storeCorrectViewDate: () => void) {
  const navigation = useNavigation();
  const leave = useLeave();
  const dispatch = useAppDispatch();

  // Replacing the screen instead of pushing a new one means that going back from the opened page
  // doesn't return to the sheet. The entry point is passed on only to partner pages; app pages get
  // a fixed origin.
  function open(item: RecommendationItem, entryPoint: string) {
    dispatch(setPendingPushWhatsNext(false));
    if (isRecommendationAppItem(item)) {
      navigation.dispatch(
        StackActions.replace('AppPage', { slug: item.slug, origin: 'whats-next' }),
      );
      return;
    }
    const params = { partnerId: item.id, tracking: { entryPoint } };
    navigation.dispatch(StackActions.replace('PartnerPage', params));
  }

  return {
    handleAction(item: RecommendationItem, eventParams: Params) {
      storeCorrectViewDate();
      errorReports.addBreadcrumb({
        category: 'whats-next-recommendation-action-button',
        type: 'navigation',
        ...(isRecommendationAppItem(item)
          ? { message: 'Recommendation AppPage', data: { slug: item.slug } }
          : { message: 'Recommendation Partner Page', data: { partnerId: item.id } }),
      });
      // The screen comes after the spread, so it wins over a field of that name in eventParams.
      // The close event below does the same.
      trackEvent(LEARN_MORE, { ...eventParams, screen: SCREEN });
      open(item, LEARN_MORE);
    },

    handleCardPress(item: RecommendationItem, eventParams: Params) {
      open(item, 'whats_next_recommendation_carousel');
      trackEvent('partner_selected_whats_next', eventParams);
    },

    handleClose(eventParams: Params) {
      errorReports.addBreadcrumb({
        category: 'whats-next-recommendation-close-button',
        type: 'action',
        message: 'Modal Dismissed',
      });
      // The dates are stored and the pending push is cleared before leaving, so both are done by
      // the time the screen goes away.
      storeCorrectViewDate();
      dispatch(setPendingPushWhatsNext(false));
      leave();
      trackEvent('close_button', { ...eventParams, screen: SCREEN });
    },
  };
}
