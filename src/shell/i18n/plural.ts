/** Languages that use the singular for zero. */
const singularZero = new Set(['pt', 'pt-BR', 'fr-CA']);

/** The ending of the key that holds the text for this count. */
export function pluralEnding(language: string, count: number): '_one' | '_other' {
  const amount = Math.abs(count);
  const isOne = singularZero.has(language) ? amount < 2 : amount === 1;
  return isOne ? '_one' : '_other';
}
