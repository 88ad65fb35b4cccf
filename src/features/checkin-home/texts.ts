import { handleAccessibility, type ServerText, type Translation } from '@/components/texts';
import { type Namespace, useTranslation } from '@/shell/i18n';

/** One of our own texts, where one of the server's could stand as well. */
export const ownText = (key: string, namespace: Namespace = 'attendance'): Translation => ({
  __typename: 'Translation',
  key,
  namespace,
});

/** `say` words a text of the server; one that names no namespace is the tab's. */
export function useTabTexts() {
  const { t } = useTranslation('attendance');
  const say = (text: ServerText | null | undefined) =>
    handleAccessibility({ accessibilityTranslation: text, t }) ?? '';
  return { t, say };
}
