import type {
  Middleware,
  Store,
  ThunkAction,
  ThunkDispatch,
  UnknownAction,
} from '@reduxjs/toolkit';
import type { GeolocationState, PermissionState } from '@/session/permissions';
import type { UserState } from '@/session/user';
import type { BrowserState } from './slices/browser';
import type { ConfigState } from './slices/config';
import type { CustomAlertState } from './slices/custom-alert';
import type { EntryPointIndicatorsState } from './slices/entry-point-indicators';
import type {
  CustomLocationState,
  ExploreVariablesState,
  FilterState,
  LastVisitedFacilitiesState,
  LocationBarInfoState,
  OldFiltersState,
  SnackbarState,
} from './slices/explore';
import type { FamilyMemberState } from './slices/family-member';
import type { FeedbackAlertState } from './slices/feedback-alert';
import type { DecliningUsageState, RatingsState, WhatsNextState } from './slices/pending-pushes';

export interface RootState {
  user: UserState;
  permission: PermissionState;
  customAlert: CustomAlertState;
  geolocation: GeolocationState;
  config: ConfigState;
  feedbackAlert: FeedbackAlertState;
  browser: BrowserState;
  exploreVariables: ExploreVariablesState;
  familyMember: FamilyMemberState;
  exploreFilters_Old: OldFiltersState;
  exploreFilters: FilterState;
  classScheduleFilters: FilterState;
  ratings: RatingsState;
  whatsNext: WhatsNextState;
  decliningUsage: DecliningUsageState;
  exploreCustomLocation: CustomLocationState;
  locationBarInfo: LocationBarInfoState;
  exploreGlobalSnackbar: SnackbarState;
  lastVisitedFacilities: LastVisitedFacilitiesState;
  entryPointIndicators: EntryPointIndicatorsState;
}

/** A function action. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

export type AppAction = UnknownAction | AppThunk<unknown> | readonly AppAction[];

/** Takes a plain action, a function action, or a list of both; a list gives its elements' results. */
export interface AppDispatch extends ThunkDispatch<RootState, undefined, UnknownAction> {
  (list: readonly AppAction[]): unknown[];
}

export type AppMiddleware = Middleware<unknown, RootState, AppDispatch>;

export type AppStore = Omit<Store<RootState, UnknownAction>, 'dispatch'> & {
  dispatch: AppDispatch;
};
