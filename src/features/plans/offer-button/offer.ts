import { fieldsOf, filledTextOf, numberOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';

export interface OfferedPlan {
  id?: string;
  title?: string;
  freeTrialDays?: number;
  currency?: string;
  price?: string | number;
}

/** Reads a plan from what a screen knows: its id, its id and name, or the whole record. */
export function toKnownPlan(plan: unknown): OfferedPlan | undefined {
  if (!plan) return undefined;
  if (typeof plan === 'string') return { id: plan };
  const fields = fieldsOf(plan);
  return {
    id: filledTextOf(fields.id),
    title: filledTextOf(fields.title) ?? filledTextOf(fields.name),
    freeTrialDays: numberOf(fields.freeTrialDays),
    currency: filledTextOf(fields.currency),
    price: filledTextOf(fields.price) ?? numberOf(fields.price),
  };
}

/** Searches for which the member chose the plan, so that the button needn't name it. */
const OWN_CHOICE = ['ORIGINAL_RESPONSE', 'AUTOCOMPLETE'];

export function offerLabel(t: Translate, { title, freeTrialDays }: OfferedPlan, attempt: string) {
  if (!freeTrialDays) return t('button.get_plan_name', { name: title });
  return OWN_CHOICE.includes(attempt)
    ? t('plans.try_days_for_free', { days: freeTrialDays })
    : t('offer.try_plan_name_for_free', { name: title });
}
