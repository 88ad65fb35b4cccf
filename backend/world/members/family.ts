import { now } from '../clock';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { findEmployer } from './employers';
import { findByEmail, findMember, isEmailAddress, MAX_NAME_LENGTH, type Member } from './member';
import { continuePlan, endPlan, planOf } from './subscription';
import type { Invitation } from './types';

export interface Family {
  members: Member[];
  invitations: Invitation[];
  places: number;
  /** Free places; an invitation takes one. */
  free: number;
}

export function familyOf(world: World, holder: Member): Family {
  const members = world.members.filter(({ holderId }) => holderId === holder.id);
  const invitations = world.invitations.filter(({ holderId }) => holderId === holder.id);
  const places =
    holder.eligibility === 'ASSOCIATE' ? (findEmployer(holder.employerId)?.familyPlaces ?? 0) : 0;
  const free = Math.max(0, places - members.length - invitations.length);
  return { members, invitations, places, free };
}

export function invitationFor(world: World, email: string): Invitation | undefined {
  const wanted = email.trim().toLowerCase();
  return world.invitations.find((invitation) => invitation.email === wanted);
}

type InviteRefusal = 'not-an-employee' | 'bad-name' | 'bad-email' | 'already-in' | 'family-full';

export function inviteToFamily(
  world: World,
  holder: Member,
  guest: { name: string; email: string },
): Outcome<Invitation, InviteRefusal> {
  const name = guest.name.trim();
  const email = guest.email.trim().toLowerCase();
  if (holder.eligibility !== 'ASSOCIATE') return refused('not-an-employee');
  if (!name || name.length > MAX_NAME_LENGTH) return refused('bad-name');
  if (!isEmailAddress(email)) return refused('bad-email');
  const earlier = invitationFor(world, email);
  if (earlier?.holderId === holder.id) return done(earlier);
  const member = findByEmail(world, email);
  if (earlier || member?.employerId) return refused('already-in');
  if (familyOf(world, holder).free === 0) return refused('family-full');
  const invitation = { id: crypto.randomUUID(), holderId: holder.id, name, email, at: now(world) };
  world.invitations.push(invitation);
  // They may be signed in, and would wait in vain for the next login.
  if (member) answerInvitation(world, member);
  return done(invitation);
}

/** Settles the invitation for the member's address: they join the family if they have no employer. */
export function answerInvitation(world: World, member: Member): void {
  const invitation = invitationFor(world, member.email);
  if (!invitation) return;
  world.invitations = world.invitations.filter((other) => other !== invitation);
  const holder = findMember(world, invitation.holderId);
  if (!holder || member.employerId) return;
  joinFamily(member, holder);
  // A plan that was about to end because the member was removed from a family goes on.
  if (planOf(world, member)?.cancellation?.canBeUndone === false) continuePlan(world, member);
}

export function joinFamily(member: Member, holder: Member): void {
  member.eligibility = 'FAMILY_MEMBER';
  member.employerId = holder.employerId;
  member.holderId = holder.id;
  member.claims.client_type = 'STANDARD';
}

/**
 * Removes a family member or an invitation by its id. A plan lasts until its paid time ends, and is a
 * family member's until then.
 */
export function removeFromFamily(
  world: World,
  holder: Member,
  id: string,
): Outcome<null, 'not-found'> {
  const family = familyOf(world, holder);
  if (family.invitations.some((invitation) => invitation.id === id)) {
    world.invitations = world.invitations.filter((invitation) => invitation.id !== id);
    return done(null);
  }
  const member = family.members.find((relative) => relative.id === id);
  if (!member) return refused('not-found');
  // What they have cancelled themselves stays cancelled, also if they are invited back.
  if (!planOf(world, member)?.cancellation) endPlan(world, member, { canBeUndone: false });
  member.employerId = null;
  member.holderId = null;
  member.claims.client_type = 'NONE';
  return done(null);
}
