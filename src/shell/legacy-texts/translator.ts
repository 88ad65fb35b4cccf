import { type LegacyLocale, loadTranslations } from '@/resources/translations';
import { getBestAvailableLanguage } from './device-language';
import { findText, LegacyTranslationSource, type TextOptions } from './translation-source';

const locale = getBestAvailableLanguage();
const base = LegacyTranslationSource.getDefaultLanguage(locale);
const fallbackLanguage = 'en';

const fillAll = (text: string, options: TextOptions) =>
  text.replace(/(?:\{\{|%\{)\s*([^{}]+?)\s*\}\}?/g, (_, name) => String(options[name] ?? ''));

/** Texts of the base language were written for one "%{name}"; its option must hold something. */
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

/** The text of a key; null when no language has it, and callers then show something of their own. */
function t(key: string, options: TextOptions = {}): string | null {
  if (!key) return null;
  const text = findText(locale, key);
  return text === undefined ? missingTranslation(key, options) : fillAll(text, options);
}

interface Translator {
  readonly locale: LegacyLocale;
  t: typeof t;
}

/** Fixed for the process, also when the device's language changes. */
export const LegacyI18n: Translator = { locale, t };

/** Brings the texts that only web pages name; screens that show such pages call it. */
export const loadLegacyTexts = () => loadTranslations(locale);
