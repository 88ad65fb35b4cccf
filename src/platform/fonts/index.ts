import type { Fonts } from './types';

export type * from './types';

/** Older screens ask for families that the app no longer ships; these come in all their weights. */
const successors: Readonly<Record<string, string>> = {
  'NaN Holo Condensed': 'Rubik',
  'Open Sans': 'Inter',
};

export const fontFamily: Fonts['fontFamily'] = (name) => successors[name] ?? name;

/**
 * Nothing is left to load: the faces are built into the phone app (embedded.json is what the font
 * plugin is given). On Android its list also has the families that name their weight.
 */
export const loadFonts: Fonts['loadFonts'] = () => {};
