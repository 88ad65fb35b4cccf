/*
 * Hands the resolvers of the settings screen to the frontdoor gateway.
 */
import type { Feature } from '../../gateways/feature';
import { settings } from './settings';

export const feature: Feature = { frontdoor: [settings] };
