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

export interface LoginSuccessAction {
  type: typeof USER_LOGIN_SUCCESS;
  payload: { isMirel: boolean };
  metadata: { uniqueToken: string | number };
}

export interface LogoutAction {
  type: typeof USER_LOGOUT;
  metadata: { origin: string | undefined };
}

export type UserAction =
  | { type: typeof USER_SET_DEEPLINK_URL; payload: string | null }
  | { type: typeof USER_ADD; payload: UserRecord }
  | { type: typeof USER_FAILED; payload: UserFailure }
  | LoginSuccessAction
  | LogoutAction
  | { type: typeof USER_CHANGE_COUNTRY; payload: string }
  | { type: typeof USER_SET_IS_LOGGED; payload: { isLogged: boolean } }
  | { type: typeof USER_SET_ADVERTISING_ID; payload: string | null }
  | { type: typeof USER_SET_INITIAL_URL; payload: string | null };

export function setUserDeeplinkUrl(url: string | null) {
  return { type: USER_SET_DEEPLINK_URL, payload: url } satisfies UserAction;
}

export function setUserInitialUrl(url: string | null) {
  return { type: USER_SET_INITIAL_URL, payload: url } satisfies UserAction;
}

export function setUserIsLogged(isLogged: boolean) {
  return { type: USER_SET_IS_LOGGED, payload: { isLogged } } satisfies UserAction;
}

export function addUser(user: UserRecord) {
  return { type: USER_ADD, payload: user } satisfies UserAction;
}

export function addError(failure: UserFailure) {
  return { type: USER_FAILED, payload: failure } satisfies UserAction;
}

export function setCountry(countryCode: string) {
  return { type: USER_CHANGE_COUNTRY, payload: countryCode } satisfies UserAction;
}
