/*
 * Gathers the sizes, fonts and colours that a theme is composed from into one set,
 * `defaultTokens`. Its spacing and text scales go through `namedList`, so a step can be read by
 * name or by position: `spacing.small` and `spacing[4]` are both 16. `StepOf` takes the list's own
 * keys away again and leaves the names.
 */
import { namedList } from './named-list';
import { type PaletteName, palette } from './palette';

export { type PaletteName, palette };

/** A colour by its value, not by its name. */
export type Paint = `#${string}` | `rgb${string}` | 'transparent';

/**
 * Checks that each palette entry is a colour value, and widens its literal type so that another
 * `TokenSet` can hold other colours under the same names.
 */
const colors: Record<PaletteName, Paint> = palette;

export const defaultTokens = {
  spacing: namedList({
    zero: 0,
    xxxsmall: 4,
    xxsmall: 8,
    xsmall: 12,
    small: 16,
    medium: 20,
    large: 24,
    xlarge: 32,
    xxlarge: 40,
    xxxlarge: 56,
    huge: 72,
    xhuge: 96,
  }),
  fontSizes: namedList({
    xxsmall: 10,
    xsmall: 12,
    small: 14,
    medium: 16,
    large: 20,
    xlarge: 24,
    xxlarge: 32,
    xxxlarge: 40,
    huge: 48,
    xhuge: 56,
  }),
  lineHeights: namedList({
    xxsmall: 14,
    xsmall: 16,
    small: 20,
    medium: 24,
    large: 28,
    xlarge: 32,
    xxlarge: 40,
    xxxlarge: 48,
    huge: 56,
    xhuge: 64,
  }),
  fontWeights: namedList({
    light: 300,
    regular: 400,
    medium: 500,
    semiBold: 600,
    bold: 700,
    black: 900,
  }),
  radii: { xsmall: 6, small: 12, regular: 18, circle: 999, sharp: 0, rounded: 28 },
  borders: { xsmall: 0.5, small: 1, medium: 2 },
  elevations: { small: 2, medium: 6, large: 12 },
  fonts: { rubik: { family: 'Rubik' }, inter: { family: 'Inter' } },
  colors,
};

export type TokenSet = typeof defaultTokens;

/** The names of the steps of a scale. */
export type StepOf<Group extends keyof TokenSet> = Extract<
  Exclude<keyof TokenSet[Group], keyof (readonly number[])>,
  string
>;

const tokensByLocale: Partial<Record<string, TokenSet>> = { 'pt-BR': defaultTokens };

/**
 * Falls back to the default set for a locale without an entry. The key must match exactly: `pt`
 * doesn't find `pt-BR`.
 */
export function tokensOf(locale: string): TokenSet {
  return tokensByLocale[locale] ?? defaultTokens;
}
