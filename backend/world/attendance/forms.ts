/*
 * Tells whether a member still owes a partner a registration form and records that it was filled
 * in, as an entry in `world.forms` that `requirementsOf` looks up by member and partner.
 */
import { findPartner } from '../catalogue/partners';
import type { Partner } from '../catalogue/types';
import { now } from '../clock';
import type { Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';

export type Requirements = 'NO_REQUIREMENTS' | 'REQUIREMENTS_NEEDED' | 'REQUIREMENTS_COMPLETED';

export function requirementsOf(world: World, member: Member, partner: Partner): Requirements {
  if (!partner.needsRegistration) return 'NO_REQUIREMENTS';
  const isFilled = world.forms.some(
    ({ memberId, partnerId }) => memberId === member.id && partnerId === partner.id,
  );
  return isFilled ? 'REQUIREMENTS_COMPLETED' : 'REQUIREMENTS_NEEDED';
}

/** Notes that the member has filled in the partner's form. Its content isn't stored. */
export function fillInForm(
  world: World,
  member: Member,
  partnerId: string,
): Outcome<Partner, 'not-found'> {
  const partner = findPartner(partnerId);
  if (!partner) return refused('not-found');
  // Adds an entry only while one is needed, so a repeated call, or one for a partner without
  // registration, succeeds and leaves `world.forms` unchanged.
  if (requirementsOf(world, member, partner) === 'REQUIREMENTS_NEEDED') {
    world.forms.push({ memberId: member.id, partnerId: partner.id, at: now(world) });
  }
  return done(partner);
}
