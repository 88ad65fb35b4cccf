/*
 * Checks which hyphens still let a line end, by splitting the text after each hyphen that no word
 * joiner follows.
 */
import { keepShortWords } from './short-words';

/** Where a line may still end within a word. */
const partsOf = (text: string) =>
  String(keepShortWords(text))
    .split(/(?<=-)(?!\u2060)/)
    .map((part) => part.replace('\u2060', ''));

// "Check-in" has 8 characters and is joined, but the hyphen after it stays open. "Ernährungs-Apps"
// has 15, more than 12, and is left alone.
test.each([
  ['Your check-in has expired', ['Your check-in has expired']],
  ['Deine Check-in-Bestätigung', ['Deine Check-in-', 'Bestätigung']],
  ['Alle Ernährungs-Apps', ['Alle Ernährungs-', 'Apps']],
])('"%s" breaks only within long words', (text, parts) => {
  expect(partsOf(text)).toEqual(parts);
});
