export {
  type ExperimentAttributes,
  experimentClient as default,
  OPTIMIZELY_UPDATE_INTERVAL,
} from './client';
export { OptimizelyUserDataDocument } from './documents.generated';
export { useDecision, useExperimentTracker, withCustomOptimizely } from './experiment-context';
export { useCustomOptimizelyUser } from './use-experiment-user';
