/*
 * Keeps whether the browser is open: two thunks dispatch plain actions, which the reducer matches
 * by type.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { AppThunk } from '../types';

export const OPEN_BROWSER = 'openBrowser/open';
export const CLOSE_BROWSER = 'openBrowser/close';

interface BrowserState {
  open: boolean;
}

export const openBrowser = (): AppThunk => (dispatch) => {
  dispatch({ type: OPEN_BROWSER });
};

export const closeBrowser = (): AppThunk => (dispatch) => {
  dispatch({ type: CLOSE_BROWSER });
};

const initialState: BrowserState = { open: false };

export const browserReducer = createReducer(initialState, (builder) => {
  // The returned object replaces the whole slice, so a field added to `BrowserState` has to be set
  // here too.
  builder.addCase(OPEN_BROWSER, () => ({ open: true }));
  builder.addCase(CLOSE_BROWSER, () => ({ open: false }));
});
