import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { skipQuerySuggestion } from './closed-suggestions';
import type { EntityType, OriginType } from './constants';
import type { QueryFilter } from './filter-model/types';

export interface DeviceLocation {
  type: string;
  /** Latitude, then longitude. */
  coordinates: number[];
}

/** What the member searches for. Every control writes here, and the main query follows. */
export interface ExploreVariables {
  entityType: EntityType;
  origin: OriginType;
  filters: QueryFilter[];
  limit: number;
  searchQuery: string;
  radius?: number;
  /** Latitude and longitude, or nothing. */
  searchLocation: number[];
  /** Differs from before, so that a failed query is sent again. */
  refresh: number;
  metadata?: { querySuggestionTimeout?: boolean; storyWidgetImpressions?: number };
  deviceLocation?: DeviceLocation;
  /** North, west, south, east. */
  visibleMapBounds?: string[];
  /** The query waits for it. */
  ready?: boolean;
  /** Holds the query while a chosen place is looked up. */
  forceLoading?: boolean;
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

/** A field given as `undefined` is removed; one left out stays. */
export const setVariables = createAction<Partial<ExploreVariables>>(ActionTypes.SET_VARIABLES);
export const refreshVariables = createAction(ActionTypes.REFRESH_VARIABLES);
export const clearVariables = createAction(ActionTypes.CLEAR_VARIABLES);

function merge(state: ExploreVariables, changes: Partial<ExploreVariables>): ExploreVariables {
  const dropsMetadata = 'metadata' in changes && !changes.metadata;
  return {
    ...state,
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
