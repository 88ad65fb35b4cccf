/*
 * Resumes the member's plan if the given order is the one it belongs to.
 */
import { notFound } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { planOf, resumePlan } from '../../world/members/subscription';

export const pausedPlan: Resolvers = {
  Mutation: {
    reactivationSubscription(_, { orderId }, { world, member }) {
      // Without a plan the left side is undefined, so a given order id can't match.
      if (planOf(world, member)?.orderId !== orderId) throw notFound('No such order');
      resumePlan(world, member);
      return { orderId };
    },
  },
};
