/*
 * Keeps the apps a member has activated as rows in `world.activations`. Activating finds the app
 * by its key, checks the plan, and appends a row unless the member has one; reading turns the rows
 * back into catalogue apps. Rows are appended in order of time, so reversing them puts the newest
 * first.
 */
import { apps, findApp } from '../catalogue/apps';
import type { WellnessApp } from '../catalogue/types';
import { now } from '../clock';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { type AccessRefusal, whyNoAccess } from './access';
import type { Member } from './member';

/** The member's active apps, newest first. */
export function activatedApps(world: World, member: Member): WellnessApp[] {
  // A row whose app `findApp` doesn't know drops out of the list.
  return world.activations
    .filter(({ memberId }) => memberId === member.id)
    .flatMap(({ appId }) => findApp(appId) ?? [])
    .reverse();
}

export function isActivated(world: World, member: Member, app: WellnessApp): boolean {
  return activatedApps(world, member).includes(app);
}

export function activateApp(
  world: World,
  member: Member,
  activationKey: string,
): Outcome<WellnessApp, 'not-found' | AccessRefusal> {
  const app = apps().find((each) => each.activationKey === activationKey);
  if (!app) return refused('not-found');
  const reason = whyNoAccess(world, member, app);
  if (reason) return refused(reason);
  if (!isActivated(world, member, app))
    world.activations.push({ memberId: member.id, appId: app.id, at: now(world) });
  return done(app);
}
