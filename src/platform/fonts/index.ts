import type { Fonts } from './types';

export type * from './types';

export const fontFamily: Fonts['fontFamily'] = (name) => name;

/** The faces are built into the phone app. */
export const loadFonts: Fonts['loadFonts'] = () => {};
