/*
 * Builds the default theme by laying the kit's tokens over a set of colour roles.
 */
import { palette } from '../../assets/tokens';
import { kitTokens } from './tokens';

/** The roles of Material Design 3 with the app's colours. */
const roles = {
  onPrimary: palette.white,
  primaryContainer: palette.lightNew,
  onPrimaryContainer: palette.stamina,
  onSecondary: palette.white,
  secondaryContainer: palette.lightest,
  onSecondaryContainer: palette.stamina,
  error: palette.verve,
  onError: palette.white,
  errorContainer: palette.attention,
  onErrorContainer: palette.stamina,
  background: palette.sand,
  onBackground: palette.stamina,
  surface: palette.white,
  onSurface: palette.stamina,
  surfaceVariant: palette.clear,
  onSurfaceVariant: palette.deep,
  outline: palette.medium,
  inverseSurface: palette.stamina,
  inverseOnSurface: palette.white,
  backdrop: 'rgba(28, 20, 67, 0.4)',
};

/**
 * `colors` must follow the spread of `kitTokens`, which brings a `colors` of its own that would
 * otherwise replace the merged one. Within it, a kit colour wins over a role of the same name.
 */
export const defaultTheme = {
  dark: false,
  ...kitTokens,
  colors: { ...roles, ...kitTokens.colors },
};

/**
 * Derived from the default, so a new token group becomes part of the type by itself.
 */
export type KitTheme = typeof defaultTheme;
