import { toConstants } from './record';
import type { BuildConstants } from './types';

export type * from './types';

declare global {
  interface Window {
    /** Set by the page that serves the app, before the app's script. */
    __KESTOVA_SETTINGS__?: unknown;
  }
}

export const buildConstants: BuildConstants = toConstants(window.__KESTOVA_SETTINGS__);
