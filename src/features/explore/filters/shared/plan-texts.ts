/*
 * Builds the text that names a plan, with or without its price. getPlanListText chooses between a
 * general label, the bare name and the priced text, and leaves the last to getPlanText. Both can
 * return undefined when there is no plan to name, so callers need a fallback.
 */
import type { Translate } from '@/shell/i18n';
import type { PlanOption } from '../../state/filter-model/types';

interface PlanTextOptions {
  priceMonth?: boolean;
  shouldRemovePlansPrices?: boolean;
}

export function getPlanText(
  { t, explorePlan }: { t: Translate; explorePlan?: PlanOption },
  { priceMonth = false, shouldRemovePlansPrices = false }: PlanTextOptions = {},
) {
  if (!explorePlan?.name) return undefined;
  const { name, isBillable, totalPriceWithDiscount, currency } = explorePlan;
  // Comes before the billable check, so hiding prices also hides the word for a free plan.
  if (shouldRemovePlansPrices) return name;
  if (!isBillable) return `${name} • ${t('free')}`;
  // A billable plan whose price is missing or zero shows its name alone, not as free.
  if (!totalPriceWithDiscount) return name;
  const parts = [name, '•', currency?.preffix, totalPriceWithDiscount, currency?.suffix];
  // Drops absent currency parts, so no double spaces appear: name "Gold", prefix "$", price 50 and
  // no suffix give "Gold • $ 50".
  const price = parts.filter(Boolean).join(' ');
  return priceMonth ? t('filters.plan.price_month', { price }) : price;
}

interface PillTextSources {
  t: Translate;
  allPlans: boolean;
  userHasPlan: boolean;
  selectedPlan?: PlanOption;
  shouldRemovePlansPrices?: boolean;
}

export function getPlanListText(sources: PillTextSources) {
  const { t, allPlans, userHasPlan, selectedPlan, shouldRemovePlansPrices } = sources;
  if (allPlans && !selectedPlan) return t('filter.plans');
  // Members with a plan see the name without a price.
  if (userHasPlan) return selectedPlan?.name;
  return getPlanText({ t, explorePlan: selectedPlan }, { shouldRemovePlansPrices });
}
