import { createSplash } from './state';
import type { Splash } from './types';

export type * from './types';

/** Removes the element with the id "splash" that the page may contain. */
export const splash: Splash = createSplash(async () => document.getElementById('splash')?.remove());
