/*
 * Gathers the challenge resolvers and the policies page into one feature, and passes on the two
 * presenters from the list module.
 */
import type { Feature } from '../../gateways/feature';
import { details } from './details';
import { list } from './list';
import { membership } from './membership';
import { policies, policiesPage } from './policies';
import { rankings } from './rankings';

export { presentChallengeCard, presentEligibleChallenge } from './list';

export const feature: Feature = {
  frontdoor: [details, list, rankings, membership, policies],
  routes: policiesPage,
};
