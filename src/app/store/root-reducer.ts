import { combineReducers } from '@reduxjs/toolkit';
import { decliningUsageReducer, ratingsReducer, whatsNextReducer } from '@/features/engagement';
import { exploreReducers } from '@/features/explore';
import { familyMemberReducer } from '@/features/plans';
import { geolocationReducer, permissionReducer } from '@/session/permissions';
import { USER_LOGOUT, userReducer } from '@/session/user';
import { storeReducers } from '@/store';

const { entryPointIndicators, ...ofPhone } = storeReducers;

/** The next member on this phone must not find the last one's plan, place or partners. */
const untilSignOut = {
  ...exploreReducers,
  entryPointIndicators,
  familyMember: familyMemberReducer,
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

/** A slice that is left out begins anew. */
const withoutMember = (state: object) =>
  Object.fromEntries(Object.entries(state).filter(([name]) => !Object.hasOwn(untilSignOut, name)));

export const rootReducer: typeof slices = (state, action) => {
  if (action.type === 'RESET') return slices(undefined, action);
  return slices(action.type === USER_LOGOUT && state ? withoutMember(state) : state, action);
};
