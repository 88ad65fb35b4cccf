/** Otto, undici and the eighties begin with a vowel. */
const BEFORE_A_VOWEL = /\b(il|al|dal|del|nel) (?=(?:0?8|8\d|11)\b)/gi;

/** Italian joins its articles to some numbers, which a text cannot know: "dall'8 all'11 marzo". */
export function elide(text: string, language: string): string {
  if (language.split('-')[0] !== 'it') return text;
  return text.replace(BEFORE_A_VOWEL, (_, article: string) => {
    if (article === 'Il') return "L'";
    return article === 'il' ? "l'" : `${article}l'`;
  });
}
