/*
 * Shows the button that leads a member without a plan towards buying one. Its label and its target
 * both follow from the selected plan, the view of all plans and what useZeroResults suggests, but
 * each checks them in its own order. A press leads to the plan finder or to the purchase of the
 * selected plan.
 */
import { useNavigation } from '@react-navigation/native';
import { Button } from '@/design-system/kit';
import { useIntentBasedPlanRecommendation } from '@/features/plans';
import { useTranslation } from '@/shell/i18n';
import { logger } from '@/shell/reporting';
import { useZeroResults } from '../results/use-zero-results';
import {
  type ExplorePlan,
  useExploreUser,
  useQueryExplorePlans,
} from '../state/data/member-and-plans';
import { useAllPlans, useExploreSelectedPlan } from '../state/hooks';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';

/**
 * A plan with 0 or no trial days is reported as having no free trial.
 */
export const formatEvent = (plan: ExplorePlan) => ({
  label: 'explore',
  plan_id: plan.id,
  plan_title: plan.title,
  plan_currency: plan.currency,
  plan_price: plan.price,
  has_free_trial: Boolean(plan.freeTrialDays),
});

/** A button to the plan that a member without one is looking at. */
export function OfferDetailsButton() {
  const { t } = useTranslation(['explore_ux', 'plan_management_app']);
  const navigation = useNavigation();
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  const { plans } = useQueryExplorePlans(useExploreUser());
  const { isToggleEnabled } = useIntentBasedPlanRecommendation();
  const { showTryButton, translationKey, planId = '' } = useZeroResults().getPropertiesButton();
  // Selecting a plan ends this state, even where all plans can be shown.
  const isAllPlans = useAllPlans() && !selectedPlan;

  // The first match wins: choosing a plan, the suggestion for zero results, the free trial, the
  // plan's title, and last a general text.
  function getLabel() {
    if (isToggleEnabled && !selectedPlan)
      return t('footer.choose_plan', { ns: 'plan_management_app' });
    if (showTryButton && translationKey) return t(translationKey);
    // With all plans in view the first plan stands for the rest: if it has 7 trial days, the label
    // offers 7. With an empty list there are no days, and the general text follows.
    const days = (isAllPlans ? plans[0] : selectedPlan)?.freeTrialDays;
    if (days) return t('plans.try_days_for_free', { days });
    const plan = selectedPlan?.title;
    return plan ? t('plans.select_plan', { plan }) : t('plans.get_plan');
  }

  // The view of all plans leaves before the event, so PLAN_SELECTED is not tracked there. The
  // suggestion for zero results comes next and wins over the purchase of the selected plan.
  function choosePlan() {
    if (isAllPlans) return navigation.navigate('FindAPlan', { planId: '' });
    trackEvent({
      name: TRACK_EVENT.PLAN_SELECTED,
      args: selectedPlan && formatEvent(selectedPlan),
    });
    if (showTryButton) return navigation.navigate('FindAPlan', { planId });
    // The purchase screen needs an id. Without one the press is logged and the member stays here.
    if (!selectedPlan?.id) return logger.error('OfferDetailsButton no plan.id', selectedPlan);
    navigation.navigate('PurchaseDetails', { planId: selectedPlan.id });
  }

  const label = getLabel();
  return (
    <Button full accessibilityLabel={label} onPress={choosePlan}>
      {label}
    </Button>
  );
}
