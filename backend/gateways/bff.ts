/*
 * Answers the older gateway's single query, `user`, from the member's account and the plan of the
 * first order. The field names mix two styles, as in `first_name` and `fullName`, and are part of
 * what the app reads. Each answer also carries properties of the user as an extension.
 */
import { prefixes } from '../addresses';
import { firstOrder } from '../state/member';
import { findPlan } from '../world/plans';
import type { Gateway } from './gateway';

/** The older gateway: members of the older platform have their profile here. */
export const bff: Gateway = {
  name: 'bff',
  path: prefixes.bff,
  resolvers: [
    {
      Query: {
        user: (_, __, { member }) => {
          const { user, claims } = member;
          const plan = findPlan(firstOrder(member).planId ?? '');
          // If no plan is found, `plan` stays undefined and the rest of the user is still
          // answered.
          return {
            first_name: user.firstName,
            fullName: user.fullName,
            vantora_id: user.vantoraId,
            companyId: claims.client_id,
            plan: plan && {
              gymProductId: plan.id,
              title: plan.name,
              unlimited: true,
              copayment: false,
            },
            slug: user.slug,
            email: user.email,
            country: user.country,
            providers: user.providers,
          };
        },
      },
    },
  ],
  // Both values are sent as text, so `has_plan` is "true" or "false" and not a boolean.
  extensions: ({ member }) => ({
    userProperties: { country: String(member.user.country), has_plan: String(member.user.hasPlan) },
  }),
};
