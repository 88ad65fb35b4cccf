import { createHmac, randomBytes } from 'node:crypto';
import { prefixes } from '../../addresses';
import type { GatewayContext } from '../../gateways/context';
import { requirementsOf } from '../../world/attendance/forms';
import type { Partner } from '../../world/catalogue/types';
import { idsOf, type Member } from '../../world/members/member';
import { addressOf } from '../base';

export const REGISTRATION_PATH = `${prefixes.site}/registration`;

const secret = randomBytes(32);

/**
 * A signature for the link to a partner's form. The form opens outside the app, and members tell
 * their id at desks, so the id alone proves nothing.
 */
export function sealOf(member: Member, partner: Partner): string {
  return createHmac('sha256', secret)
    .update(`${member.id} ${partner.id}`)
    .digest('hex')
    .slice(0, 32);
}

export function formOf(context: GatewayContext, partner: Partner) {
  const { world, member } = context;
  const path = `${REGISTRATION_PATH}/${partner.slug}/${sealOf(member, partner)}`;
  return {
    status: requirementsOf(world, member, partner),
    formUrl: partner.needsRegistration ? addressOf(context, path) : null,
    partnerLegacyId: String(partner.legacyId),
    kestovaId: idsOf(member).vantoraId,
  };
}
