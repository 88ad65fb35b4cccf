const unaccented: Record<string, string> = { ß: 'ss', ø: 'o', æ: 'ae', œ: 'oe', ł: 'l', ı: 'i' };

/** Without case, accents and punctuation: "Núria's Café" gives "nurias" and "cafe". */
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

/** What `matcher` looks through; made once for each thing that can be found. */
export function searchable(...texts: string[]): string {
  return ` ${wordsOf(texts.join(' ')).join(' ')} `;
}

/** Every typed word must begin a word of the thing, in any order. */
export function matcher(typed: string): (words: string) => boolean {
  const starts = wordsOf(typed).map((word) => ` ${word}`);
  if (starts.length === 0 && typed.trim()) return () => false;
  return (words) => starts.every((start) => words.includes(start));
}

/** Names with commas between them, over as many lines as they need. */
export function list(names: string): string[] {
  return names.trim().split(/\s*,\s*/);
}
