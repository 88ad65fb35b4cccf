import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { skipQuerySuggestion } from './closed-suggestions';
import type { EntityType, OriginType } from './constants';
import type { FilterDefinition, QueryFilter } from './filter-model/types';

export interface DeviceLocation {
  type: string;
  /** Latitude, then longitude. */
  coordinates: number[];
}

/**
 * The variables of the search. All controls change this record, and the main query runs with it.
 */
export interface ExploreVariables {
  entityType: EntityType;
  origin: OriginType;
  filters: QueryFilter[];
  limit: number;
  searchQuery: string;
  radius?: number;
  /** Latitude and longitude, or nothing. */
  searchLocation: number[];
  /** Changed to send a failed query again. */
  refresh: number;
  metadata?: { querySuggestionTimeout?: boolean; storyWidgetImpressions?: number };
  deviceLocation?: DeviceLocation;
  /** North, west, south, east. */
  visibleMapBounds?: string[];
  /** The query waits until this is true. */
  ready?: boolean;
  /** Stops the query while a chosen place is being looked up. */
  forceLoading?: boolean;
  /**
   * Filters that the member has pressed and that are not yet complete. Stops the query until then,
   * or until the member searches for something else.
   */
  awaitedFilters?: FilterDefinition[];
  lastVisitedPartnerID?: string;
  useFallbacks?: string[];
  switchWidgetsOrder?: boolean;
  enableBetaFeature?: string[];
}

export const initialState: ExploreVariables = {
  entityType: 'all',
  origin: 'LIST',
  filters: [],
  limit: 100,
  searchQuery: '',
  searchLocation: [],
  refresh: 0,
};

export const ActionTypes = {
  CLEAR_VARIABLES: 'explore/CLEAR_VARIABLES',
  REFRESH_VARIABLES: 'explore/REFRESH_VARIABLES',
  SET_VARIABLES: 'explore/SET_VARIABLES',
} as const;

/** Changes the given fields. A field that is `undefined` is removed. */
export const setVariables = createAction<Partial<ExploreVariables>>(ActionTypes.SET_VARIABLES);
export const refreshVariables = createAction(ActionTypes.REFRESH_VARIABLES);
export const clearVariables = createAction(ActionTypes.CLEAR_VARIABLES);

function merge(state: ExploreVariables, changes: Partial<ExploreVariables>): ExploreVariables {
  const dropsMetadata = 'metadata' in changes && !changes.metadata;
  const isOtherSearch = 'filters' in changes || 'searchQuery' in changes;
  return {
    ...state,
    awaitedFilters: isOtherSearch ? undefined : state.awaitedFilters,
    ...changes,
    refresh: 0,
    metadata: {
      ...(dropsMetadata ? undefined : state.metadata),
      ...changes.metadata,
      querySuggestionTimeout: skipQuerySuggestion(changes.searchQuery ?? state.searchQuery ?? ''),
    },
  };
}

export function variablesReducer(state = initialState, action: UnknownAction): ExploreVariables {
  if (setVariables.match(action)) return merge(state, action.payload);
  if (refreshVariables.match(action)) return { ...state, refresh: Date.now() };
  if (clearVariables.match(action)) {
    return { ...state, entityType: 'all', origin: 'LIST', filters: [], refresh: 0 };
  }
  return state;
}
