export { getTranslationKeys, getTranslations, type LegacyLocale, loadTranslations } from './legacy';
export {
  fallbackLoader,
  getFallbackResource,
  getNamespaceFallback,
  startNamespaces,
  type TextTable,
} from './namespaced';
