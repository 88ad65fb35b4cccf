import type { Middleware } from '@reduxjs/toolkit';
import type { AppAction, AppDispatch, RootState } from './types';

/** Dispatches the elements of a list one after the other, each from the top of the chain. */
export const actionSetProcessorMiddleware: Middleware<
  (list: readonly AppAction[]) => unknown[],
  RootState,
  AppDispatch
> =
  ({ dispatch }) =>
  (next) =>
  (action) =>
    Array.isArray(action) ? action.map((element) => dispatch(element)) : next(action);
