export { getBestAvailableLanguage, getDeviceCountry } from './device-language';
export { LegacyTranslationSource } from './translation-source';
export { LegacyI18n, loadLegacyTexts } from './translator';
