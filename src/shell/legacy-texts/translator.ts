import { getTranslations, type LegacyLocale, loadTranslations } from '@/resources/translations';
import { trackEvent } from '@/shell/reporting';
import { getBestAvailableLanguage } from './device-language';

export type TextOptions = Readonly<Record<string, unknown>>;

const locale = getBestAvailableLanguage();
const base = locale.split('-', 1)[0] ?? locale;

const find = (tag: string, key: string): string | undefined => {
  const tables: Readonly<Partial<Record<string, Readonly<Record<string, string>>>>> =
    getTranslations();
  const table = tables[tag];
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
};

const fillAll = (text: string, options: TextOptions) =>
  text.replace(/(?:\{\{|%\{)\s*([^{}]+?)\s*\}\}?/g, (_, name) => String(options[name] ?? ''));

/** Texts of the base language were written for one "%{name}"; its option must hold something. */
function fillFirst(text: string, options: TextOptions): string {
  const name = text.includes('%{') ? text.match(/\{([^}]*)\}/)?.[1] : undefined;
  const value = name === undefined ? undefined : options[name];
  return value ? text.replace(`%{${name}}`, () => String(value)) : text;
}

function inEnglish(key: string, options: TextOptions): string | null {
  const text = find('en', key);
  if (text === undefined) {
    trackEvent('missed_translation_fallback', { key, locale: 'en' });
    return null;
  }
  return Object.entries(options).reduce(
    (filled, [name, value]) =>
      filled.replaceAll(`{{${name}}}`, String(value)).replaceAll(`\${${name}}`, String(value)),
    text,
  );
}

/** The text of a key; null when no language has it, and callers then show something of their own. */
function t(key: string, options: TextOptions = {}): string | null {
  if (!key) return null;
  const own = find(locale, key);
  if (own !== undefined) return fillAll(own, options);
  const inBase = find(base, key);
  return inBase === undefined ? inEnglish(key, options) : fillFirst(inBase, options);
}

/** Fixed for the process, also when the device's language changes. */
export const LegacyI18n: { readonly locale: LegacyLocale; t: typeof t } = { locale, t };

/** Brings the texts that only web pages name; screens that show such pages call it. */
export const loadLegacyTexts = () => loadTranslations(locale);
