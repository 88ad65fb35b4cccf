import { combineReducers } from '@reduxjs/toolkit';
import { decliningUsageReducer, ratingsReducer, whatsNextReducer } from '@/features/engagement';
import { exploreReducers } from '@/features/explore';
import { familyMemberReducer, lastVisitedFacilitiesSlice } from '@/features/plans';
import { geolocationReducer, permissionReducer } from '@/session/permissions';
import { USER_LOGOUT, userReducer } from '@/session/user';
import { storeReducers } from '@/store';

const { entryPointIndicators, ...ofPhone } = storeReducers;

/** Slices that belong to the signed-in member, and are reset at sign-out. */
const untilSignOut = {
  ...exploreReducers,
  entryPointIndicators,
  familyMember: familyMemberReducer,
  lastVisitedFacilities: lastVisitedFacilitiesSlice.reducer,
  ratings: ratingsReducer,
  whatsNext: whatsNextReducer,
  decliningUsage: decliningUsageReducer,
};

const slices = combineReducers({
  ...ofPhone,
  user: userReducer,
  permission: permissionReducer,
  geolocation: geolocationReducer,
  ...untilSignOut,
});

export type RootState = ReturnType<typeof slices>;

/** The state without the member's slices; a missing slice gets its initial state. */
const withoutMember = (state: object) =>
  Object.fromEntries(Object.entries(state).filter(([name]) => !Object.hasOwn(untilSignOut, name)));

export const rootReducer: typeof slices = (state, action) => {
  if (action.type === 'RESET') return slices(undefined, action);
  return slices(action.type === USER_LOGOUT && state ? withoutMember(state) : state, action);
};
