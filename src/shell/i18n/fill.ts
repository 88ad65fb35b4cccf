/** A word before a placeholder, what the value must begin with to change it, and its other form. */
type Contraction = readonly [word: RegExp, value: RegExp, form: string];

/** "otto", "ottanta" and "undici" begin with a vowel. */
const ITALIAN_VOWEL = /^(0?8|8\d|11)\b/;
const ONE_O_CLOCK = /^0?1:\d\d/;
const FRENCH_VOWEL = /^(?!onz|oui)[aeiouàâéèêëîïôùûœ]/i;

const CONTRACTIONS: Readonly<Record<string, readonly Contraction[]>> = {
  it: [
    [/^il $/, ITALIAN_VOWEL, "l'"],
    [/^Il $/, ITALIAN_VOWEL, "L'"],
    [/^(al|dal|del|nel) $/i, ITALIAN_VOWEL, "$1l'"],
    [/^(d?all)e $/i, ONE_O_CLOCK, "$1'"],
  ],
  es: [[/^(la)s $/i, ONE_O_CLOCK, '$1 ']],
  pt: [[/^(à|da)s $/i, ONE_O_CLOCK, '$1 ']],
  fr: [[/^(d|qu)e $/i, FRENCH_VOWEL, "$1'"]],
};

const PLACEHOLDER = /([^\s{}]+ )?\{\{\s*([^{}]+?)\s*\}\}(\.(?!\.))?/g;

/**
 * Puts the values into a text. Where a value meets the words around it, both are written as the
 * language asks for: "dall'8 all'11 marzo", "a la 1:00", "d'Ironworks", and one full stop after
 * "p.m.". The texts can't do this, because they don't know the values.
 */
export function fillText(
  text: string,
  values: Readonly<Record<string, unknown>>,
  language: string,
): string {
  const contractions = CONTRACTIONS[language.split('-')[0] ?? ''] ?? [];
  return text.replace(PLACEHOLDER, (_, word = '', name: string, stop = '') => {
    const value = String(values[name] ?? '');
    const found = contractions.find(([before, begin]) => before.test(word) && begin.test(value));
    const before = found ? word.replace(found[0], found[2]) : word;
    return before + value + (value.endsWith('.') ? '' : stop);
  });
}
