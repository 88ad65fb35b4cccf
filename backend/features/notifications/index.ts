/*
 * Registers the push token resolver with the front door gateway.
 */
import type { Feature } from '../../gateways/feature';
import { pushToken } from './push-token';

export const feature: Feature = { frontdoor: [pushToken] };
