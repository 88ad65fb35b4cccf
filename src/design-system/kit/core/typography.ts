/*
 * Turns the name of a typography variant and a few options into a text style. The variant supplies
 * the defaults, and the options may replace its size, line height, weight and colour. Finished
 * styles are kept for each theme.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { fontFamily } from '@/platform/fonts';
import type { ComposedTheme, Typography, TypographyName } from '../../theme';

export type FontWeight =
  'light' | 'regular' | 'medium' | 'semiBold' | 'bold' | 'black' | number | TextStyle['fontWeight'];

type TypeOptions = {
  bold?: boolean;
  inverted?: boolean;
  size?: string;
  fontWeight?: FontWeight;
};

const WEIGHTS = [100, 200, 300, 400, 500, 600, 700, 800, 900] as const;

/**
 * An explicit weight beats `bold`: with `bold` and "light" the text is light. A token name is
 * tried first, then the value itself, so "600" gives 600, then the variant's weight. A result
 * outside `WEIGHTS`, such as 450, gives undefined.
 */
function weightOf(
  { fontWeights }: ComposedTheme,
  { weight, boldWeight }: Typography,
  { bold, fontWeight }: TypeOptions,
) {
  const isBold = fontWeight === 'bold' || (bold && fontWeight == null);
  const wanted: unknown = isBold ? boldWeight : Reflect.get(fontWeights, fontWeight ?? '');
  return WEIGHTS.find((known) => known === Number(wanted ?? fontWeight ?? weight));
}

function build(theme: ComposedTheme, name: TypographyName, options: TypeOptions): TextStyle {
  const { color, inverted, styles } = theme.components.text;
  const style = styles[name];
  // One step name picks both the font size and the line height. Each falls back on the variant by
  // itself if the theme has no number for it.
  const step = options.size ?? '';
  const size: unknown = Reflect.get(theme.fontSizes, step);
  const lineHeight: unknown = Reflect.get(theme.lineHeights, step);
  return {
    color: options.inverted ? inverted : color,
    fontFamily: fontFamily(style.family),
    fontSize: typeof size === 'number' ? size : style.size,
    lineHeight: typeof lineHeight === 'number' ? lineHeight : style.lineHeight,
    fontWeight: weightOf(theme, style, options),
    ...(style.letterSpacing === undefined ? {} : { letterSpacing: style.letterSpacing }),
    ...(style.uppercase ? { textTransform: 'uppercase' } : {}),
  };
}

/**
 * Weak keys let the styles of a theme go once nothing else holds that theme.
 */
const stylesOf = new WeakMap<ComposedTheme, Map<string, TextStyle>>();

/** The style of a typography variant, kept after the first use because every text asks for one. */
export function typography(
  theme: ComposedTheme,
  name: TypographyName,
  options: TypeOptions,
): TextStyle {
  // An empty map is a new one; it gets its first entry further down.
  const styles = stylesOf.get(theme) ?? new Map<string, TextStyle>();
  if (styles.size === 0) stylesOf.set(theme, styles);

  const { bold = '', inverted = '', size = '', fontWeight = '' } = options;
  // Must contain every option that `build` reads, or calls with different options would share a
  // style. A bold h4 gives "h4;true;;;".
  const key = `${name};${bold};${inverted};${size};${fontWeight}`;
  const known = styles.get(key);
  if (known) return known;
  const style = StyleSheet.create({ style: build(theme, name, options) }).style;
  styles.set(key, style);
  return style;
}
