import { createSplash } from './state';
import type { Splash } from './types';

export type * from './types';

/** The page that serves the app may hold a first picture under this id. */
export const splash: Splash = createSplash(async () => document.getElementById('splash')?.remove());
