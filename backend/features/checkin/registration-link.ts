import { createHmac, randomBytes } from 'node:crypto';
import { prefixes } from '../../addresses';
import type { GatewayContext } from '../../gateways/context';
import { requirementsOf } from '../../world/attendance/forms';
import type { Partner } from '../../world/catalogue/types';
import { idsOf, type Member } from '../../world/members/member';
import { addressOf } from '../base';

export const REGISTRATION_PATH = `${prefixes.site}/registration`;

const secret = randomBytes(32);

/** The form opens outside the app, and a member's id is read out at desks: the seal proves whose link it is. */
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
