export {
  type ExperimentAttributes,
  experimentClient as default,
  OPTIMIZELY_UPDATE_INTERVAL,
} from './client';
export { OptimizelyUserDataDocument as OPTIMIZELY_USER_QUERY } from './documents.generated';
export { useDecision, useExperimentTracker, withCustomOptimizely } from './experiment-context';
export { useCustomOptimizelyUser } from './use-experiment-user';
