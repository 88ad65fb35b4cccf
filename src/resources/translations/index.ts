export type { CheckedKey, TextKey } from './keys';
export {
  getTranslationKeys,
  getTranslations,
  type LegacyKey,
  type LegacyLocale,
  loadTranslations,
} from './legacy';
export {
  fallbackLoader,
  getFallbackResource,
  getNamespaceFallback,
  startNamespaces,
  type TextTable,
} from './namespaced';
