/*
 * Holds the older design's values (tones, spacing, type sizes, borders, shadows) in one object
 * that olderTokensOf returns for a locale. Tones are read by their position in a list, while the
 * brand builders pick whole lists by city name. Several names share one list, so a changed tone
 * shows under each of them.
 */
import { fontFamily } from '@/platform/fonts';
import { palette } from '../../assets/tokens';
import { namedList } from '../../assets/tokens/named-list';

/** Tones from the lightest to the strongest. The last one has the palette's name. */
export type Tones = readonly [string, string, string, string, ...string[]];

/**
 * Order matters: gray takes its names from positions here, so a tone added in the middle would
 * shift medium, dark and darker.
 */
const GRAYS = [
  palette.white,
  palette.clear,
  palette.lightest,
  '#DFDAE3',
  palette.light,
  '#BDB5C6',
  '#9C94AE',
  palette.medium,
  palette.deep,
  palette.stamina,
] as const;

/**
 * One array that also has names: gray[7] and gray.medium are the same tone. The spread makes a
 * copy, so GRAYS itself gets no extra properties.
 */
const gray = Object.assign([...GRAYS] as const, {
  surface: GRAYS[0],
  background: GRAYS[1],
  medium: GRAYS[7],
  dark: GRAYS[8],
  darker: GRAYS[9],
});

const violet: Tones = [palette.neutral, '#BFA2FF', '#5327C4', palette.vibin];
const ink: Tones = [palette.lightest, '#9C94AE', '#372B68', palette.stamina];
const coral: Tones = [palette.attention, palette.blush, '#A1173C', palette.verve];
const green: Tones = [palette.success, palette.successNew, '#005C2D', palette.hope];
const orange: Tones = [palette.peach, '#FFB98F', '#E8752C', palette.energy];

export const spacing = namedList({
  zero: 0,
  xxsmall: 4,
  xsmall: 8,
  small: 12,
  medium: 16,
  large: 20,
  xlarge: 24,
  xxlarge: 40,
  xxxlarge: 56,
  huge: 72,
});

/**
 * coral serves both buenosAires and paris, green both newYork and positive. negative has a list of
 * its own, so an edit to coral doesn't reach it.
 */
export const olderTokens = {
  colors: {
    buenosAires: coral,
    saoPaulo: ink,
    madrid: violet,
    paris: coral,
    newYork: green,
    milan: orange,
    gray,
    positive: green,
    negative: [palette.attention, palette.verve, '#A1173C', palette.verve] satisfies Tones,
    informative: violet,
    warning: orange,
    white: palette.white,
    dark: palette.stamina,
  },
  fonts: { openSans: { family: fontFamily('Open Sans') } },
  fontSizes: { xsmall: 12, small: 14, medium: 16, large: 20, xlarge: 24, xxlarge: 32 },
  fontWeights: { regular: 400, semibold: 600, bold: 700 } as const,
  lineHeights: { xsmall: 16, small: 20, medium: 28, large: 32, xlarge: 40 },
  spacing,
  borders: { small: 1, medium: 2 },
  radii: { sharp: 0, semiRounded: 4, rounded: 12, circle: 999 },
  elevations: { small: '0px 2px 8px 0px rgba(28, 20, 67, 0.12)' },
  transition: { duration: [0, 150, 300], timing: [[0.4, 0, 0.2, 1]] } as const,
};

export type OlderTokens = typeof olderTokens;

const tokensByLocale: Partial<Record<string, OlderTokens>> = { 'pt-BR': olderTokens };

/**
 * 'en-US' has no entry, so it gets the very object that 'pt-BR' has, not a copy.
 */
export function olderTokensOf(locale: string): OlderTokens {
  return tokensByLocale[locale] ?? olderTokens;
}

export { hexToRgb } from '../../assets/tokens/hex-to-rgb';
