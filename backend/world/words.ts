const unaccented: Record<string, string> = { ß: 'ss', ø: 'o', æ: 'ae', œ: 'oe', ł: 'l', ı: 'i' };

/**
 * The words of a text without capitals, accents and punctuation: "Núria's Café" gives "nurias" and
 * "cafe".
 */
export function wordsOf(text: string): string[] {
  return text
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[\p{M}'’]/gu, '')
    .replace(/[ßøæœłı]/g, (letter) => unaccented[letter] ?? letter)
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);
}

export function slugOf(name: string): string {
  return wordsOf(name).join('-');
}

/** The text that `matcher` searches. Create it once for each thing that can be found. */
export function searchable(...texts: string[]): string {
  return ` ${wordsOf(texts.join(' ')).join(' ')} `;
}

/** Returns a function that finds a text in which every typed word begins a word, in any order. */
export function matcher(typed: string): (words: string) => boolean {
  const starts = wordsOf(typed).map((word) => ` ${word}`);
  if (starts.length === 0 && typed.trim()) return () => false;
  return (words) => starts.every((start) => words.includes(start));
}

/** A list from names with commas between them. */
export function list(names: string): string[] {
  return names.trim().split(/\s*,\s*/);
}
