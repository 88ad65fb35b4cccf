import type { Reducer } from '@reduxjs/toolkit';
import { USER_LOGOUT } from '@/session/user';
import { classScheduleFiltersSlice, exploreFiltersSlice } from './filter-model/slices';
import { oldFiltersReducer } from './older/slice';
import {
  customLocationSlice,
  lastVisitedFacilitiesSlice,
  locationBarInfoSlice,
  snackbarSlice,
} from './small-slices';
import { variablesReducer } from './variables';

/** The next member on this phone must not find the last one's plan, place or partners. */
function untilSignOut<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => reducer(action.type === USER_LOGOUT ? undefined : state, action);
}

export const exploreReducers = {
  exploreVariables: untilSignOut(variablesReducer),
  exploreFilters_Old: untilSignOut(oldFiltersReducer),
  exploreFilters: untilSignOut(exploreFiltersSlice.reducer),
  classScheduleFilters: untilSignOut(classScheduleFiltersSlice.reducer),
  exploreCustomLocation: untilSignOut(customLocationSlice.reducer),
  locationBarInfo: untilSignOut(locationBarInfoSlice.reducer),
  exploreGlobalSnackbar: untilSignOut(snackbarSlice.reducer),
  lastVisitedFacilities: untilSignOut(lastVisitedFacilitiesSlice.reducer),
};
