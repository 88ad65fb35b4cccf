import { handleAccessibility, isTranslation, type ServerText } from '@/components/texts';
import { fieldsOf, textOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';

export type Fields = Readonly<Record<string, unknown>>;

/** What an element adds to the events that it causes. */
export const trackParamsOf = (
  element: { trackData?: { params?: unknown } | null } | null | undefined,
) => fieldsOf(element?.trackData?.params);

/** Inside free-form records a text may come without its type's name. */
export function toServerText(value: unknown): ServerText | undefined {
  const { key, params, namespace, value: words } = fieldsOf(value);
  if (typeof key === 'string') {
    return { __typename: 'Translation', key, params, namespace: textOf(namespace) };
  }
  return typeof words === 'string' ? { __typename: 'Label', value: words } : undefined;
}

/** The words of a server's text, from the namespace that it names. */
export const wordsOf = (t: Translate, text: unknown) =>
  handleAccessibility({ accessibilityTranslation: toServerText(text), t });

/** The words of a server's text, from the namespaces of `t` whatever it names. */
export const ownWordsOf = (t: Translate, text: ServerText | null | undefined) =>
  isTranslation(text) ? t(text.key, fieldsOf(text.params)) : (text?.value ?? undefined);
