/*
 * Joins the resolver maps of the features into one gateway, which admits only members whose claims
 * carry the fid 'mirel'; gatewayRoutes refuses the others with status 403.
 */
import { prefixes } from '../../addresses';
import type { Gateway } from '../gateway';
import { explore } from './explore';
import { familyMember } from './family-member';
import { notifications } from './notifications';
import { settings } from './settings';
import { user } from './user';

/** The current platform's gateway. */
export const frontdoor: Gateway = {
  name: 'frontdoor',
  path: prefixes.frontdoor,
  resolvers: [user, explore, familyMember, notifications, settings],
  admits: ({ member }) => member.claims.fid === 'mirel',
};
