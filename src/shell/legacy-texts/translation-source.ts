import { getTranslationKeys, getTranslations } from '@/resources/translations';
import { trackEvent } from '@/shell/reporting';

export type TextOptions = Readonly<Record<string, unknown>>;

/** The language's own text, without falling back to another language. */
export function findText(locale: string, key: string): string | undefined {
  const tables: Readonly<Partial<Record<string, Readonly<Record<string, string>>>>> =
    getTranslations();
  const table = tables[locale];
  return table && Object.hasOwn(table, key) ? table[key] : undefined;
}

/** The language of a region: "es" for "es-AR". */
const getDefaultLanguage = (locale?: string): string => locale?.split('-', 1)[0] ?? '';

/** The text in the fallback language, or null when that lacks it too. */
function fallbackTranslation(
  { fallbackLanguage }: { readonly fallbackLanguage: string },
  key: string,
  options: TextOptions = {},
): string | null {
  const text = findText(fallbackLanguage, key);
  if (!text) {
    trackEvent('missed_translation_fallback', { key, locale: fallbackLanguage });
    return null;
  }
  return Object.entries(options).reduce(
    (filled, [name, value]) =>
      filled.replaceAll(`{{${name}}}`, String(value)).replaceAll(`\${${name}}`, String(value)),
    text,
  );
}

export const LegacyTranslationSource = {
  getTranslationKeys,
  getTranslations,
  getDefaultLanguage,
  fallbackTranslation,
};
