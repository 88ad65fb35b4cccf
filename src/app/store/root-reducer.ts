import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { decliningUsageReducer, ratingsReducer, whatsNextReducer } from '@/features/engagement';
import { exploreReducers } from '@/features/explore';
import { familyMemberReducer, lastVisitedFacilitiesSlice } from '@/features/plans';
import { geolocationReducer, permissionReducer } from '@/session/permissions';
import { addUser, readUser, USER_LOGOUT, userReducer } from '@/session/user';
import { storeReducers } from '@/store';

const { entryPointIndicators, ...ofPhone } = storeReducers;

/** Slices that belong to the signed-in member, and are reset when they leave. */
const ofMember = {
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
  ...ofMember,
});

export type RootState = ReturnType<typeof slices>;

/** The state without the member's slices; a missing slice gets its initial state. */
const withoutMember = (state: object) =>
  Object.fromEntries(Object.entries(state).filter(([name]) => !Object.hasOwn(ofMember, name)));

function isSomebodyElse({ user }: Partial<RootState>, action: UnknownAction) {
  const id = user && readUser({ user }).id;
  return id !== undefined && addUser.match(action) && action.payload.person?.id !== id;
}

export const rootReducer: typeof slices = (state, action) => {
  if (!state || action.type === 'RESET') return slices(undefined, action);
  if (action.type === USER_LOGOUT) return slices(withoutMember(state), action);
  // Not everybody signs out before somebody else signs in.
  if (isSomebodyElse(state, action))
    return slices(rootReducer(state, { type: USER_LOGOUT }), action);
  return slices(state, action);
};
