/*
 * Joins the check-in resolvers and web pages into one feature for the gateways.
 */
import type { Feature } from '../../gateways/feature';
import { checkIns } from './check-ins';
import { liveClassRoutes } from './live-class-page';
import { productFacts } from './product-facts';
import { registrationRoutes } from './registration-page';
import { usages } from './usages';

export { liveClassPath } from './live-class-page';

export const feature: Feature = {
  frontdoor: [checkIns, productFacts, usages],
  // Mounted at the root because the live class routes already carry their full path.
  routes: (state) => registrationRoutes(state).route('/', liveClassRoutes()),
};
