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
  startNamespaces,
  type TextTable,
} from './namespaced';
