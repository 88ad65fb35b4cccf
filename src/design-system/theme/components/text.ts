/*
 * Builds the table of text styles, in which each name gets a family, size, line height and
 * weights, and some also letter spacing or capitals. setIn makes two helpers, heading for the
 * rubik family and copy for inter, so that a style only has to name a size step and a weight.
 */
import type { StepOf } from '../../assets/tokens';
import type { ThemeBase } from '../compose';

export type Typography = {
  readonly family: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly weight: number;
  /**
   * Depends on the family, not on the single style: bold for heading, semiBold for copy.
   */
  readonly boldWeight: number;
  readonly letterSpacing?: number;
  readonly uppercase?: boolean;
};

export type TypographyName =
  | 'display1'
  | 'display2'
  | 'display3'
  | 'display4'
  | 'displaynumber'
  | 'h1'
  | 'h2'
  | 'h3'
  | 'h4'
  | 'h5'
  | 'body1'
  | 'body2'
  | 'caption'
  | 'overline'
  | 'sectiontitle'
  | 'smallestexception'
  | 'medium'
  | 'regular'
  | 'small'
  | 'tiny';

/**
 * The variants are under `styles`, because the root theme merges this record with the older
 * theme's, whose entries of the same names (`tiny`, `small`, `h4` …) have another form.
 */
export function text({ colors, fonts, fontSizes, fontWeights, lineHeights }: ThemeBase) {
  const { regular, medium, semiBold, bold } = fontWeights;
  // One step picks both size and line height, so the two can't drift apart, and a step must exist
  // in both scales. heading('large', medium) gives the large size and line height, weight medium
  // and boldWeight bold.
  const setIn =
    ({ family }: { family: string }, boldWeight: number) =>
    (step: StepOf<'fontSizes'>, weight: number): Typography => ({
      family,
      size: fontSizes[step],
      lineHeight: lineHeights[step],
      weight,
      boldWeight,
    });
  const heading = setIn(fonts.rubik, bold);
  const copy = setIn(fonts.inter, semiBold);

  // The Record type makes a missing name a compile error. body1 and regular, body2 and small,
  // caption and tiny hold equal values, so change them in pairs if they are to stay alike.
  const styles: Record<TypographyName, Typography> = {
    display1: { ...heading('xhuge', bold), letterSpacing: -1 },
    display2: { ...heading('xxxlarge', bold), letterSpacing: -0.8 },
    display3: { ...heading('xxlarge', bold), letterSpacing: -0.5 },
    display4: { ...heading('xlarge', bold), letterSpacing: -0.3 },
    displaynumber: { ...heading('xxxlarge', bold), letterSpacing: -0.8 },
    h1: { ...heading('huge', medium), letterSpacing: -0.8 },
    h2: { ...heading('xxxlarge', medium), letterSpacing: -0.6 },
    h3: { ...heading('xxlarge', medium), letterSpacing: -0.4 },
    h4: { ...heading('xlarge', medium), letterSpacing: -0.2 },
    h5: heading('large', medium),
    body1: copy('medium', regular),
    body2: copy('small', regular),
    caption: copy('xsmall', regular),
    overline: copy('xsmall', semiBold),
    sectiontitle: { ...copy('xsmall', semiBold), letterSpacing: 0.8, uppercase: true },
    smallestexception: copy('xxsmall', medium),
    medium: copy('medium', medium),
    regular: copy('medium', regular),
    small: copy('small', regular),
    tiny: copy('xsmall', regular),
  };

  return { color: colors.text.primary, inverted: colors.white, styles };
}
