export {
  getTranslationKeys,
  getTranslations,
  type LegacyLocale,
  type LegacyTable,
  loadTranslations,
} from './legacy';
export {
  type FallbackResource,
  fallbackLoader,
  getFallbackResource,
  getNamespaceFallback,
  type TextTable,
} from './namespaced';
