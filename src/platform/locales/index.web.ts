import type { DeviceLocale, Locales } from './types';

export type * from './types';

function toDeviceLocale(languageTag: string): DeviceLocale | undefined {
  try {
    const locale = new Intl.Locale(languageTag);
    return {
      languageTag,
      languageCode: locale.language,
      /**
       * A tag without a region gets the most likely one: "pt" is spoken in BR first. The browser
       * takes long to look that up, and the start asks for languages only.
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

/** The first date format of a page takes ten times as long to make, and the start needs none. */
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
