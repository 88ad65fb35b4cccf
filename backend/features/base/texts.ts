import type { Label, Translation } from '../../gateways/frontdoor.generated';

type Named<T extends { __typename?: string }> = T & Required<Pick<T, '__typename'>>;

export type TranslationText = Named<Translation>;
type ServerText = TranslationText | Named<Label>;
export type TextParams = Record<string, string | number | boolean | TranslationText>;

/** Without a namespace, the screen that shows the text looks in its own. */
export function translation(key: string, params?: TextParams, namespace?: string): TranslationText {
  return { __typename: 'Translation', key, params, namespace };
}

/** `translation` for one namespace: `const t = textsOf('booking')`. */
export function textsOf(namespace: string) {
  return (key: string, params?: TextParams) => translation(key, params, namespace);
}

/** For names of people, partners and classes, which no language changes. */
export function label(value: string): Named<Label> {
  return { __typename: 'Label', value };
}

export function text(value: ServerText, spoken: { label?: ServerText; hint?: ServerText } = {}) {
  return { value, accessibilityLabel: spoken.label, accessibilityHint: spoken.hint };
}
