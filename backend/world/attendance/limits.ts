import { findProduct } from '../catalogue/partners';
import type { Product } from '../catalogue/types';
import { dayAt, now, startOfDay } from '../clock';
import { addDays, weekdayOf } from '../local-time';
import type { Member } from '../members/member';
import { planOf } from '../members/subscription';
import type { PlanId } from '../plans';
import type { World } from '../world';
import { bookingStatus, bookingsOf, holdsSpot, isMissed } from './booking-status';
import { checkInsOf, isLive } from './visits';

type Group = Product['group'];

interface Allowance {
  visits: number;
  per: 'day' | 'week' | 'month';
}

export interface Usage extends Allowance {
  /** Whether the limit is a plan's, for a group of products, or a partner's own for one product. */
  of: Group | 'partner';
  used: number;
  left: number;
  resetsAt: number;
}

const GROUPS: Group[] = ['standard', 'premium', 'private'];
const standard: Allowance = { visits: 3, per: 'day' };
const monthly = (visits: number): Allowance => ({ visits, per: 'month' });

const ALLOWANCES: Record<PlanId, Partial<Record<Group, Allowance>>> = {
  'plan-stride': { standard },
  'plan-flow': { standard, premium: monthly(2), private: monthly(1) },
  'plan-peak': { standard, premium: monthly(4), private: monthly(2) },
  'plan-summit': { standard, premium: monthly(12), private: monthly(4) },
};

export function allowanceOf(planId: PlanId, group: Group): Allowance | undefined {
  return ALLOWANCES[planId][group];
}

/** The first day of a period, and the day after its last. Weeks begin on Monday. */
const periodAround: Record<Allowance['per'], (day: string) => [string, string]> = {
  day: (day) => [day, addDays(day, 1)],
  week: (day) => {
    const monday = addDays(day, -((weekdayOf(day) + 6) % 7));
    return [monday, addDays(monday, 7)];
  },
  month: (day) => {
    const firstOf = (inMonth: string) => `${inMonth.slice(0, 7)}-01`;
    return [firstOf(day), firstOf(addDays(firstOf(day), 31))];
  },
};

/**
 * The member's uses of products. A booking counts on the day of its class, from the moment it is
 * made, and also if it is missed.
 */
function usesOf(world: World, member: Member): { productId: string; at: number }[] {
  const walkIns = checkInsOf(world, member).filter(
    (checkIn) => checkIn.bookingId === null && isLive(world, checkIn),
  );
  const classes = bookingsOf(world, member).filter((booking) => {
    const status = bookingStatus(world, booking);
    return holdsSpot(status) || isMissed(status);
  });
  return [...walkIns, ...classes.map(({ productId, startsAt }) => ({ productId, at: startsAt }))];
}

interface Rule extends Allowance {
  of: Usage['of'];
  covers: (productId: string) => boolean;
}

function groupRule(world: World, member: Member, group: Group, at: number): Rule[] {
  const planId = planOf(world, member, at)?.planId;
  const allowance = planId && allowanceOf(planId, group);
  return allowance
    ? [{ ...allowance, of: group, covers: (id) => findProduct(id)?.group === group }]
    : [];
}

function measure(world: World, member: Member, rules: Rule[], at: number): Usage[] {
  const uses = usesOf(world, member);
  return rules.map(({ covers, ...rule }) => {
    const [first, next] = periodAround[rule.per](dayAt(world, at));
    const from = startOfDay(world, first);
    const resetsAt = startOfDay(world, next);
    const used = uses.filter(
      (use) => use.at >= from && use.at < resetsAt && covers(use.productId),
    ).length;
    return { ...rule, used, left: Math.max(0, rule.visits - used), resetsAt };
  });
}

/** The limits of the member's plan, with what is used of them. */
export function planUsage(world: World, member: Member): Usage[] {
  const at = now(world);
  return measure(
    world,
    member,
    GROUPS.flatMap((group) => groupRule(world, member, group, at)),
    at,
  );
}

/** The limits for a product at a time. The partner's own comes first. */
export function productUsage(
  world: World,
  member: Member,
  product: Product,
  at = now(world),
): Usage[] {
  const own: Rule[] = product.limit
    ? [{ ...product.limit, of: 'partner', covers: (id) => id === product.id }]
    : [];
  return measure(world, member, [...own, ...groupRule(world, member, product.group, at)], at);
}

/** The limit that caused the refusal `limit-reached`. */
export function reachedLimit(
  world: World,
  member: Member,
  product: Product,
  at = now(world),
): Usage | undefined {
  return productUsage(world, member, product, at).find(({ left }) => left === 0);
}
