/*
 * Bundles the resolvers for activities, ratings, recommendations and paused plans into one
 * feature.
 */
import type { Feature } from '../../gateways/feature';
import { visitActivities } from './activities';
import { pausedPlan } from './paused-plan';
import { ratings } from './ratings';
import { whatsNext } from './whats-next';

export const feature: Feature = {
  frontdoor: [visitActivities, ratings, whatsNext, pausedPlan],
};
