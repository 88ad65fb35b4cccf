/*
 * Joins the partner resolvers with the shared links route, and passes on `sharePathOf` for other
 * features.
 */
import type { Feature } from '../../gateways/feature';
import { hours } from './hours';
import { page } from './page';
import { partner } from './partner';
import { ratings } from './ratings';
import { sharedLinks } from './shared-links';

export const feature: Feature = {
  frontdoor: [partner, page, hours, ratings],
  routes: sharedLinks,
};
export { sharePathOf } from './shared-links';
