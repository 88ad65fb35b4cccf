import { locales } from '@/platform/locales';
import type { LegacyLocale } from '@/resources/translations';
import { LegacyTranslationSource } from './translation-source';

const { getDefaultLanguage, getTranslationKeys } = LegacyTranslationSource;

const findTag = (wanted: string) =>
  getTranslationKeys().find((tag) => tag.toLowerCase() === wanted.toLowerCase());

/** The table that suits the device's languages best; it is read anew at every call. */
export function getBestAvailableLanguage(): LegacyLocale {
  try {
    for (const { languageTag } of locales.getLocales()) {
      const match = findTag(languageTag) ?? findTag(getDefaultLanguage(languageTag));
      if (match) return match;
    }
  } catch {
    // A device that doesn't tell its languages gets English.
  }
  return 'en';
}

export const getDeviceCountry = (): string => locales.getCountry().toLowerCase() || 'br';
