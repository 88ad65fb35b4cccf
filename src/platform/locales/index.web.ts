import type { DeviceLocale, Locales } from './types';

export type * from './types';

function toDeviceLocale(languageTag: string): DeviceLocale | undefined {
  try {
    const locale = new Intl.Locale(languageTag);
    return {
      languageTag,
      languageCode: locale.language,
      /**
       * Read only when needed, because finding the likely region of a language ("BR" for "pt") is
       * slow in browsers.
       */
      get countryCode() {
        return locale.region ?? locale.maximize().region ?? 'US';
      },
    };
  } catch {
    return undefined;
  }
}

const readLocales = (): DeviceLocale[] =>
  navigator.languages.map(toDeviceLocale).filter((locale) => locale !== undefined);

/** Newer browsers have it. */
declare const Temporal: { Now: { timeZoneId(): string } } | undefined;

/**
 * Uses `Temporal` where there is one, since creating the page's first date format is ten times
 * slower.
 */
const readTimeZone = () =>
  typeof Temporal === 'undefined'
    ? Intl.DateTimeFormat().resolvedOptions().timeZone
    : Temporal.Now.timeZoneId();

const fallback: DeviceLocale = { languageTag: 'en-US', languageCode: 'en', countryCode: 'US' };

export const locales: Locales = {
  getLocales() {
    const found = readLocales();
    return found.length > 0 ? found : [fallback];
  },
  getCountry: () => (readLocales()[0] ?? fallback).countryCode,
  getTimeZone: () => readTimeZone() || 'UTC',
};
