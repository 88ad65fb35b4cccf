import { locales } from '@/platform/locales';
import { findBestAvailableLanguage } from './available-languages';

export const getCurrentLanguage = () =>
  findBestAvailableLanguage(locales.getLocales().map(({ languageTag }) => languageTag));
