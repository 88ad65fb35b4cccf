/*
 * Answers the older gateway's user query in one piece, from the same member and subscription
 * functions as the newer resolvers. Its field names mix snake case and camel case, as its schema
 * has them.
 */
import type { Resolvers } from '../../gateways/bff.generated';
import { fullName, idsOf, memberSlug } from '../../world/members/member';
import { planOf } from '../../world/members/subscription';

export const olderUser: Resolvers = {
  Query: {
    user: (_, __, { world, member }) => {
      // Without a subscription this is undefined, and so is the `plan` field below.
      const plan = planOf(world, member)?.plan;
      return {
        first_name: member.firstName,
        fullName: fullName(member),
        vantora_id: idsOf(member).vantoraId,
        companyId: member.employerId,
        plan: plan && {
          gymProductId: plan.id,
          title: plan.name,
          unlimited: true,
          copayment: false,
        },
        slug: memberSlug(member),
        email: member.email,
        country: member.country,
        providers: member.providers,
      };
    },
  },
};
