import type { Action } from '@reduxjs/toolkit';
import { isPermissionBlocked } from './constants';
import { geolocation, ORIGIN_GET_POSITION, ORIGIN_WATCH_POSITION } from './geolocation-service';
import type { GeolocationState, PermissionThunk, PositionRecord } from './types';

export const PERMISSION_DENIED = 'PERMISSION_DENIED';
export const POSITION_UNAVAILABLE = 'POSITION_UNAVAILABLE';
export const SETTINGS_NOT_SATISFIED = 'SETTINGS_NOT_SATISFIED';
export const GEOLOCATION_SUCCESS = 'SUCCESS';

export const REQUEST = 'geolocation/request';
export const SUCCESS = 'geolocation/receive/success';
export const FAILURE = 'geolocation/receive/failure';
export const REGISTER = 'geolocation/register';
export const CLEAR = 'geolocation/clear';

type GeolocationAction =
  | { type: typeof REQUEST }
  | { type: typeof SUCCESS; payload: { status: string; position: PositionRecord } }
  | { type: typeof FAILURE; payload: { origin?: string; status: string; position: null } }
  | { type: typeof REGISTER; payload: number }
  | { type: typeof CLEAR };

const initialGeolocationState: GeolocationState = {
  status: null,
  watchId: null,
  position: { coords: {} },
  isLoading: false,
};

export function request() {
  return { type: REQUEST } satisfies GeolocationAction;
}

export function addSuccess(answer: { position: PositionRecord }) {
  return {
    type: SUCCESS,
    payload: { status: GEOLOCATION_SUCCESS, ...answer },
  } satisfies GeolocationAction;
}

export function addFailure({ origin, type }: { origin?: string; type: string }) {
  return {
    type: FAILURE,
    payload: { origin, status: type, position: null },
  } satisfies GeolocationAction;
}

export function clear() {
  return { type: CLEAR } satisfies GeolocationAction;
}

const ownTypes: ReadonlySet<string> = new Set([REQUEST, SUCCESS, FAILURE, REGISTER, CLEAR]);

function isGeolocationAction(action: Action): action is GeolocationAction {
  return ownTypes.has(action.type);
}

export function geolocationReducer(
  state: GeolocationState = initialGeolocationState,
  action: Action,
): GeolocationState {
  return isGeolocationAction(action) ? reduce(state, action) : state;
}

function reduce(state: GeolocationState, action: GeolocationAction): GeolocationState {
  switch (action.type) {
    case REQUEST:
      return { ...state, isLoading: true };
    case SUCCESS:
    case FAILURE:
      return { ...state, ...action.payload, isLoading: false };
    case REGISTER:
      return { ...state, watchId: action.payload };
    case CLEAR:
      return { ...state, watchId: null };
  }
}

export function getPosition(): PermissionThunk {
  return (dispatch, getState) => {
    if (isPermissionBlocked(getState().permission.location)) {
      dispatch(addFailure({ origin: ORIGIN_GET_POSITION, type: PERMISSION_DENIED }));
      return;
    }
    dispatch(request());
    geolocation.get(
      (answer) => dispatch(addSuccess(answer)),
      (error) => dispatch(addFailure(error)),
    );
  };
}

export function watchGeolocation(): PermissionThunk {
  return (dispatch, getState) => {
    if (isPermissionBlocked(getState().permission.location)) {
      dispatch(addFailure({ origin: ORIGIN_WATCH_POSITION, type: PERMISSION_DENIED }));
      return;
    }
    if (getState().geolocation.watchId !== null) return;
    dispatch(request());
    const watchId = geolocation.watch(
      (answer) => dispatch(addSuccess(answer)),
      (error) => dispatch(addFailure(error)),
    );
    dispatch({ type: REGISTER, payload: watchId } satisfies GeolocationAction);
  };
}

export function clearWatchGeolocation(): PermissionThunk {
  return (dispatch, getState) => {
    const { watchId } = getState().geolocation;
    if (watchId === null) return;
    geolocation.clear(watchId);
    dispatch(clear());
  };
}
