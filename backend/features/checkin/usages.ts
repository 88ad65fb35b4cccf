/*
 * Answers how many visits a member has used and has left, in one group for each kind of product. A
 * member without a plan gets an error object as the result instead of a thrown error. The groups
 * follow the table of icons and not the allowances, so a kind that the plan lacks still appears,
 * tagged as not included.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { planUsage } from '../../world/attendance/limits';
import { planOf } from '../../world/members/subscription';
import type { PlanStatus } from '../../world/members/types';
import { dateText, textsOf } from '../base';

const t = textsOf('product_restrictions');

/**
 * The keys are also the types matched against the allowances and a part of the text keys. Their
 * order is the order of the groups.
 */
const ICONS = { standard: 'Checkin', premium: 'Crown', private: 'UserFilledStar' };

/** Texts for plans that are paused or suspended, whose remaining visits can't be used. */
const RESTS: Partial<Record<PlanStatus, string>> = {
  PAUSED: 'plan_paused',
  SUSPENDED: 'plan_suspended',
};

export const usages: Resolvers = {
  Query: {
    usages(_, __, context) {
      const { world, member } = context;
      const plan = planOf(world, member);
      if (!plan) {
        const words = (name: string) => t(`usage_restrictions.no_plan.${name}`);
        return {
          __typename: 'UsagesError',
          type: 'NO_PLAN',
          title: words('title'),
          subtitle: words('subtitle'),
          action: words('action'),
        };
      }
      // Undefined for a status that isn't in the table, and then the remaining visits are
      // described by number.
      const rest = RESTS[plan.status];
      const allowances = planUsage(world, member);
      const restrictionGroup = Object.entries(ICONS).map(([type, icon]) => {
        const group = {
          type,
          icon,
          title: t(`usage_restrictions.${type}.title`),
          subtitle: t(`usage_restrictions.${type}.subtitle`),
        };
        const usage = allowances.find(({ of }) => of === type);
        if (!usage) return { ...group, tag: t('usage_restrictions.not_included') };
        const { per, used, visits, left, resetsAt } = usage;
        const date = dateText(context, resetsAt, { day: 'numeric', month: 'long' });
        // A paused or suspended plan replaces the remaining text whatever is left. Otherwise 0
        // left picks "remaining.none", and a larger number picks the text named after the
        // allowance's period.
        return {
          ...group,
          counters: [{ frequency: per, quantity: used, limit: visits }],
          remaining: rest
            ? t(`usage_restrictions.${rest}`)
            : t(`usage_restrictions.remaining.${left === 0 ? 'none' : per}`, { left, date }),
        };
      });
      return { __typename: 'Usages', restrictionGroup };
    },
  },
};
