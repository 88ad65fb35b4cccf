/*
 * Resolves the plan catalogue and the offer made to a member. The offer combines each plan with
 * the price for the requested eligibility and with the trial days this member gets.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { mayBuyPlan, priceFor, trialDaysFor } from '../../world/members/subscription';
import { currency, currencyIn, plans } from '../../world/plans';

export const planCatalogue: Resolvers = {
  Query: {
    // A copy, so changes to the returned array don't reach the shared list.
    plans: () => [...plans],
    // A member who may not buy a plan gets an empty list, not an error.
    eligibilityOffer: (_, { eligibilityType }, { member, language }) => ({
      plans: (mayBuyPlan(member) ? plans : []).map((plan) => ({
        id: plan.id,
        name: plan.name,
        color: plan.color,
        currencyId: currency.id,
        currency: currencyIn(language),
        isBillable: true,
        freeTrialDays: trialDaysFor(member, plan),
        totalPriceWithDiscount: priceFor(eligibilityType, plan).toLocaleString(language, {
          minimumFractionDigits: 2,
        }),
      })),
    }),
  },
  Plan: {
    id: ({ id }) => id,
    name: ({ name }) => name,
    currencyId: () => currency.id,
    // 'plan-flow' becomes 'flow'.
    uniqueIdentifier: ({ id }) => id.replace('plan-', ''),
  },
};
