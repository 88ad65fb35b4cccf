/**
 * One palette for every theme. The inks, the sands, the violets, the lime and the corals are those
 * of the illustrations, so that a picture and the controls beside it belong together. Tones that
 * carry text are one step deeper than in the pictures: palette.test.ts holds the contrasts.
 */
export const palette = {
  white: '#FFFFFF',
  /** Behind photos and films. */
  black: '#000000',
  sand: '#FCF8EB',
  clear: '#F6F1E8',
  lightest: '#ECE9ED',
  light: '#D9D2E0',
  medium: '#676088',
  deep: '#4E4870',
  stamina: '#1C1443',
  vibin: '#6B3BE8',

  neon: '#D3FF60',
  energy: '#FF8D45',
  uplift: '#FF3268',
  brandingVerve: '#D4254F',
  blush: '#FFB3C6',
  peach: '#FFC9A8',

  success: '#EFFFC6',
  hope: '#00763A',
  neutral: '#F0E0FF',
  relax: '#5B4191',
  attention: '#FFEAF1',
  verve: '#C4204C',

  clearNew: '#F7F0FF',
  lightNew: '#E9DBFF',
  mediumNew: '#7E57D9',
  deepNew: '#5B4191',
  staminaNew: '#1C1443',
  successNew: '#E2FB9B',
  hopeNew: '#00763A',
  neutralNew: '#E1CBFF',
  relaxNew: '#8A5CF0',
  upliftNew: '#C2500F',
} as const;

export type PaletteName = keyof typeof palette;
