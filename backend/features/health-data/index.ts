/*
 * Registers the health data resolvers with the front door gateway.
 */
import type { Feature } from '../../gateways/feature';
import { healthData } from './health-data';

export const feature: Feature = { frontdoor: [healthData] };
