/** Where "none" takes the same form as "one". */
const singularZero = new Set(['pt', 'pt-BR', 'fr-CA']);

/** The ending of the key that holds the text for this many. */
export function pluralEnding(language: string, count: number): '_one' | '_other' {
  const amount = Math.abs(count);
  const isOne = singularZero.has(language) ? amount < 2 : amount === 1;
  return isOne ? '_one' : '_other';
}
