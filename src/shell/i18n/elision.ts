/**
 * An Italian article before 8, 11 or 80 to 89, whose words ("otto", "undici") begin with a vowel.
 */
const BEFORE_A_VOWEL = /\b(il|al|dal|del|nel) (?=(?:0?8|8\d|11)\b)/gi;

/**
 * Shortens Italian articles before numbers that begin with a vowel, as in "dall'8 all'11 marzo".
 * The texts can't do this, because their numbers are filled in later.
 */
export function elide(text: string, language: string): string {
  if (language.split('-')[0] !== 'it') return text;
  return text.replace(BEFORE_A_VOWEL, (_, article: string) => {
    if (article === 'Il') return "L'";
    return article === 'il' ? "l'" : `${article}l'`;
  });
}
