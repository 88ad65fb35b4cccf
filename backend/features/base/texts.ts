import type { Label, Translation } from '../../gateways/frontdoor.generated';

type Named<T extends { __typename?: string }> = T & Required<Pick<T, '__typename'>>;

export type TranslationText = Named<Translation>;
type ServerText = TranslationText | Named<Label>;
export type TextParams = Record<string, string | number | boolean | TranslationText>;

/** A text that the app translates. Without a namespace the app looks in that of its screen. */
export function translation(key: string, params?: TextParams, namespace?: string): TranslationText {
  return { __typename: 'Translation', key, params, namespace };
}

/** Returns `translation` for one namespace: `const t = textsOf('booking')`. */
export function textsOf(namespace: string) {
  return (key: string, params?: TextParams) => translation(key, params, namespace);
}

/** A text that isn't translated, such as the name of a person, partner or class. */
export function label(value: string): Named<Label> {
  return { __typename: 'Label', value };
}

export function text(value: ServerText, spoken: { label?: ServerText; hint?: ServerText } = {}) {
  return { value, accessibilityLabel: spoken.label, accessibilityHint: spoken.hint };
}
