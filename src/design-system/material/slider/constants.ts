/*
 * Holds the sliders' default values and the padding that also sizes track marks.
 */
import { kitTokens } from '../theme';

export const DEFAULT_SLIDER_VALUE = 1;
export const DEFAULT_SLIDER_MIN_VALUE = 0;
export const DEFAULT_SLIDER_MAX_VALUE = 10;
export const DEFAULT_SLIDER_STEP = 1;
export const TRACK_RIGHT_PADDING = kitTokens.spacing.xsmall / 2;
