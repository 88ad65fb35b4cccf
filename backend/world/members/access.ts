import { now } from '../clock';
import { type PlanId, planIncludes } from '../plans';
import type { World } from '../world';
import type { Member } from './member';
import { hasAppsOnly, planOf } from './subscription';

export type AccessRefusal = 'no-plan' | 'plan-paused' | 'plan-suspended' | 'not-in-plan';

/** Whether the app has classes for the member, with the plan they have or could choose. */
export const hasClasses = (world: World, member: Member) =>
  !hasAppsOnly(member) && (planOf(world, member) !== null || member.employerId !== null);

/** Why the member's plan doesn't include a product or app at a time; null if it does. */
export function whyNoAccess(
  world: World,
  member: Member,
  { minimumPlanId }: { minimumPlanId: PlanId },
  at = now(world),
): AccessRefusal | null {
  const current = planOf(world, member, at);
  if (!current) return 'no-plan';
  if (current.status === 'PAUSED') return 'plan-paused';
  if (current.status === 'SUSPENDED') return 'plan-suspended';
  return planIncludes(current.planId, minimumPlanId) ? null : 'not-in-plan';
}
