/*
 * Registers the app resolvers and the activation page as a route.
 */
import type { Feature } from '../../gateways/feature';
import { activation, activationPage } from './activation';
import { wellnessApps } from './apps';

export const feature: Feature = { frontdoor: [activation, wellnessApps], routes: activationPage };
