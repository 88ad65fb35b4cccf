/*
 * Joins the explore reducers under the state keys that the selectors read. Both generations of
 * filters are held side by side, so renaming a key here means changing its selectors too.
 */
import { classScheduleFiltersSlice, exploreFiltersSlice } from './filter-model/slices';
import { oldFiltersReducer } from './older/slice';
import { customLocationSlice, locationBarInfoSlice, snackbarSlice } from './small-slices';
import { variablesReducer } from './variables';

export const exploreReducers = {
  exploreVariables: variablesReducer,
  exploreFilters_Old: oldFiltersReducer,
  exploreFilters: exploreFiltersSlice.reducer,
  classScheduleFilters: classScheduleFiltersSlice.reducer,
  exploreCustomLocation: customLocationSlice.reducer,
  locationBarInfo: locationBarInfoSlice.reducer,
  exploreGlobalSnackbar: snackbarSlice.reducer,
};
