/*
 * Joins the slice reducers into the single reducer of the whole state and wraps it so that one
 * action can empty everything. An action passes the wrapper first and then reaches each slice
 * reducer, which gets and returns the part under its own key. Selectors rely on those keys, as in
 * `state.config`.
 */
import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { geolocationReducer, permissionReducer } from '@/session/permissions';
import { userReducer } from '@/session/user';
import { browserReducer } from './slices/browser';
import { configReducer } from './slices/config';
import { customAlertReducer } from './slices/custom-alert';
import { entryPointIndicatorsReducer } from './slices/entry-point-indicators';
import { exploreReducers } from './slices/explore';
import { familyMemberReducer } from './slices/family-member';
import { feedbackAlertReducer } from './slices/feedback-alert';
import { decliningUsageReducer, ratingsReducer, whatsNextReducer } from './slices/pending-pushes';
import type { RootState } from './types';

/**
 * The last type argument lets a starting state lack some slices: `combineReducers` hands
 * `undefined` to the reducer of a missing key, which then answers with its initial state.
 */
const slices: Reducer<RootState, UnknownAction, Partial<RootState>> = combineReducers({
  user: userReducer,
  permission: permissionReducer,
  customAlert: customAlertReducer,
  geolocation: geolocationReducer,
  config: configReducer,
  feedbackAlert: feedbackAlertReducer,
  browser: browserReducer,
  exploreVariables: exploreReducers.exploreVariables,
  familyMember: familyMemberReducer,
  exploreFilters_Old: exploreReducers.exploreFilters_Old,
  exploreFilters: exploreReducers.exploreFilters,
  classScheduleFilters: exploreReducers.classScheduleFilters,
  ratings: ratingsReducer,
  whatsNext: whatsNextReducer,
  decliningUsage: decliningUsageReducer,
  exploreCustomLocation: exploreReducers.exploreCustomLocation,
  locationBarInfo: exploreReducers.locationBarInfo,
  exploreGlobalSnackbar: exploreReducers.exploreGlobalSnackbar,
  lastVisitedFacilities: exploreReducers.lastVisitedFacilities,
  entryPointIndicators: entryPointIndicatorsReducer,
});

/**
 * Dropping the state makes each slice start from its initial state, so fetched settings and
 * tooltip flags go as well. `resetState` in the config slice dispatches this type.
 */
export const rootReducer: typeof slices = (state, action) =>
  slices(action.type === 'RESET' ? undefined : state, action);
