export type PlanId = 'plan-stride' | 'plan-flow' | 'plan-peak' | 'plan-summit';

export interface Plan {
  id: PlanId;
  name: string;
  price: number;
  color: string;
}

/** The plans that members can buy, cheapest first. */
export const plans: Plan[] = [
  {
    id: 'plan-stride',
    name: 'Stride',
    price: 14.99,
    color: '#D3FF60',
  },
  {
    id: 'plan-flow',
    name: 'Flow',
    price: 34.99,
    color: '#E1CBFF',
  },
  {
    id: 'plan-peak',
    name: 'Peak',
    price: 64.99,
    color: '#A880FF',
  },
  {
    id: 'plan-summit',
    name: 'Summit',
    price: 109.99,
    color: '#604096',
  },
];

export const currency = { id: 'USD' };

/** The currency sign and its side in this language, for screens that format prices themselves. */
export function currencyIn(language: string) {
  const parts = new Intl.NumberFormat(language, {
    style: 'currency',
    currency: currency.id,
  }).formatToParts(1);
  const sign = parts.find(({ type }) => type === 'currency')?.value ?? '';
  const leads = parts[0]?.type === 'currency';
  return { ...currency, preffix: leads ? sign : '', suffix: leads ? '' : sign };
}

export function priceText(price: number, language: string): string {
  return price.toLocaleString(language, { style: 'currency', currency: currency.id });
}

export function findPlan(id: string): Plan | undefined {
  return plans.find((plan) => plan.id === id);
}

/** The plan's place in the order of prices; 0 is the cheapest. */
export function planRank(id: PlanId): number {
  return plans.findIndex((plan) => plan.id === id);
}

/** Whether a plan includes what the other one does. It does if it is at least as expensive. */
export function planIncludes(id: PlanId, minimumPlanId: PlanId): boolean {
  return planRank(id) >= planRank(minimumPlanId);
}

/** The plans that include something, cheapest first. */
export function plansFrom(minimumPlanId: PlanId): Plan[] {
  return plans.slice(planRank(minimumPlanId));
}
