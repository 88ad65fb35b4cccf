/**
 * Shared by the phone's and the browser's view, so both fill equally fast.
 */
export const FILLING_MS = 6000;
