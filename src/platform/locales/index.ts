import { getCalendars, getLocales } from 'expo-localization';
import type { DeviceLocale, Locales } from './types';

export type * from './types';

const fallback: DeviceLocale = { languageTag: 'en-US', languageCode: 'en', countryCode: 'US' };

const readLocales = (): DeviceLocale[] =>
  getLocales().map(({ languageTag, languageCode, languageRegionCode, regionCode }) => ({
    languageTag,
    languageCode: languageCode ?? languageTag.split('-')[0] ?? fallback.languageCode,
    countryCode: languageRegionCode ?? regionCode ?? fallback.countryCode,
  }));

export const locales: Locales = {
  getLocales() {
    const found = readLocales();
    return found.length > 0 ? found : [fallback];
  },
  getCountry: () => getLocales()[0]?.regionCode ?? fallback.countryCode,
  getTimeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
};
