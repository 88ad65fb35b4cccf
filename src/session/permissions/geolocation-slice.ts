/*
 * Keeps the position state in the store and drives the geolocation service from thunks. The two
 * position thunks first look at the stored location permission, then dispatch request to raise
 * isLoading, and the service's callbacks dispatch addSuccess or addFailure, which lower it. A
 * watch also leaves its id in the state, where it bars a second watch and tells
 * clearWatchGeolocation what to stop.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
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

const initialGeolocationState: GeolocationState = {
  status: null,
  watchId: null,
  position: { coords: {} },
  isLoading: false,
};

export const request = createAction(REQUEST);
/**
 * A success stands in status as 'SUCCESS' and a failure as the name of its error, so readers have
 * one field to look at.
 */
export const addSuccess = createAction(SUCCESS, (answer: { position: PositionRecord }) => ({
  payload: { status: GEOLOCATION_SUCCESS, ...answer },
}));
/**
 * Sets the position to null so that an earlier one does not outlast the failure. A device error
 * has no origin, so after one the origin in the state is undefined.
 */
export const addFailure = createAction(
  FAILURE,
  ({ origin, type }: { origin?: string; type: string }) => ({
    payload: { origin, status: type, position: null },
  }),
);
const register = createAction<number>(REGISTER);
export const clear = createAction(CLEAR);

export const geolocationReducer = createReducer(initialGeolocationState, (builder) => {
  builder.addCase(request, (state) => ({ ...state, isLoading: true }));
  builder.addCase(addSuccess, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));
  builder.addCase(addFailure, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));
  builder.addCase(register, (state, { payload }) => ({ ...state, watchId: payload }));
  builder.addCase(clear, (state) => ({ ...state, watchId: null }));
});

export function getPosition(): PermissionThunk {
  return (dispatch, getState) => {
    // A refusal is answered from the store, without a loading phase. This includes the initial
    // 'undetermined' status.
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
    // A second watch would overwrite the stored id, and the first could then no longer be cleared
    // from here.
    if (getState().geolocation.watchId !== null) return;
    dispatch(request());
    const watchId = geolocation.watch(
      (answer) => dispatch(addSuccess(answer)),
      (error) => dispatch(addFailure(error)),
    );
    // A failure reported by the watch leaves this id in place, so the watch can still be cleared
    // afterwards.
    dispatch(register(watchId));
  };
}

export function clearWatchGeolocation(): PermissionThunk {
  return (dispatch, getState) => {
    const { watchId } = getState().geolocation;
    // Compared with null and not tested for truthiness, so that a watch with the id 0 is cleared
    // too.
    if (watchId === null) return;
    geolocation.clear(watchId);
    dispatch(clear());
  };
}
