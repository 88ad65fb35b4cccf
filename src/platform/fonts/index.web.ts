import type { Fonts } from './types';

export type * from './types';

/** Older screens ask for families that the app no longer ships. */
const faces = [
  { file: 'rubik', names: ['Rubik', 'NaN Holo Condensed'] },
  { file: 'inter', names: ['Inter', 'Open Sans'] },
];

const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';

const fontFace = (name: string, file: string) =>
  `@font-face{font-family:"${name}";font-weight:100 900;font-display:swap;` +
  `src:url("/fonts/${file}.woff2") format("woff2");unicode-range:${LATIN}}`;

export const fontFamily: Fonts['fontFamily'] = (name) => `${name},System`;

export const loadFonts: Fonts['loadFonts'] = () => {
  const sheet = document.createElement('style');
  sheet.textContent = faces
    .flatMap(({ file, names }) => names.map((name) => fontFace(name, file)))
    .join('');
  document.head.append(sheet);
};
