import type { CheckedKey, TextKey } from '../../../src/resources/translations';
import type { TextKeys } from '../../../src/resources/translations/namespaced/keys.generated';
import type { Label, Translation } from '../../gateways/frontdoor.generated';

type Named<T extends { __typename?: string }> = T & Required<Pick<T, '__typename'>>;

export type TranslationText = Named<Translation>;
type ServerText = TranslationText | Named<Label>;
export type TextParams = Record<string, string | number | boolean | TranslationText>;

/** A text that the app translates. Without a namespace the app looks in that of its screen. */
export function translation<Key extends string>(
  key: CheckedKey<Key>,
  params?: TextParams,
  namespace?: string,
): TranslationText {
  return { __typename: 'Translation', key, params, namespace };
}

/** Returns `translation` for one namespace: `const t = textsOf('booking')`. */
export const textsOf =
  <Namespace extends keyof TextKeys>(namespace: Namespace) =>
  <Key extends string>(key: CheckedKey<Key, TextKey<Namespace>>, params?: TextParams) =>
    translation<string>(key, params, namespace);

/** A text that isn't translated, such as the name of a person, partner or class. */
export function label(value: string): Named<Label> {
  return { __typename: 'Label', value };
}

export function text(value: ServerText, spoken: { label?: ServerText; hint?: ServerText } = {}) {
  return { value, accessibilityLabel: spoken.label, accessibilityHint: spoken.hint };
}
