import type { CreateExperimentClient } from './types';

export type * from './types';

export const createExperimentClient: CreateExperimentClient = () => ({
  onReady: async () => ({ success: false }),
  createUser: () => ({
    decide: () => ({ enabled: false, variationKey: null, ruleKey: null }),
    trackEvent: () => {},
  }),
  onDecision: () => () => {},
  close: () => {},
});
