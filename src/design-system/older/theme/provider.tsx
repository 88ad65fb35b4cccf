import { type ReactNode, useContext } from 'react';
import { type ComposedTheme, getTheme, merge, ThemeContext } from '../../theme';
import type { OlderTheme } from './base';
import { olderTheme } from './themes';

type Props = { theme?: string; locale?: string; children?: ReactNode };

export function Provider({ theme, locale, ...others }: Props) {
  return <ThemeContext {...others} value={{ nivra: olderTheme(theme, locale) }} />;
}

type RootTheme = ComposedTheme & OlderTheme;

const roots = new Map<string, { readonly nivra: RootTheme }>();

function rootRecord(theme?: string, locale?: string) {
  const key = `${theme}/${locale}`;
  const known = roots.get(key);
  if (known) return known;
  let nivra: RootTheme | undefined;
  const record = {
    /** Built when first read, because the first screens have a theme of their own. */
    get nivra() {
      nivra ??= merge(olderTheme(theme, locale), getTheme());
      return nivra;
    },
  };
  roots.set(key, record);
  return record;
}

/**
 * The app's outermost theme. Banners, overlays and the last error page lie outside the screens and
 * read either theme, so it holds both; names that exist in both have the current theme's value.
 */
export function ThemeProvider({ theme, locale, ...others }: Props) {
  return <ThemeContext {...others} value={rootRecord(theme, locale)} />;
}

function isOlder(nivra: unknown): nivra is OlderTheme {
  return typeof nivra === 'object' && nivra !== null && !('v3theme' in nivra);
}

/**
 * The older theme of the nearest provider, or the default one below a provider of the current kit.
 */
export function useOlderTheme(): OlderTheme {
  const nivra = useContext(ThemeContext)?.nivra;
  return isOlder(nivra) ? nivra : olderTheme();
}
