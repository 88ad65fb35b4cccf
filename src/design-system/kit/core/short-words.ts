import type { ReactNode } from 'react';

const HYPHENATED = /[^\s-]+-[^\s-]+(?=[\s-]|$)/g;

/** Longer words may be wider than a small screen, so they have to break. */
const MOST_LETTERS = 12;

/** Allows no line break there, without changing how the hyphen looks. */
const WORD_JOINER = '\u2060';

/** Keeps short words with a hyphen, such as "check-in", on one line. */
export function keepShortWords(text: ReactNode): ReactNode {
  if (typeof text !== 'string') return text;
  return text.replace(HYPHENATED, (word) =>
    word.length <= MOST_LETTERS ? word.replace('-', `-${WORD_JOINER}`) : word,
  );
}
