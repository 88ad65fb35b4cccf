/*
 * Holds the one feedback alert on show, so a new alert replaces the one before it. The reducer
 * only stores `closeTime` and sets no timer.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AppThunk } from '../types';

export const SHOW = 'feedbackAlert/show';
export const HIDE = 'feedbackAlert/hide';

interface AlertContent {
  title?: string;
  text: string;
  /** In milliseconds. */
  closeTime: number;
  type: 'success' | 'warning' | 'error';
}

export interface FeedbackAlertState extends AlertContent {
  hasAlert: boolean;
}

const show = createAction<AlertContent>(SHOW);
const hide = createAction(HIDE);

export const showAlert =
  ({
    title,
    text,
    closeTime = 2500,
    type = 'success',
  }: Partial<AlertContent> & Pick<AlertContent, 'text'>): AppThunk =>
  (dispatch) => {
    // Without a title the payload still carries `title: undefined`, which overwrites the title of
    // an earlier alert.
    dispatch(show({ text, closeTime, type, title }));
  };

export const hideAlert = (): AppThunk => (dispatch, getState) => {
  // Nothing is dispatched while no alert is shown, so calling this repeatedly does no harm.
  if (getState().feedbackAlert.hasAlert) dispatch(hide());
};

const initialState: FeedbackAlertState = {
  hasAlert: false,
  text: '',
  closeTime: 2500,
  title: '',
  type: 'success',
};

export const feedbackAlertReducer = createReducer(initialState, (builder) => {
  builder.addCase(show, (state, { payload }) => ({ ...state, ...payload, hasAlert: true }));
  // Clears the text and type along with the mark.
  builder.addCase(hide, () => initialState);
});
