/*
 * Checks the three text measures with small pairs, then `proximitySearch` with a fixed list of
 * names and varying settings.
 */
import { proximitySearch } from './matching';
import { damerauLevenshtein, gestaltSimilarity, levenshtein } from './measures';

/**
 * Kept in alphabetical order, because results without `sort` keep the order of the input.
 */
const NAMES = ['Aqua fitness', 'Boxing', 'Hot yoga', 'Kickboxing', 'Pádel', 'Yoga'];
const RANKED = { sort: 'similarity' };

test.each([
  ['kitten', 'sitting', 3, 3],
  ['yoga', 'ygoa', 2, 1],
  ['aaa', 'aaaaa', 2, 2],
  ['', 'row', 3, 3],
  ['row', 'row', 0, 0],
])('from "%s" to "%s" are %i edits, %i with swaps', (a, b, edits, withSwaps) => {
  // Tried in both directions, because `levenshtein` swaps its arguments by length and must give
  // the same count.
  expect([levenshtein(a, b), levenshtein(b, a)]).toEqual([edits, edits]);
  expect(damerauLevenshtein(a, b)).toBe(withSwaps);
});

test('the gestalt similarity counts what matches on both sides of the longest stretch', () => {
  // The longest stretch is "cde" with 3 characters, "ab" on its left adds 2 and "f" on its right
  // adds 1. That makes 2 * 6 / 16 = 0.75.
  expect(gestaltSimilarity('abxcdeyf', 'abzcdewf')).toBe(0.75);
});

// The cases sit close to the default threshold of 0.8: "boxen" against "boxin" scores 4 / 5 and
// passes, "yuga" against "yoga" scores 3 / 4 and fails.
test.each<[string, string, object, string[]]>([
  ['the exact name comes first', 'YOGA', RANKED, ['Yoga', 'Hot yoga']],
  ['without `sort` the alphabet stays', 'yoga', {}, ['Hot yoga', 'Yoga']],
  ['accents do not count', 'padel', RANKED, ['Pádel']],
  ['one slip in five letters is forgiven', 'boxen', RANKED, ['Boxing', 'Kickboxing']],
  ['one slip in four is not', 'yuga', RANKED, []],
  ['a longer text meets the whole name', 'yogas', RANKED, ['Yoga']],
  ['word order counts', 'fitness aqua', RANKED, []],
  ['unless it is ignored', 'fitness aqua', { ignoreWordOrder: true }, ['Aqua fitness']],
  ['a swap is one slip', 'pdael', { algorithm: 'damerauLevenshtein' }, ['Pádel']],
  ['by gestalt', 'kickbxing', { algorithm: 'gestaltSimilarity' }, ['Kickboxing']],
  ['a threshold of 0 shows all', 'zzz', { threshold: 0 }, NAMES],
])('%s', (_, text, setting, expected) => {
  const entries = NAMES.map((value) => ({ value }));
  expect(proximitySearch(entries, text, setting).map(({ value }) => value)).toEqual(expected);
});
