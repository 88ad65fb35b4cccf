import type { Action } from '@reduxjs/toolkit';
import {
  USER_ADD,
  USER_CHANGE_COUNTRY,
  USER_FAILED,
  USER_LOGIN_SUCCESS,
  USER_LOGOUT,
  USER_SET_ADVERTISING_ID,
  USER_SET_DEEPLINK_URL,
  USER_SET_INITIAL_URL,
  USER_SET_IS_LOGGED,
  type UserAction,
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

const ownTypes: ReadonlySet<string> = new Set<UserAction['type']>([
  USER_SET_DEEPLINK_URL,
  USER_ADD,
  USER_FAILED,
  USER_LOGIN_SUCCESS,
  USER_LOGOUT,
  USER_CHANGE_COUNTRY,
  USER_SET_IS_LOGGED,
  USER_SET_ADVERTISING_ID,
  USER_SET_INITIAL_URL,
]);

function isUserAction(action: Action): action is UserAction {
  return ownTypes.has(action.type);
}

export function userReducer(state: UserState = initialUserState, action: Action): UserState {
  return isUserAction(action) ? reduce(state, action) : state;
}

function reduce(state: UserState, action: UserAction): UserState {
  switch (action.type) {
    case USER_SET_DEEPLINK_URL:
      return { ...state, deeplinkUrl: action.payload };
    case USER_SET_INITIAL_URL:
      return { ...state, initialUrl: action.payload };
    case USER_ADD:
      return { ...state, user: { ...state.user, ...action.payload }, isLoading: false, error: {} };
    case USER_FAILED:
      return { ...state, isLoading: false, error: action.payload };
    case USER_LOGIN_SUCCESS:
      return {
        ...state,
        error: {},
        isLoading: false,
        isLogged: true,
        isMirel: action.payload.isMirel,
      };
    case USER_LOGOUT:
      return {
        ...state,
        error: {},
        isLogged: false,
        isMirel: false,
        webviewCountry: null,
        user: {},
        deeplinkUrl: null,
        initialUrl: null,
      };
    case USER_CHANGE_COUNTRY:
      return { ...state, webviewCountry: action.payload };
    case USER_SET_IS_LOGGED:
      return { ...state, isLogged: action.payload.isLogged };
    case USER_SET_ADVERTISING_ID:
      return { ...state, advertisingId: action.payload };
  }
}
