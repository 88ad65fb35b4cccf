/*
 * Turns the numeric font weights of the tokens into the text form that styles take.
 */
import { defaultTokens } from '../../assets/tokens';

const TEXTS = ['100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;

/** Older systems accept a weight only as text. */
function textOf(weight: number) {
  // 600 gives place 5, '600'; 0 gives place -1, which holds nothing, so '400' is used.
  return TEXTS[Math.round(weight / 100) - 1] ?? '400';
}

const { light, regular, medium, semiBold, bold, black } = defaultTokens.fontWeights;

export const fontWeights = {
  light: textOf(light),
  regular: textOf(regular),
  medium: textOf(medium),
  semiBold: textOf(semiBold),
  bold: textOf(bold),
  black: textOf(black),
};
