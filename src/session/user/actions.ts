/*
 * Defines the action types of the user state and the creators for the plain ones. Signing in and
 * out have only interfaces, and the thunks build those actions by hand with `metadata` beside the
 * payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { UserFailure, UserRecord } from './types';

export const USER_SET_DEEPLINK_URL = 'user/deeplink/url/set';
export const USER_ADD = 'user/add/success';
export const USER_FAILED = 'user/receive/failed';
export const USER_LOGIN_SUCCESS = 'user/login/success';
export const USER_LOGOUT = 'user/logout';
export const USER_CHANGE_COUNTRY = 'user/change/country';
export const USER_SET_IS_LOGGED = 'user/set/isLogged';
export const USER_SET_ADVERTISING_ID = 'user/set/advertisingId';
export const USER_SET_INITIAL_URL = 'user/initialUrl/set';

export const setUserDeeplinkUrl = createAction<string | null>(USER_SET_DEEPLINK_URL);
export const setUserInitialUrl = createAction<string | null>(USER_SET_INITIAL_URL);
/**
 * Wraps the plain boolean, so `setUserIsLogged(false)` carries the payload `{ isLogged: false }`,
 * which is the shape the reducer reads.
 */
export const setUserIsLogged = createAction(USER_SET_IS_LOGGED, (isLogged: boolean) => ({
  payload: { isLogged },
}));
export const addUser = createAction<UserRecord>(USER_ADD);
export const addError = createAction<UserFailure>(USER_FAILED);
export const setCountry = createAction<string>(USER_CHANGE_COUNTRY);
export const setAdvertisingId = createAction<string | null>(USER_SET_ADVERTISING_ID);

/** Both actions have `metadata` for the middlewares that do the work of signing in and out. */
export interface LoginSuccessAction {
  type: typeof USER_LOGIN_SUCCESS;
  /**
   * Only `isMirel` reaches the state; the reducer doesn't read the token in `metadata`.
   */
  payload: { isMirel: boolean };
  metadata: { uniqueToken: string | number };
}

export interface LogoutAction {
  type: typeof USER_LOGOUT;
  metadata: { origin: string | undefined };
}
