/*
 * Keeps the remote settings and a few interface flags side by side in one flat state.
 * `REMOTE_CONFIG` serves twice: it gives the built-in values that the state starts with, and the
 * table that turns remote keys into aliases. Fetched values replace the built-in ones without a
 * check of their kind; `useConfig` does that on reading. The flags change through thunks, some of
 * which also report an event.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { type ConfigAlias, type ConfigValues, REMOTE_CONFIG } from '@/shell/constants';
import { trackEvent } from '@/shell/reporting';
import type { AppThunk, RootState } from '../types';

/**
 * The values as they were fetched, of whatever kind their texts read as. A state saved by an older
 * build lacks the settings that came later.
 */
type FetchedValues = Partial<Record<ConfigAlias, unknown>>;

interface InterfaceFlags {
  productId: string;
  hasWalkthrough: boolean;
  shouldShowInstagramTooltip: boolean;
  shouldShowBookingTooltip: boolean;
  showExploreTooltip: boolean;
  hasAssessment: boolean;
  /** Absent in a restored state. */
  splashAnimationEnded?: boolean;
}

/**
 * Settings and flags share one level, so an alias must not equal the name of a flag, or one would
 * overwrite the other.
 */
type ConfigState = FetchedValues & InterfaceFlags;

const rows = Object.entries(REMOTE_CONFIG);
/**
 * Fetched values arrive under remote keys while the state is read by alias; this map leads from
 * the first to the second.
 */
const aliasByKey = new Map<string, string>(rows.map(([key, { alias }]) => [key, alias]));

const builtInValues: unknown[][] = rows.map(([, { alias, value }]) => [alias, value]);

/**
 * Besides filling the initial state, these values are what `useConfig` falls back to and compares
 * kinds with.
 */
export const initialStateRemoteConfig: ConfigValues = Object.fromEntries(builtInValues);

/** The values by remote key; keys that the table does not know are left out. */
export const setRemoteConfig = createAction<Record<string, unknown>>('config/remove_config/set');
/**
 * Takes an alias, whereas `setRemoteConfig` takes remote keys; the key goes into the state as it
 * is, without a lookup.
 */
export const setOnlyRemoteConfig = createAction<{ key: ConfigAlias; value: unknown }>(
  'config/remove_config/update',
);
export const showTagRecommendation = createAction(
  'config/recommendationTag',
  (productId: string) => ({
    payload: { productId },
  }),
);

/**
 * These actions carry no payload: the type alone tells the reducer which flag to set, and to what.
 */
const flagSetters = {
  saveWalkthrough: createAction('config/walkthrough/save'),
  hideInstagramTooltip: createAction('config/instagram/tooltip/hide'),
  hideBookingTooltip: createAction('config/booking/tooltip/hide'),
  saveExploreTooltip: createAction('config/explore_save/set'),
  saveAssessment: createAction('config/assessment_save/set'),
  setSplashAnimationEnded: createAction('config/splash_animation_ended/set'),
};

/**
 * Makes a thunk creator for one flag. The event, if there is one, is reported on each call, even
 * when the flag already has its final value.
 */
const tracked =
  (action: keyof typeof flagSetters, event?: string) => (): AppThunk => (dispatch) => {
    if (event) trackEvent(event);
    dispatch(flagSetters[action]());
  };

export const saveWalkthrough = tracked('saveWalkthrough', 'walkthrough_saved');
export const hideInstagramTooltip = tracked('hideInstagramTooltip', 'has_seen_instagram_tooltip');
export const hideBookingTooltip = tracked('hideBookingTooltip');
export const saveExploreTooltip = tracked('saveExploreTooltip', 'explore_plans_saved');
export const saveAssessment = tracked('saveAssessment', 'assessment_saved');
export const setSplashAnimationEnded = tracked('setSplashAnimationEnded');

/**
 * Handled by the root reducer before any slice sees it, so it clears the whole state and not just
 * this slice.
 */
export const resetState = (): AppThunk => (dispatch) => {
  dispatch({ type: 'RESET' });
};

export const getConfig =
  <Key extends keyof ConfigState>(key: Key) =>
  (state: RootState) =>
    state.config[key];

/** Earlier builds kept the mark with the user, where a restored state may still hold it. */
type UserWithOlderMark = RootState['user'] & { config?: { hasWalkthrough?: boolean } };

/**
 * Either mark is enough, so a walkthrough recorded in the older place counts without being copied
 * over.
 */
export function hasWalkthrough(state: RootState): boolean {
  const user: UserWithOlderMark = state.user;
  return Boolean(state.config.hasWalkthrough || user.config?.hasWalkthrough);
}

export const getFacilityAccordionStatus = (state: RootState) =>
  state.config.facilityAccordionStatus;
export const isSplashAnimationEnded = (state: RootState) => state.config.splashAnimationEnded;

const initialState: ConfigState = {
  ...initialStateRemoteConfig,
  productId: '',
  hasWalkthrough: false,
  shouldShowInstagramTooltip: true,
  shouldShowBookingTooltip: true,
  showExploreTooltip: false,
  hasAssessment: false,
  splashAnimationEnded: false,
};

/**
 * Renames remote keys to aliases and drops the unknown ones. A result without a certain alias
 * leaves that setting as it was, since the reducer spreads this over the current state; an empty
 * fetch therefore changes no value.
 */
function byAlias(values: Record<string, unknown>): FetchedValues {
  const known: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(values)) {
    const alias = aliasByKey.get(key);
    if (alias) known[alias] = value;
  }
  return known;
}

export const configReducer = createReducer(initialState, (builder) => {
  // Builds a case reducer that lays fixed fields over the state and ignores the action.
  const set = (fields: Partial<ConfigState>) => (state: ConfigState) => ({ ...state, ...fields });
  builder.addCase(setRemoteConfig, (state, { payload }) => ({ ...state, ...byAlias(payload) }));
  builder.addCase(setOnlyRemoteConfig, (state, { payload }) => ({
    ...state,
    [payload.key]: payload.value,
  }));
  // The payload is `{ productId }`, so the spread changes that field alone.
  builder.addCase(showTagRecommendation, (state, { payload }) => ({ ...state, ...payload }));
  builder.addCase(flagSetters.saveWalkthrough, set({ hasWalkthrough: true }));
  builder.addCase(flagSetters.hideInstagramTooltip, set({ shouldShowInstagramTooltip: false }));
  builder.addCase(flagSetters.hideBookingTooltip, set({ shouldShowBookingTooltip: false }));
  builder.addCase(flagSetters.saveExploreTooltip, set({ showExploreTooltip: true }));
  builder.addCase(flagSetters.saveAssessment, set({ hasAssessment: true }));
  builder.addCase(flagSetters.setSplashAnimationEnded, set({ splashAnimationEnded: true }));
});
