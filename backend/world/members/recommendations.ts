/*
 * Suggests what a member's plan includes but they haven't used yet. Both exported functions run
 * one shared catalogue search, limited to the plan the member has now, and then drop what is
 * already active or visited. Without a plan, both give an empty list.
 */
import { visitsOf } from '../attendance/visits';
import { type Search, searchTown } from '../catalogue/search';
import type { Partner, WellnessApp } from '../catalogue/types';
import { now } from '../clock';
import { centreOf, type World } from '../world';
import { isActivated } from './activations';
import type { Member } from './member';
import { planOf } from './subscription';

function searchPlan(world: World, member: Member, search: Search) {
  const planId = planOf(world, member)?.plan.id;
  // `planOf` is null only without an order or once a cancellation has taken effect, so a paused or
  // suspended plan still gets suggestions.
  if (!planId) return { facilities: [], apps: [] };
  const setting = { centre: centreOf(world), now: now(world), timeZone: world.timeZone };
  const { facilities, apps, widened } = searchTown(setting, { ...search, planId });
  return widened ? { facilities: [], apps: [] } : { facilities, apps };
}

/** Apps of the member's plan that are not active yet. */
export function untriedApps(world: World, member: Member): WellnessApp[] {
  return searchPlan(world, member, { kinds: ['app'] }).apps.filter(
    (app) => !isActivated(world, member, app),
  );
}

/** Partners of the member's plan that they haven't visited, nearest first. */
export function untriedPartners(
  world: World,
  member: Member,
  around: Pick<Search, 'near' | 'radius'>,
): Partner[] {
  // A set, so repeated visits to one partner count once.
  const known = new Set(visitsOf(world, member).map(({ partnerId }) => partnerId));
  return searchPlan(world, member, { ...around, kinds: ['facility'] })
    .facilities.map(({ partner }) => partner)
    .filter(({ id, temporarilyClosed }) => !known.has(id) && !temporarilyClosed);
}
