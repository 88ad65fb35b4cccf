/*
 * Filters entries by how closely their names resemble a typed text. `proximitySearch` reads the
 * setting, builds one comparer from it, normalises both texts and keeps the entries that reach the
 * threshold. The comparer accepts any score, so the edit distances and the gestalt measure share
 * the same walk along the name. Sorting is optional; without it the input order stays.
 */
import { fieldsOf } from '@/shell/helpers';
import { damerauLevenshtein, gestaltSimilarity, levenshtein } from './measures';

interface Similarity {
  value: number;
  type: 'exact' | 'partial' | 'none';
}

/**
 * Stands for scores, where more is better, and for distances, where less is better. Distances must
 * pass through `fuzzyLevenshteinSearch`.
 */
type Measure = (a: string, b: string) => number;

const DEFAULT_THRESHOLD = 0.8;
const TYPE_RANK = { exact: 3, partial: 2, none: 1 };

/**
 * NFD splits "á" into "a" and a combining mark, and the replacement removes the mark, so "Pádel"
 * becomes "padel".
 */
const normalize = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const inWordOrder = (text: string) =>
  text
    .split(/\s+/)
    .sort((a, b) => a.localeCompare(b))
    .join(' ');

const preprocessStrings = (a: string, b: string, ignoreWordOrder: boolean): [string, string] =>
  ignoreWordOrder ? [inWordOrder(a), inWordOrder(b)] : [a, b];

/**
 * Compares the search text with the whole name and with each part of its length. The best result
 * counts.
 */
function fuzzyGestaltSearch(score: Measure, ignoreWordOrder: boolean) {
  return (searchText: string, name: string): Similarity => {
    const [a, b] = preprocessStrings(searchText, name, ignoreWordOrder);
    if (a === b) return { value: 1, type: 'exact' };
    // From here on both texts have characters, so the division by `a.length` is never by zero.
    if (a === '' || b === '') return { value: 0, type: 'none' };
    // The edit score of a whole name can be negative: "box" against "kickboxing" needs 7 edits, (3
    // - 7) / 3. The lower bound keeps such values at 0.
    let value = Math.max(0, score(a, b));
    // For "box" and "kickboxing" the part from index 4 scores 1 and ends the loop. The type stays
    // "partial" even then, which ranks it below an exact name. A search text longer than the name
    // has no parts to try.
    for (let from = 0; from + a.length <= b.length && value < 1; from++) {
      value = Math.max(value, score(a, b.slice(from, from + a.length)));
    }
    return { value, type: 'partial' };
  };
}

const fuzzyLevenshteinSearch = (distance: Measure, ignoreWordOrder: boolean) =>
  // Divided once, because the rounding error of `1 - distance / length` could fall below an equal
  // threshold.
  fuzzyGestaltSearch((a, b) => (a.length - distance(a, b)) / a.length, ignoreWordOrder);

function comparerOf(algorithm: unknown, ignoreWordOrder: boolean) {
  if (algorithm === 'gestaltSimilarity') {
    return fuzzyGestaltSearch(gestaltSimilarity, ignoreWordOrder);
  }
  // A missing or unknown algorithm ends up with `levenshtein`.
  const distance = algorithm === 'damerauLevenshtein' ? damerauLevenshtein : levenshtein;
  return fuzzyLevenshteinSearch(distance, ignoreWordOrder);
}

/**
 * The type decides between equal values: for "yoga", "Yoga" and "Hot yoga" both reach 1, and the
 * exact one comes first.
 */
const bySimilarity = (a: Similarity, b: Similarity) =>
  b.value - a.value || TYPE_RANK[b.type] - TYPE_RANK[a.type];

/**
 * The entries that are similar enough to the search text, with the algorithm and order of the
 * remote setting.
 */
export function proximitySearch<Entry extends { value: string }>(
  entries: readonly Entry[],
  searchText: string,
  setting: unknown,
): readonly Entry[] {
  if (searchText === '') return entries;
  const { algorithm, threshold, ignoreWordOrder, sort } = fieldsOf(setting);
  const compare = comparerOf(algorithm, Boolean(ignoreWordOrder));
  // The type check keeps a threshold of 0, with which all non-empty names pass, since no
  // similarity is below 0.
  const least = typeof threshold === 'number' ? threshold : DEFAULT_THRESHOLD;
  const wanted = normalize(searchText);

  const matches = entries
    .filter(({ value }) => value !== '')
    .map((entry, place) => ({ entry, place, similarity: compare(wanted, normalize(entry.value)) }))
    .filter(({ similarity }) => similarity.value >= least);
  if (sort === 'similarity') {
    // `matches` is a new array, so sorting in place leaves `entries` alone. Full ties keep their
    // input order.
    matches.sort((a, b) => bySimilarity(a.similarity, b.similarity) || a.place - b.place);
  }
  return matches.map(({ entry }) => entry);
}
