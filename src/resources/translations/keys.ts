import type { TextKeys } from './namespaced/keys.generated';

/** i18next finds a plural text, stored as `key_other`, by `key`. */
type WithoutEnding<Key extends string> = Key extends `${infer Stem}_other` ? Stem | Key : Key;

/** The keys that have an English text. */
export type TextKey<Namespace extends keyof TextKeys = keyof TextKeys> = WithoutEnding<
  TextKeys[Namespace]
>;

/**
 * The type of a parameter for a key. If no English text has the key, the compiler shows the message.
 * A key that is computed is accepted; if only a part of it is computed, some text must match.
 */
export type CheckedKey<Key extends string, Known extends string = TextKey> = string extends Key
  ? Key
  : Key extends Known | ''
    ? Key
    : [Extract<Known, Key>] extends [never]
      ? 'No English text of these namespaces has this key: docs/add-a-text.md'
      : Key;
