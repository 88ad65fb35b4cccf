import type { Middleware, Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/root-reducer';

export type { RootState };

/** A thunk: an action that is a function, and gets `dispatch` and `getState`. */
export type AppThunk<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
  extra: undefined,
) => Result;

export type AppAction = UnknownAction | AppThunk<unknown> | readonly AppAction[];

/** Takes a plain action, a function action, or a list of both; a list gives its elements' results. */
export interface AppDispatch extends ThunkDispatch<RootState, undefined, UnknownAction> {
  <Result>(thunk: AppThunk<Result>): Result;
  (list: readonly AppAction[]): unknown[];
}

export type AppMiddleware = Middleware<unknown, RootState, AppDispatch>;

export type AppStore = Omit<Store<RootState, UnknownAction>, 'dispatch'> & {
  dispatch: AppDispatch;
};
