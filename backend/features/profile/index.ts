/*
 * Hands the resolvers for the profile and its badges to the frontdoor gateway.
 */
import type { Feature } from '../../gateways/feature';
import { badges } from './badges';
import { profile } from './profile';

export const feature: Feature = {
  frontdoor: [profile, badges],
};
