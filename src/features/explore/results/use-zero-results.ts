/*
 * Derives the headers, card tags, button and plan to show from `metadata.attempt`, which tells how
 * the service answered the search. Without an attempt the answer counts as the original response:
 * no header, no button, and the selected plan goes along with a pressed result. If the results
 * belong to other plans, the helpers read the plan from the `productPlans` of a result instead.
 * The helpers are plain closures, made anew on each render.
 */
import { useTranslation } from '@/shell/i18n';
import { useExploreWidgets } from '../query/use-explore-widgets';
import { Attempt } from '../state/constants';
import { usePlanList } from '../state/data/member-and-plans';
import { useExploreSelectedPlan } from '../state/hooks';
import { WIDGET_IDS } from './widget-ids';

/**
 * An attempt that isn't listed here, such as the original response, gets no header and no
 * sub-header.
 */
const HEADER_KEYS: Partial<Record<Attempt, string>> = {
  AVAILABLE_IN_OTHER_PLANS: 'plans.not_available_in',
  RECOMMENDED_RESULTS: 'plans.you_might_also_like',
};

const WIDGETS_WITH_SUB_HEADER = new Set<unknown>([
  WIDGET_IDS.NEAR_YOU,
  WIDGET_IDS.FACILITY,
  WIDGET_IDS.FACILITIES_RESULT,
]);

type PlanIds = readonly string[] | null | undefined;

/** Texts and buttons for a search without results, which the service has then widened. */
export function useZeroResults() {
  const { t } = useTranslation('explore_ux');
  const { metadata, widgets } = useExploreWidgets();
  const { selectedPlan, offeredPlans } = useExploreSelectedPlan();
  const { plans: planList } = usePlanList();

  const attempt: Attempt = metadata.attempt ?? Attempt.ORIGINAL_RESPONSE;
  const isExpanded = attempt === Attempt.AVAILABLE_IN_OTHER_PLANS;

  function getPropertiesFacility(widgetId: string): { header?: string; subHeader?: string } {
    const key = HEADER_KEYS[attempt];
    if (!key) return {};
    return {
      header: t(key, { planName: selectedPlan?.title ?? '' }),
      subHeader: WIDGETS_WITH_SUB_HEADER.has(widgetId) ? t('title.no_matches_nearby') : undefined,
    };
  }

  // Names the first plan of the list and words the tag by the list's length. With a plan "b"
  // called Plus, ["b"] gives the "only" text for Plus and ["b", "c"] the "and up" text for Plus. A
  // missing or empty list, or an id that isn't in the plan list, gives no tag.
  function getCardTag(productPlans: PlanIds) {
    const plan = planList.find(({ id }) => id === productPlans?.[0]);
    if (!plan) return undefined;
    const key =
      productPlans?.length === 1 ? 'plans.available_in_only' : 'plans.available_in_and_up';
    return t(key, { planName: plan.name });
  }

  function getPropertiesButton(): {
    showTryButton: boolean;
    translationKey?: string;
    planId?: string;
  } {
    if (!isExpanded) return { showTryButton: false };
    const first = widgets[0]?.widgetItems[0];
    // Not all kinds of items have `productPlans`, hence the `in` check. The first id is taken as
    // it comes; nothing here sorts by price.
    const cheapest = first && 'productPlans' in first ? first.productPlans?.[0] : undefined;
    return {
      showTryButton: true,
      translationKey: 'plans.try_different_plan',
      planId: cheapest ?? selectedPlan?.id,
    };
  }

  // With results from other plans, `plan` is undefined when the first id isn't among the offered
  // plans; it doesn't fall back to the selected one.
  const getPlanToNavigation = (productPlans: PlanIds) => ({
    plan: isExpanded ? offeredPlans.find(({ id }) => id === productPlans?.[0]) : selectedPlan,
  });

  return {
    getPropertiesFacility,
    getCardTag,
    getPropertiesButton,
    getPlanToNavigation,
    widgets,
    metadata,
    selectedPlan,
    attempt,
    isExpanded,
  };
}
