/*
 * Answers questions about plans: which one a member needs for some partners, what it costs and
 * what it includes. The member itself is the parent object of `UserOffer`, whose `plan` field
 * finds a plan by the id in its arguments. That plan then becomes the parent of the
 * `UserOfferPlan` fields, which work out price, counts and limits when asked.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { allowanceOf } from '../../world/attendance/limits';
import { findIncluded, includedIn, planToOffer } from '../../world/members/offers';
import { priceFor, repurchasablePlan } from '../../world/members/subscription';
import { findPlan, priceText } from '../../world/plans';
import { boundsOf } from '../../world/town/geo';
import { addressOf } from '../base';

export const offers: Resolvers = {
  Query: {
    partnerMinimumPlan: (_, { partnerId }, { member }) => planToOffer(member, [partnerId]),
    // Ids that `findIncluded` does not find drop out, so the answer can be shorter than the list
    // asked for.
    partnersPreview: (_, { partnerIds }, context) =>
      partnerIds
        .flatMap((id) => findIncluded(id) ?? [])
        .map(({ id, name, logo }) => ({ id, name, logoURL: addressOf(context, logo) })),
    partnersMinimumPlan: (_, { partnerIds }, { member }) => planToOffer(member, partnerIds),
    userOffer: (_, __, { member }) => member,
    repurchasablePlan: (_, __, { world, member }) => repurchasablePlan(world, member),
  },
  UserOffer: {
    id: ({ id }) => `offer-${id}`,
    isProductStandard: () => true,
    plan: (_, { id }) => findPlan(id) ?? null,
  },
  UserOfferPlan: {
    id: ({ id }) => id,
    name: ({ name }) => name,
    color: ({ color }) => color,
    quote: (plan, _, { member, language }) => ({
      currentPrice: priceText(priceFor(member.eligibility, plan), language),
    }),
    bigNumbers: (plan, _, { world, language }) => ({
      totalGymsFormatted: includedIn(world, plan).facilities.length.toLocaleString(language),
    }),
    planRestrictionGroup: ({ id }, { uniqueIdentifier: group }) => {
      // Only these two groups can have an allowance. For another group this is false, which leads
      // to null below, just like a plan without an allowance.
      const allowance = (group === 'private' || group === 'premium') && allowanceOf(id, group);
      if (!allowance) return null;
      return { plan: { limit: allowance.visits, frequency: allowance.per.toUpperCase() } };
    },
    search: (plan, { input }, { world }) => {
      const bounds = boundsOf(input.geoBoundingBox);
      const near = input.customLocation ?? input.deviceLocation ?? undefined;
      // A map box wins over a location and radius. Without one, a chosen location goes before the
      // device's, and a radius of 0 or null counts as not given.
      const area = bounds ? { bounds } : { near, radius: input.radius || undefined };
      const { facilities, apps } = includedIn(world, plan, area);
      return { totalFacilities: facilities.length, totalApps: apps.length };
    },
  },
};
