/*
 * Defines three small slices that don't depend on each other: the chosen place, a snackbar and the
 * radius text of the location bar. Each has one constant that serves both as its initial state and
 * as what clearing restores.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SnackbarProps } from '@/design-system/kit';
import type { RootState } from '@/store';

/** A chosen place. Without coordinates it is still being looked up, or was not found. */
export interface CustomLocation {
  coords: { latitude: number; longitude: number } | null;
  address: string | null;
}

const noCustomLocation: CustomLocation = { coords: null, address: null };

export const customLocationSlice = createSlice({
  name: 'exploreCustomLocation',
  initialState: noCustomLocation,
  reducers: {
    // Replaces the whole place, so a new address without coordinates doesn't keep those of the
    // place before.
    setCustomLocation: (_, { payload }: PayloadAction<CustomLocation>) => payload,
    clearCustomLocation: () => noCustomLocation,
  },
});

export const { setCustomLocation, clearCustomLocation } = customLocationSlice.actions;
export const getExploreCustomLocation = (state: RootState) => state.exploreCustomLocation;
export const getCustomLocationCoords = (state: RootState) => state.exploreCustomLocation.coords;

export interface SnackbarState {
  visible: boolean;
  message: string;
  icon?: SnackbarProps['icon'];
  actionLabel?: string;
  onAction?: () => void;
}

const hiddenSnackbar: SnackbarState = { visible: false, message: '' };

export const snackbarSlice = createSlice({
  name: 'exploreGlobalSnackbar',
  initialState: hiddenSnackbar,
  reducers: {
    showSnackbar(state, { payload }: PayloadAction<Partial<SnackbarState>>) {
      // The payload is applied last, over what is already there. Fields it lacks keep their values
      // until `hideSnackbar` resets them; `{ message: 'Saved' }` changes the message and
      // visibility alone.
      Object.assign(state, { visible: true }, payload);
    },
    // Going back to the constant also drops the icon, the action label and its handler, not just
    // the visibility.
    hideSnackbar: () => hiddenSnackbar,
  },
});

export const { showSnackbar, hideSnackbar } = snackbarSlice.actions;
export const selectExploreSnackbar = (state: RootState) => state.exploreGlobalSnackbar;

interface LocationBarInfo {
  radiusFormatted?: string;
}

const noLocationBarInfo: LocationBarInfo = {};

export const locationBarInfoSlice = createSlice({
  name: 'locationBarInfo',
  initialState: noLocationBarInfo,
  reducers: {
    setRadiusFormatted(state, { payload }: PayloadAction<LocationBarInfo>) {
      // A payload without a radius removes the text.
      state.radiusFormatted = payload.radiusFormatted;
    },
    clearRadiusFormatted: () => noLocationBarInfo,
  },
});

export const { setRadiusFormatted, clearRadiusFormatted } = locationBarInfoSlice.actions;
export const getRadiusFormatted = (state: RootState) => state.locationBarInfo.radiusFormatted;
