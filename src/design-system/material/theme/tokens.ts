import { defaultTokens } from '../../assets/tokens';
import { colors } from './colors';
import { fontWeights } from './font-weights';
import { typography } from './typography';

const { fonts, ...groups } = defaultTokens;

/** The tokens in the form of this set; style sheets of screens read them directly. */
export const kitTokens = {
  ...groups,
  fontsFamily: fonts,
  colors,
  text: typography,
  fontWeights,
  fonts: { default: { fontFamily: fonts.inter.family }, ...typography },
};
