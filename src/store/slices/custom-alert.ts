import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AppThunk } from '../types';

export const SHOW = 'customAlert/show';
export const HIDE = 'customAlert/hide';

const SHOW_DELAY = 50;

interface AlertContent {
  /** A key of the flat texts, or a ready text. */
  title: string;
  autoClose: boolean;
  /** In milliseconds. */
  closeTime: number;
}

export interface CustomAlertState extends AlertContent {
  hasAlert: boolean;
}

const show = createAction<AlertContent>(SHOW);
const hide = createAction(HIDE);

/**
 * Shows the banner after a short delay, so that actions dispatched in the same moment are handled
 * first.
 */
export const showAlert =
  ({
    title,
    autoClose = true,
    closeTime = 2500,
  }: Partial<AlertContent> & Pick<AlertContent, 'title'>): AppThunk =>
  (dispatch) => {
    setTimeout(() => dispatch(show({ title, autoClose, closeTime })), SHOW_DELAY);
  };

export const hideAlert = (): AppThunk => (dispatch, getState) => {
  if (getState().customAlert.hasAlert) dispatch(hide());
};

const initialState: CustomAlertState = {
  hasAlert: false,
  title: '',
  autoClose: true,
  closeTime: 2500,
};

export const customAlertReducer = createReducer(initialState, (builder) => {
  builder.addCase(show, (state, { payload }) => ({ ...state, ...payload, hasAlert: true }));
  builder.addCase(hide, (state) => ({ ...state, hasAlert: false }));
});
