/*
 * Hands the resolvers for family members and plan offers to the frontdoor gateway.
 */
import type { Feature } from '../../gateways/feature';
import { familyMember } from './family-member';
import { offers } from './offers';

export const feature: Feature = { frontdoor: [familyMember, offers] };
