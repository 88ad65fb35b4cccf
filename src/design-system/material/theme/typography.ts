/*
 * Combines font faces with sizes and line heights into named text styles. `typeface` settles how a
 * weight is expressed on the running system, `style` adds the measures from the tokens, and
 * `typeStyle` hands out a finished style, bold if asked.
 */
import type { TextStyle } from 'react-native';
import { fontFamily } from '@/platform/fonts';
import { os } from '@/platform/os';
import { defaultTokens, type StepOf } from '../../assets/tokens';
import { fontWeights } from './font-weights';

const { fontSizes, lineHeights } = defaultTokens;

type Typeface = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;
type Weight = 'regular' | 'medium' | 'bold';

/** On Android the weight is part of the family's name. */
export function typeface(family: string, weight: Weight, system = os): Typeface {
  // No `fontWeight` is returned here, as the name already carries it: with a medium weight of
  // '500', 'Inter' becomes 'Inter-500'. Regular keeps the plain family name.
  if (system === 'android') {
    return {
      fontFamily: fontFamily(weight === 'regular' ? family : `${family}-${fontWeights[weight]}`),
    };
  }
  return { fontFamily: fontFamily(family), fontWeight: fontWeights[weight] };
}

const interBold = typeface('Inter', 'bold');
const interRegular = typeface('Inter', 'regular');
const interMedium = typeface('Inter', 'medium');
const nanHoloBold = typeface('NaN Holo Condensed', 'bold');

type Step = StepOf<'fontSizes'>;

/**
 * The line height uses the same step as the size unless another is given; `display2` pairs an
 * xxxlarge font with the xxlarge line height.
 */
function style(face: Typeface, size: Step, height = size) {
  return { ...face, fontSize: fontSizes[size], lineHeight: lineHeights[height] };
}

export const typography = {
  display1: style(nanHoloBold, 'xhuge'),
  display2: style(nanHoloBold, 'xxxlarge', 'xxlarge'),
  display3: style(nanHoloBold, 'xxlarge', 'xlarge'),
  display4: style(nanHoloBold, 'xlarge', 'medium'),
  displayNumber: style(nanHoloBold, 'xxxlarge', 'xxlarge'),
  h1: style(interMedium, 'huge'),
  h2: style(interMedium, 'xxxlarge'),
  h3: style(interMedium, 'xxlarge'),
  h4: style(interMedium, 'xlarge'),
  h5: style(interMedium, 'large'),
  body1: style(interMedium, 'medium'),
  body2: style(interMedium, 'small'),
  caption: style(interRegular, 'xsmall'),
  overline: style(interBold, 'xsmall'),
  sectionTitle: {
    ...style(interMedium, 'xsmall'),
    letterSpacing: 1,
    textTransform: 'uppercase',
  } as const,
  smallestException: style(interRegular, 'xxsmall'),
};

export type TypographyStyle = keyof typeof typography;

/** Headlines use the condensed font and are always bold. */
export function typeStyle(name: TypographyStyle, bold = false): TextStyle {
  // Bold replaces family and weight together, so it works in both forms of `typeface`, and size
  // and line height stay. Otherwise the shared entry itself is returned, so callers must not
  // change it.
  const own = typography[name];
  return bold && own.fontFamily !== nanHoloBold.fontFamily ? { ...own, ...interBold } : own;
}
