export { PageTitle } from './page-title';
export {
  getTranslationsNamespace,
  handleAccessibility,
  isTranslation,
  keyedWordsOf,
  type ServerText,
  type Translation,
} from './server-text';
export { TranslationAccessibleText } from './translation-accessible-text';
export { TranslationText } from './translation-text';
export { useCorrectTranslation } from './use-correct-translation';
