/*
 * Tracks by id which entry points ask for a dot and which the user has already dealt with. The two
 * maps are kept apart so that an acknowledged id stays without a dot even if it is made visible
 * again later.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '../types';

type FlagsById = Partial<Record<string, boolean>>;

/** Red dots that mark an entry point to something new. */
interface EntryPointIndicatorsState {
  visible: FlagsById;
  acknowledged: FlagsById;
}

const initialState: EntryPointIndicatorsState = { visible: {}, acknowledged: {} };

const slice = createSlice({
  name: 'entryPointIndicators',
  initialState,
  reducers: {
    // An id missing from a map counts as false for the selectors, so ids need no registration.
    setIndicatorVisible(state, { payload }: PayloadAction<{ id: string; value: boolean }>) {
      state.visible[payload.id] = payload.value;
    },
    acknowledgeIndicator(state, { payload: id }: PayloadAction<string>) {
      state.visible[id] = false;
      state.acknowledged[id] = true;
    },
    // Merges instead of replacing: ids acknowledged before this arrives stay, unless the payload
    // names them. `Object.assign` skips null and undefined, so nothing stored means no change.
    hydrateAcknowledged(state, { payload }: PayloadAction<FlagsById | null | undefined>) {
      Object.assign(state.acknowledged, payload);
    },
  },
});

export const { setIndicatorVisible, acknowledgeIndicator, hydrateAcknowledged } = slice.actions;
export const entryPointIndicatorsReducer = slice.reducer;

export const selectVisibleMap = (state: RootState) => state.entryPointIndicators.visible;
export const selectAcknowledgedMap = (state: RootState) => state.entryPointIndicators.acknowledged;

export const selectIndicatorAcknowledged = (id: string) => (state: RootState) =>
  Boolean(selectAcknowledgedMap(state)[id]);

/**
 * Each call builds a selector with its own cache.
 */
export const selectShouldShowIndicator = (id: string) =>
  createSelector(
    (state: RootState) => selectVisibleMap(state)[id],
    (state: RootState) => selectAcknowledgedMap(state)[id],
    (visible, acknowledged) => Boolean(visible) && !acknowledged,
  );
