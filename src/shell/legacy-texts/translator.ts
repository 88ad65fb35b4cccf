import {
  type CheckedKey,
  type LegacyKey,
  type LegacyLocale,
  loadTranslations,
} from '@/resources/translations';
import { getBestAvailableLanguage } from './device-language';
import { findText, LegacyTranslationSource, type TextOptions } from './translation-source';

const locale = getBestAvailableLanguage();
const base = LegacyTranslationSource.getDefaultLanguage(locale);
const fallbackLanguage = 'en';

const fillAll = (text: string, options: TextOptions) =>
  text.replace(/(?:\{\{|%\{)\s*([^{}]+?)\s*\}\}?/g, (_, name) => String(options[name] ?? ''));

/**
 * Fills the first "%{name}" only, and only when its option is given: texts of the base language
 * have just one.
 */
function fillFirst(text: string, options: TextOptions): string {
  const name = text.includes('%{') ? text.match(/\{([^}]*)\}/)?.[1] : undefined;
  const value = name === undefined ? undefined : options[name];
  return value ? text.replace(`%{${name}}`, () => String(value)) : text;
}

function missingTranslation(key: string, options: TextOptions): string | null {
  const text = findText(base, key);
  if (text) return fillFirst(text, options);
  return LegacyTranslationSource.fallbackTranslation({ fallbackLanguage }, key, options);
}

/** The text of a key, or null when no language has it. */
function t<Key extends string>(
  key: CheckedKey<Key, LegacyKey>,
  options: TextOptions = {},
): string | null {
  if (!key) return null;
  const text = findText(locale, key);
  return text === undefined ? missingTranslation(key, options) : fillAll(text, options);
}

interface Translator {
  readonly locale: LegacyLocale;
  t: typeof t;
}

/** The language is chosen once, when the app starts. */
export const LegacyI18n: Translator = { locale, t };

/** Loads the texts that only web pages name. Screens that show such pages call it. */
export const loadLegacyTexts = () => loadTranslations(locale);
