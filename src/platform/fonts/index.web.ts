import { addPageStyle } from '../page-style';
import type { Fonts } from './types';

export type * from './types';

type Face = readonly [family: string, weight?: number | string];

/**
 * One file has all weights of a font. Some screens name the weight in the family, as Android needs
 * it, or a font that the app no longer has.
 */
const faces: Record<string, readonly Face[]> = {
  rubik: [['Rubik'], ['NaN Holo Condensed'], ['NaN Holo Condensed-700', 700]],
  inter: [
    ['Inter'],
    ['Inter-500', 500],
    ['Inter-700', 700],
    ['Open Sans'],
    ['Open Sans Light', 300],
    ['Open Sans Semibold', 600],
    ['Open Sans Bold', 700],
    ['Open Sans Extrabold', 800],
  ],
};

const fontFace = (file: string, [family, weight = '100 900']: Face) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;` +
  `src:url("/fonts/${file}.woff2") format("woff2")}`;

export const fontFamily: Fonts['fontFamily'] = (name) => `${name},System`;

export const loadFonts: Fonts['loadFonts'] = () => {
  const rules = Object.entries(faces).flatMap(([file, families]) =>
    families.map((face) => fontFace(file, face)),
  );
  addPageStyle(rules.join(''));
};
