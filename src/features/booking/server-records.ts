import { handleAccessibility, isTranslation, type ServerText } from '@/components/texts';
import { fieldsOf, textOf } from '@/shell/helpers';
import type { Translate } from '@/shell/i18n';

export type Fields = Readonly<Record<string, unknown>>;

/** The parameters that an element of the server adds to its events. */
export const trackParamsOf = (
  element: { trackData?: { params?: unknown } | null } | null | undefined,
) => fieldsOf(element?.trackData?.params);

/** Reads a text from a free-form record, where it may lack its `__typename`. */
export function toServerText(value: unknown): ServerText | undefined {
  const { key, params, namespace, value: words } = fieldsOf(value);
  if (typeof key === 'string') {
    return { __typename: 'Translation', key, params, namespace: textOf(namespace) };
  }
  return typeof words === 'string' ? { __typename: 'Label', value: words } : undefined;
}

/** Translates a text of the server, with the namespace that it names. */
export const wordsOf = (t: Translate, text: unknown) =>
  handleAccessibility({ accessibilityTranslation: toServerText(text), t });

/** Translates a text of the server, with the namespaces of `t` whatever the text names. */
export const ownWordsOf = (t: Translate, text: ServerText | null | undefined) =>
  isTranslation(text) ? t(text.key, fieldsOf(text.params)) : (text?.value ?? undefined);
