export {
  AsyncStorageKeys,
  AsyncStorageKeysDictionary,
  type AsyncStorageValues,
  MEMBER_ASYNC_STORAGE_KEYS,
} from './async-storage-keys';
export type { ConfigValue } from './config-row';
export { individualChallenges as INDIVIDUAL_CHALLENGES_DEFAULTS } from './config-settings';
export { type ExploreRouteOptions, getExploreRoute } from './explore-route';
export {
  type ConfigAlias,
  type ConfigKey,
  type ConfigValues,
  REMOTE_CONFIG,
} from './remote-config';
export {
  MEMBER_STORAGE_KEYS,
  SESSION_STORAGE_KEYS,
  type StorageKey,
  StorageKeysDictionary,
} from './storage-keys';
export {
  ANIMATION_DURATION,
  CLASS_SCHEDULE_TRACES,
  EXPLORE_TRACE_KEYS,
  EXPLORE_TRACES,
  JOIN_CHALLENGE_CONFIRMATION_TRACES,
  TRACES,
} from './traces';
export { whatsNextType } from './whats-next';
