export const EntityType = {
  ALL: 'all',
  FACILITY: 'facility',
  SLOT: 'slot',
  APP: 'app',
  PT: 'pt',
  SUGGESTION: 'suggestion',
  TRENDING: 'trending',
} as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];

/** Filters and links say "class" where the search says "slot". What is unknown searches all. */
export function toEntityType(entityKey: unknown): EntityType {
  if (entityKey === 'class') return EntityType.SLOT;
  return Object.values(EntityType).find((type) => type === entityKey) ?? EntityType.ALL;
}

export const OriginType = { LIST: 'LIST', MAP: 'MAP' } as const;
export type OriginType = keyof typeof OriginType;

/** The try of the search that found a result. */
export const Attempt = {
  ORIGINAL_RESPONSE: 'ORIGINAL_RESPONSE',
  AVAILABLE_IN_OTHER_PLANS: 'AVAILABLE_IN_OTHER_PLANS',
  RECOMMENDED_RESULTS: 'RECOMMENDED_RESULTS',
  ALL_PLANS: 'ALL_PLANS',
  AUTOCOMPLETE: 'AUTOCOMPLETE',
} as const;
export type Attempt = keyof typeof Attempt;

export const DEFAULT_FILTER_ENTITY_KEY = 'default';
export const FILTER_ENTITY_KEY = 'entity';
export const ALL_PLANS_ID = 'ALL_PLANS';
export const FILTER_TYPES = { ENTITY: 'entity_type' } as const;

export const DEEPLINK_ACTIONS_KEYS = {
  REFETCH_USER: 'refetchuser',
  OPEN_SEARCH_BAR: 'opensearchbar',
} as const;

export const DEVICE_LOCATION_TYPE_SHARED = 'shared';
export const DEVICE_LOCATION_TYPE_APPROXIMATED = 'approximated';

/** Reads the remote setting `exploreAllPlans`. */
export const isAllPlansEnabled = (value: unknown = '') =>
  String(value).toLowerCase().includes('all_plans');
