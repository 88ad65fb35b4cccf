import type { Fonts } from './types';

export type * from './types';

/** Fonts that replace those of older screens, which the app no longer has. */
const successors: Readonly<Record<string, string>> = {
  'NaN Holo Condensed': 'Rubik',
  'Open Sans': 'Inter',
};

export const fontFamily: Fonts['fontFamily'] = (name) => successors[name] ?? name;

/**
 * Nothing to load: the fonts are part of the app (embedded.json lists them for the font plugin).
 * Android's list also contains a family for each weight.
 */
export const loadFonts: Fonts['loadFonts'] = () => {};
