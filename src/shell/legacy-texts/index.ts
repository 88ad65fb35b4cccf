export { getBestAvailableLanguage, getDeviceCountry } from './device-language';
export { LegacyI18n, loadLegacyTexts } from './translator';
