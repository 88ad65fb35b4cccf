import type { Feature } from '../../gateways/feature';
import { visitActivities } from './activities';
import { pausedPlan } from './paused-plan';
import { ratings } from './ratings';
import { whatsNext } from './whats-next';

export const feature: Feature = {
  frontdoor: [visitActivities, ratings, whatsNext, pausedPlan],
  showcase: () => ({
    ratings_settings: { stimulus: { enable: true } },
    whats_next_recommendation_radius: 5,
    whats_next_entity_recommendations_for_check_ins: {
      recommendations: [
        { celebration: true, recommendation: true, entity: 'facility' },
        { celebration: true, recommendation: true, entity: 'app' },
      ],
    },
    whats_next_entity_recommendations_for_push_notifications: {
      recommendations: [{ celebration: false, recommendation: true, entity: 'app' }],
    },
  }),
};
