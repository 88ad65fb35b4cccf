/*
 * Keeps the user slice of the store, where each case returns a copy with some fields replaced.
 * Signing in and out are matched by their type strings, as they have no creators.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  addError,
  addUser,
  type LoginSuccessAction,
  setAdvertisingId,
  setCountry,
  setUserDeeplinkUrl,
  setUserInitialUrl,
  setUserIsLogged,
  USER_LOGIN_SUCCESS,
  USER_LOGOUT,
} from './actions';
import type { UserState } from './types';

const initialUserState: UserState = {
  deeplinkUrl: null,
  error: {},
  isLoading: false,
  isLogged: false,
  isMirel: false,
  user: {},
  webviewCountry: null,
  advertisingId: null,
};

export const userReducer = createReducer(initialUserState, (builder) => {
  builder.addCase(setUserDeeplinkUrl, (state, { payload }) => ({ ...state, deeplinkUrl: payload }));
  builder.addCase(setUserInitialUrl, (state, { payload }) => ({ ...state, initialUrl: payload }));
  // Merges one level deep: a new `person` replaces the old one whole, so `{ id }` after `{ id,
  // name }` drops the name, while a `company` that is not in the payload stays.
  builder.addCase(addUser, (state, { payload }) => ({
    ...state,
    user: { ...state.user, ...payload },
    isLoading: false,
    error: {},
  }));
  builder.addCase(addError, (state, { payload }) => ({
    ...state,
    isLoading: false,
    error: payload,
  }));
  builder.addCase(USER_LOGIN_SUCCESS, (state, { payload }: LoginSuccessAction) => ({
    ...state,
    error: {},
    isLoading: false,
    isLogged: true,
    isMirel: payload.isMirel,
  }));
  // `advertisingId` is not reset and so outlives the session.
  builder.addCase(USER_LOGOUT, (state) => ({
    ...state,
    error: {},
    isLogged: false,
    isMirel: false,
    webviewCountry: null,
    user: {},
    deeplinkUrl: null,
    initialUrl: null,
  }));
  builder.addCase(setCountry, (state, { payload }) => ({ ...state, webviewCountry: payload }));
  // Changes the flag alone; unlike signing out, it leaves the user and `isMirel` in place.
  builder.addCase(setUserIsLogged, (state, { payload }) => ({
    ...state,
    isLogged: payload.isLogged,
  }));
  builder.addCase(setAdvertisingId, (state, { payload }) => ({ ...state, advertisingId: payload }));
});
