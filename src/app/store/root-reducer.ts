import { combineReducers } from '@reduxjs/toolkit';
import { decliningUsageReducer, ratingsReducer, whatsNextReducer } from '@/features/engagement';
import { exploreReducers } from '@/features/explore';
import { familyMemberReducer } from '@/features/plans';
import { geolocationReducer, permissionReducer } from '@/session/permissions';
import { userReducer } from '@/session/user';
import { storeReducers } from '@/store';

const slices = combineReducers({
  ...storeReducers,
  user: userReducer,
  permission: permissionReducer,
  geolocation: geolocationReducer,
  ...exploreReducers,
  familyMember: familyMemberReducer,
  ratings: ratingsReducer,
  whatsNext: whatsNextReducer,
  decliningUsage: decliningUsageReducer,
});

export type RootState = ReturnType<typeof slices>;

export const rootReducer: typeof slices = (state, action) =>
  slices(action.type === 'RESET' ? undefined : state, action);
