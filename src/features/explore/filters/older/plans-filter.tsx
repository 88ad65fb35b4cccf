/*
 * Draws the plan pill and its sheet, and supplies the plan's text to other filters through
 * `usePlanPillText`. A choice in the sheet goes to several places in turn: tracking, the store,
 * the route's parameters and the screen reader. Plans have two shapes here: the sheet works with
 * `PlanOption`, while the store receives the full plan where it is found.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useIntentBasedPlanRecommendation } from '@/features/plans';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { useOptimizelyExperiment } from '../../query/use-optimizely-experiment';
import {
  type ExplorePlan,
  useExploreUser,
  useQueryExplorePlans,
} from '../../state/data/member-and-plans';
import type { PlanOption } from '../../state/filter-model/types';
import { useAllPlans, useExploreSelectedPlan } from '../../state/hooks';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { OPENS_SHEET } from '../shared/pill-row';
import { getPlanListText } from '../shared/plan-texts';
import { PlansListModal } from '../shared/plans-sheet';
import { useModal } from '../shared/use-modal';
import { Filter, type OldFilterProps } from './filter';

const EXPLORE_REMOVE_PLANS_PRICES_VARIANTS = { VARIANT_A: 'variant_a', BASELINE: 'baseline' };

/**
 * The price is taken as already formatted text, so it can't be used for calculations.
 */
const toOption = (plan: ExplorePlan): PlanOption => ({
  id: plan.id,
  name: plan.title,
  isBillable: plan.isBillable,
  totalPriceWithDiscount: plan.formattedPrice,
  currency: { preffix: plan.currencyPreffix, suffix: plan.currencySuffix },
});

const spokenParts = (plan: PlanOption) => ({ plan: plan.name, price: plan.totalPriceWithDiscount });

function useShouldRemovePlansPrices() {
  const isSwitchedOn = useConfig('enableRemoveValuesExplorePlansFilter');
  const { variationKey } = useOptimizelyExperiment({
    experimentName: 'enduser_remove_values_from_plans_filter',
    customAttributes: { flow: 'explore' },
  });
  // Either source is enough to hide the prices. With the switch off, any variation other than
  // `variant_a` keeps them.
  return isSwitchedOn || variationKey === EXPLORE_REMOVE_PLANS_PRICES_VARIANTS.VARIANT_A;
}

/**
 * The flag is off by default, so a caller that only needs the text for a hint doesn't have to read
 * the experiment.
 */
export function usePlanPillText(shouldRemovePlansPrices = false) {
  const { t } = useTranslation('explore_ux');
  const { userHasPlan } = useExploreUser();
  const { selectedPlan } = useExploreSelectedPlan();
  return getPlanListText({
    t,
    allPlans: useAllPlans(),
    userHasPlan,
    selectedPlan: selectedPlan && toOption(selectedPlan),
    shouldRemovePlansPrices,
  });
}

export function PlansListFilter({ id, data, onChange }: OldFilterProps) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const navigation = useNavigation();
  const { isModalVisible, openModal, closeModal } = useModal();
  const { mergeFilter } = useExploreFiltersOld();
  const { plans } = useQueryExplorePlans(useExploreUser());
  const { selectedPlan } = useExploreSelectedPlan();
  const { isToggleEnabled: isRecommending } = useIntentBasedPlanRecommendation();
  const allPlans = useAllPlans();
  const shouldRemovePlansPrices = useShouldRemovePlansPrices();
  const text = usePlanPillText(shouldRemovePlansPrices);
  // Without a text there is no pill and no sheet. All hooks are called above, because their number
  // may not change between renders.
  if (!text) return null;

  function choose(option: PlanOption) {
    // Looks up the full plan by its id. If the loaded plans don't contain it, the stored value has
    // just the id and title.
    const value = plans.find((plan) => plan.id === option.id) ?? {
      id: option.id,
      title: option.name,
    };
    // This event is sent in addition to the one that `onChange` sends for the row.
    trackEvent({
      name: TRACK_EVENT.FILTER_PLAN,
      args: { allPlans, id: value.id, title: value.title },
    });
    closeModal();
    // `id` is the key under which the row reads this filter's value, so the entry has to be stored
    // under the same key.
    mergeFilter({ [id]: { ...data, value } }, false);
    onChange(option.id);
    // Keeps the route's `planId` in step with the store. Other parameters stay, because
    // `setParams` merges.
    navigation.dispatch(CommonActions.setParams({ planId: option.id }));
    accessibility.announce(t('accessibility.membership.plan_selected', spokenParts(option)));
  }

  // While plans are being recommended, the pill is marked as selected even without a plan. It then
  // shows the general label, given as a key that `Filter` translates.
  return (
    <Filter
      data={data}
      label={isRecommending && !selectedPlan ? 'filter.all_plans' : text}
      selected={isRecommending || Boolean(selectedPlan)}
      icons={OPENS_SHEET}
      onPress={openModal}
    >
      <PlansListModal
        isVisible={isModalVisible}
        explorePlans={plans.map(toOption)}
        planId={selectedPlan?.id}
        shouldRemovePlansPrices={shouldRemovePlansPrices}
        onChange={choose}
        onClose={closeModal}
        speakRow={(plan, { isUserPlan, isSelected }) => ({
          accessibilityLabel: isUserPlan
            ? t('accessibility.membership.label_current_plan', spokenParts(plan))
            : t('accessibility.membership.label_plan', spokenParts(plan)),
          accessibilityHint: isSelected
            ? ''
            : t('accessibility.membership.label_plan_select', spokenParts(plan)),
        })}
      />
    </Filter>
  );
}
