/*
 * Stores the chosen older filters and a flag for the row's rearrangement. Both filter actions
 * replace the whole record, so whoever dispatches them must pass every filter that is to stay.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { FilterDefinition } from '../filter-model/types';

/** The chosen filters by their values key, in the order in which the query carries them. */
export type OldFilters = Record<string, FilterDefinition>;

interface OldFiltersState {
  /** On for a moment while the row rearranges itself. */
  shouldShowOnlySelectedFilters: boolean;
  filters: OldFilters;
}

export const ActionTypes = {
  SET_DEFAULT_FILTERS: 'explore/SET_DEFAULT_FILTERS',
  SET_FILTERS: 'explore/SET_FILTERS',
  SET_SHOULD_SHOW_ONLY_SELECTED_FILTERS: 'explore/SET_SHOULD_SHOW_ONLY_SELECTED_FILTERS',
} as const;

export const setDefaultFiltersOld = createAction<OldFilters>(ActionTypes.SET_DEFAULT_FILTERS);
export const setFiltersOld = createAction<OldFilters>(ActionTypes.SET_FILTERS);
export const setShouldShowOnlySelectedFiltersOld = createAction<boolean>(
  ActionTypes.SET_SHOULD_SHOW_ONLY_SELECTED_FILTERS,
);

const initialState: OldFiltersState = { shouldShowOnlySelectedFilters: false, filters: {} };

export function oldFiltersReducer(state = initialState, action: UnknownAction): OldFiltersState {
  // Nothing is merged with the earlier filters: a key that the payload lacks is gone. The copy is
  // shallow, so the definitions inside are still the caller's objects.
  if (setFiltersOld.match(action) || setDefaultFiltersOld.match(action)) {
    return { ...state, filters: { ...action.payload } };
  }
  if (setShouldShowOnlySelectedFiltersOld.match(action)) {
    return { ...state, shouldShowOnlySelectedFilters: action.payload };
  }
  // Other actions must get the same object back, or every dispatch would look like a change to
  // subscribers.
  return state;
}
