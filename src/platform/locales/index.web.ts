import type { DeviceLocale, Locales } from './types';

export type * from './types';

/** A tag without a region gets the most likely one: "pt" is spoken in BR first. */
function toDeviceLocale(languageTag: string): DeviceLocale | undefined {
  try {
    const likely = new Intl.Locale(languageTag).maximize();
    return { languageTag, languageCode: likely.language, countryCode: likely.region ?? 'US' };
  } catch {
    return undefined;
  }
}

const readLocales = (): DeviceLocale[] =>
  navigator.languages.map(toDeviceLocale).filter((locale) => locale !== undefined);

const fallback: DeviceLocale = { languageTag: 'en-US', languageCode: 'en', countryCode: 'US' };

export const locales: Locales = {
  getLocales() {
    const found = readLocales();
    return found.length > 0 ? found : [fallback];
  },
  getCountry: () => (readLocales()[0] ?? fallback).countryCode,
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC',
};
