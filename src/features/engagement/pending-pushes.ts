/*
 * Keeps three independent yes/no marks in the Redux store, one per prompt. An action creator wraps
 * a boolean into a payload, the matching reducer stores it in its own slice, and a selector reads
 * it back. The same action sets and clears a mark, depending on the boolean.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/store';

/**
 * Marks for prompts that a push notification has asked for. A mark stays until its prompt was shown
 * on the check-in tab.
 */
export const SET_PENDING_PUSH_RATING = 'ratings/SET_PENDING_PUSH_RATING';
export const SET_PENDING_PUSH_WHATS_NEXT = 'whatsNext/SET_PENDING_PUSH_WHATS_NEXT';
export const SET_PENDING_PUSH_DECLINING_USAGE = 'decliningUsage/SET_PENDING_PUSH_DECLINING_USAGE';

interface RatingsState {
  hasPendingPushRating: boolean;
}

interface WhatsNextState {
  hasPendingWhatsNext: boolean;
}

/**
 * The three slices have the same shape but different field names, so a selector has to read the
 * field of its own slice.
 */
interface DecliningUsageState {
  hasPendingDecliningUsage: boolean;
}

/**
 * Prepares the payload for all three creators: `setPendingPushRating(true)` gives an action with
 * the payload `{ isPending: true }`, and `false` clears the mark again.
 */
const pending = (isPending: boolean) => ({ payload: { isPending } });

export const setPendingPushRating = createAction(SET_PENDING_PUSH_RATING, pending);
export const setPendingPushWhatsNext = createAction(SET_PENDING_PUSH_WHATS_NEXT, pending);
export const setPendingPushDecliningUsage = createAction(SET_PENDING_PUSH_DECLINING_USAGE, pending);

/**
 * Gives undefined when the slice is not in the state, so callers should test for truthiness and
 * not compare with `false`.
 */
export const hasPendingPushRating = (state: RootState) => state.ratings?.hasPendingPushRating;
export const hasPendingPushWhatsNext = (state: RootState) => state.whatsNext?.hasPendingWhatsNext;
export const hasPendingPushDecliningUsage = (state: RootState) =>
  state.decliningUsage?.hasPendingDecliningUsage;

export const ratingsReducer = createReducer<RatingsState>(
  { hasPendingPushRating: false },
  (builder) => {
    // The returned object replaces the whole slice, which loses nothing while the mark is its
    // single field. A second field would have to be copied over here.
    builder.addCase(setPendingPushRating, (_, { payload }) => ({
      hasPendingPushRating: payload.isPending,
    }));
  },
);

export const whatsNextReducer = createReducer<WhatsNextState>(
  { hasPendingWhatsNext: false },
  (builder) => {
    builder.addCase(setPendingPushWhatsNext, (_, { payload }) => ({
      hasPendingWhatsNext: payload.isPending,
    }));
  },
);

export const decliningUsageReducer = createReducer<DecliningUsageState>(
  { hasPendingDecliningUsage: false },
  (builder) => {
    builder.addCase(setPendingPushDecliningUsage, (_, { payload }) => ({
      hasPendingDecliningUsage: payload.isPending,
    }));
  },
);
