/*
 * Composes themes on demand and keeps them in module-level maps, so that `getTheme` and
 * `ThemeProvider` hand out the same object for the same locale and variant. The variant is looked
 * up first and the locale second. A miss fetches the locale's tokens, asks the variant for its
 * overrides and composes both into a new record.
 */
import type { ReactNode } from 'react';
import { tokensOf } from '../assets/tokens';
import { type ComposedTheme, composeTheme } from './compose';
import { ThemeContext } from './context';
import { getBuilderTokens, type ThemeVariant } from './variant';

type ThemeRecord = { nivra: ComposedTheme };

const DEFAULT_LOCALE = 'pt-BR';

const plainThemes = new Map<string, ThemeRecord>();
/**
 * The function itself is the key, so a variant created anew in a render misses the cache.
 */
const variantThemes = new WeakMap<ThemeVariant, Map<string, ThemeRecord>>();

function themesOf(variant: ThemeVariant | undefined): Map<string, ThemeRecord> {
  if (typeof variant !== 'function') return plainThemes;
  const known = variantThemes.get(variant);
  if (known) return known;
  const themes = new Map<string, ThemeRecord>();
  variantThemes.set(variant, themes);
  return themes;
}

/**
 * The theme of a locale and variant, shared by all providers. About eighty components are wrapped
 * in a provider, and a shared record keeps them from rendering everything below again.
 */
function themeRecord(locale: string, variant: ThemeVariant | undefined): ThemeRecord {
  const themes = themesOf(variant);
  const known = themes.get(locale);
  if (known) return known;

  const tokens = tokensOf(locale);
  const record = { nivra: composeTheme(tokens, getBuilderTokens(variant, tokens)) };
  // Stored after composing, so a variant that throws leaves no entry behind.
  themes.set(locale, record);
  return record;
}

type Options = { locale?: string; theme?: ThemeVariant };

export function getTheme({ locale = DEFAULT_LOCALE, theme }: Options = {}): ComposedTheme {
  return themeRecord(locale, theme).nivra;
}

export function ThemeProvider({
  locale = DEFAULT_LOCALE,
  theme,
  ...others
}: Options & { children?: ReactNode }) {
  return <ThemeContext {...others} value={themeRecord(locale, theme)} />;
}
