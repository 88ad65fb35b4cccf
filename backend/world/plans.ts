export type PlanId = 'plan-stride' | 'plan-flow' | 'plan-peak' | 'plan-summit';

export interface Plan {
  id: PlanId;
  name: string;
  price: number;
  color: string;
}

/** What the company's members can buy, cheapest first. */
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

/** For screens that put a price together themselves: the sign on the side where it is read. */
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

/** 0 for the cheapest. */
export function planRank(id: PlanId): number {
  return plans.findIndex((plan) => plan.id === id);
}

/** A plan includes all that the cheaper ones do. */
export function planIncludes(id: PlanId, minimumPlanId: PlanId): boolean {
  return planRank(id) >= planRank(minimumPlanId);
}

/** The plans that include something, cheapest first. */
export function plansFrom(minimumPlanId: PlanId): Plan[] {
  return plans.slice(planRank(minimumPlanId));
}
