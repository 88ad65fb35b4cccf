import { apps, findApp } from '../catalogue/apps';
import { findPartner } from '../catalogue/partners';
import { type Search, searchTown } from '../catalogue/search';
import type { Partner, WellnessApp } from '../catalogue/types';
import { now } from '../clock';
import { type Plan, planIncludes, plans } from '../plans';
import { centreOf, type World } from '../world';
import type { Member } from './member';
import { mayBuyPlan } from './subscription';

/** A partner or a wellness app: everything that plans include. */
export function findIncluded(idOrSlug: string): Partner | WellnessApp | undefined {
  return findPartner(idOrSlug) ?? findApp(idOrSlug);
}

export function cheapestPlanFor(ids: readonly string[]): Plan | undefined {
  const wanted = ids.flatMap((id) => findIncluded(id) ?? []);
  if (wanted.length === 0) return undefined;
  return plans.find(({ id }) => wanted.every((one) => planIncludes(id, one.minimumPlanId)));
}

/** The cheapest plan with all of these, for whoever can choose one. */
export function planToOffer(member: Member, ids: readonly string[]): Plan | null {
  return (mayBuyPlan(member) && cheapestPlanFor(ids)) || null;
}

export type Area = Pick<Search, 'near' | 'radius' | 'bounds'>;

/** A plan's apps, and its partners in an area, nearest first. */
export function includedIn(world: World, plan: Plan, area: Area = {}) {
  const setting = { centre: centreOf(world), now: now(world), timeZone: world.timeZone };
  const found = searchTown(setting, { ...area, kinds: ['facility'], planId: plan.id });
  return {
    facilities: found.widened ? [] : found.facilities,
    apps: apps().filter(({ minimumPlanId }) => planIncludes(plan.id, minimumPlanId)),
  };
}
