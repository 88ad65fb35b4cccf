export { buildCache, buildFallbackLoader, buildTrack } from './kit-options';
export { AVAILABLE_LOCALES, findBestAvailableLanguage, getCurrentLanguage } from './languages';
export { fetchTranslations } from './live-texts';
export { type Namespace, namespaces, toNamespace } from './namespaces';
export { init } from './texts';
export { TextsSuspense } from './texts-suspense';
export { Trans } from './trans';
export { exists, loadNamespaces, type TextOptions, type Translate, t } from './translate';
export { type Translation, useTranslation } from './use-translation';
