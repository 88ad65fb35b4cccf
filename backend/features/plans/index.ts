import type { Feature } from '../../gateways/feature';
import { familyMember } from './family-member';

export const feature: Feature = { frontdoor: [familyMember] };
