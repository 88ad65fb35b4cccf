import { handleAccessibility, type ServerText, type Translation } from '@/components/texts';
import { type Namespace, useTranslation } from '@/shell/i18n';

/** One of the app's own texts in the form of a server's text. */
export const ownText = (key: string, namespace: Namespace = 'attendance'): Translation => ({
  __typename: 'Translation',
  key,
  namespace,
});

/** `say` translates a text of the server; without a namespace it is one of this tab's. */
export function useTabTexts() {
  const { t } = useTranslation('attendance');
  const say = (text: ServerText | null | undefined) =>
    handleAccessibility({ accessibilityTranslation: text, t }) ?? '';
  return { t, say };
}
