/*
 * Picks a brand's builder by name and feeds it the tokens of the locale. The finished theme stays
 * in a module-level map. A builder only decides which city palettes become primary, secondary and
 * tertiary; BaseTheme makes the theme from them.
 */
import { BaseTheme, type OlderTheme } from './base';
import { type OlderTokens, olderTokensOf } from './tokens';

type BrandTheme = (tokens: OlderTokens) => OlderTheme;

const EndUser: BrandTheme = ({ colors: { madrid, paris, saoPaulo } }) =>
  BaseTheme({ primary: madrid, secondary: paris, tertiary: saoPaulo });

export const themes: Readonly<Record<string, BrandTheme>> & { readonly default: BrandTheme } = {
  Corporate: ({ colors: { buenosAires, saoPaulo } }) =>
    BaseTheme({ primary: buenosAires, secondary: saoPaulo }),
  EndUser,
  Gyms: ({ colors: { newYork, saoPaulo } }) => BaseTheme({ primary: newYork, secondary: saoPaulo }),
  Wellness: ({ colors: { madrid, paris, saoPaulo } }) =>
    BaseTheme({ primary: paris, secondary: madrid, tertiary: saoPaulo }),
  default: EndUser,
};

const built = new Map<string, OlderTheme>();

/**
 * Built once for each name and locale, so that rendering a provider doesn't render everything below
 * it.
 */
export function olderTheme(name = 'endUser', locale = 'pt-BR'): OlderTheme {
  const key = `${name}/${locale}`;
  const known = built.get(key);
  if (known) return known;
  // Looks at own keys only, so that 'toString' doesn't find an inherited function. An unlisted
  // name gets EndUser's colours, cached under its own key.
  const build = Object.hasOwn(themes, name) ? themes[name] : undefined;
  const theme = (build ?? EndUser)(olderTokensOf(locale));
  built.set(key, theme);
  return theme;
}
