/*
 * Holds the user changes that need more than a plain action, such as metadata for the middlewares,
 * a cookie, an event or a look into the token store. The reducer does the actual change of state
 * once the action arrives.
 */
import { device } from '@/platform/device';
import { setCookie, tokenStore } from '@/session/tokens';
import { countryPaths } from '@/shell/config';
import { trackEvent } from '@/shell/reporting';
import {
  addError,
  type LoginSuccessAction,
  type LogoutAction,
  setAdvertisingId,
  setCountry,
  setUserIsLogged,
  USER_LOGIN_SUCCESS,
  USER_LOGOUT,
} from './actions';
import type { AccountInfo, UserFailure, UserThunk } from './types';

export function loginSuccess(accountInfo: AccountInfo): UserThunk {
  return (dispatch) => {
    dispatch({
      type: USER_LOGIN_SUCCESS,
      payload: { isMirel: accountInfo.isMirel },
      metadata: { uniqueToken: accountInfo.unique_token },
    } satisfies LoginSuccessAction);
  };
}

/** Every way out of a session; `origin` names the place that decided it. */
export function logoutUser(origin?: string): UserThunk<unknown> {
  return (dispatch) => dispatch({ type: USER_LOGOUT, metadata: { origin } } satisfies LogoutAction);
}

export function changeCountry({ country }: { country?: string }): UserThunk {
  return (dispatch, getState) => {
    // Removes the first slash only, so "/ar" becomes "ar".
    const newCountry = (country ?? '').replace('/', '');
    trackEvent('country_changed', { lastCountry: getState().user.webviewCountry, newCountry });
    // The own-property check keeps inherited names such as "constructor" from passing as
    // countries.
    const row = Object.hasOwn(countryPaths, newCountry) ? countryPaths[newCountry] : undefined;
    // Throws before the cookie and the state are touched, so the earlier choice stays. The event
    // above has been sent by then.
    if (!row) throw new Error(`No web paths for the country "${newCountry}"`);
    // The cookie gets the country of the table row, the state the code that was passed in. A
    // failed cookie doesn't stop the change.
    setCookie({ key: 'country', value: row.country }).catch(() => {});
    dispatch(setCountry(newCountry));
  };
}

export function setError(failure: UserFailure): UserThunk {
  return (dispatch) => {
    dispatch(addError(failure));
  };
}

/** Closes a session whose tokens are gone, without the side effects of signing out. */
export function updateUserLoggedStatus(): UserThunk {
  return (dispatch, getState) => {
    // Can close a session but never open one: stored tokens leave the flag as it was.
    dispatch(setUserIsLogged(hasStoredTokens() && getState().user.isLogged));
  };
}

/**
 * `tokenStore.get` throws when nothing is stored, and that is turned into false here.
 */
function hasStoredTokens() {
  try {
    tokenStore.get();
    return true;
  } catch {
    return false;
  }
}

export function getUserAdvertisingId(): UserThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(setAdvertisingId((await device.getAdvertisingId()) ?? null));
  };
}
