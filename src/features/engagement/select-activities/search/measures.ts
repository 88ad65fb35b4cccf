/** The fewest insertions, deletions and substitutions that turn one text into the other. */
export function levenshtein(a: string, b: string): number {
  // The distance is the same in both directions, so the texts can be swapped. The loops below then
  // need to check the length of the shorter one alone.
  const [shorter, longer] = a.length <= b.length ? [a, b] : [b, a];
  let start = 0;
  while (start < shorter.length && shorter[start] === longer[start]) start++;
  // Equal beginnings and ends cost nothing and are cut off: "boxen" and "boxin" leave "e" and "i".
  // Counting `start` in the condition stops the two from overlapping. For "aaa" and "aaaaa" the
  // beginning takes all 3, and the remaining "aa" gives 2.
  let end = 0;
  while (
    start + end < shorter.length &&
    shorter[shorter.length - 1 - end] === longer[longer.length - 1 - end]
  ) {
    end++;
  }
  const across = shorter.slice(start, shorter.length - end);
  const down = longer.slice(start, longer.length - end);
  if (across === '') return down.length;

  // One row of the cost table, overwritten for each character of `down`. At first it holds the
  // costs from an empty text: 1, 2, 3 and so on.
  const costs = Array.from({ length: across.length }, (_, column) => column + 1);
  let left = 0;
  for (let row = 0; row < down.length; row++) {
    let diagonal = row;
    left = row + 1;
    // `above` is read before its cell is overwritten. It then serves as `diagonal` for the next
    // column, so the assignments must keep this order.
    for (const [column, above] of costs.entries()) {
      left = Math.min(left + 1, above + 1, diagonal + (across[column] === down[row] ? 0 : 1));
      costs[column] = left;
      diagonal = above;
    }
  }
  return left;
}

/**
 * Like `levenshtein`, but swapping two neighbouring characters counts as one change. No part is
 * changed twice.
 */
export function damerauLevenshtein(a: string, b: string): number {
  const width = b.length + 1;
  // The table lies row by row in one array, so cells must be pushed in exactly this order. `at`
  // reads cells that were pushed earlier.
  const costs: number[] = [];
  const at = (i: number, j: number) => costs[i * width + j] ?? 0;
  for (let i = 0; i <= a.length; i++) {
    for (let j = 0; j <= b.length; j++) {
      if (i === 0 || j === 0) {
        // Against an empty text the cost is the length of the other one; one of the two indices is
        // 0 here.
        costs.push(i + j);
        continue;
      }
      // For "yoga" and "ygoa" this holds at i = 3 and j = 3. The cost is that of "y" against "y"
      // plus 1, so 1 in total, where `levenshtein` gives 2.
      const isSwap = i > 1 && j > 1 && a[i - 1] === b[j - 2] && a[i - 2] === b[j - 1];
      costs.push(
        Math.min(
          at(i - 1, j) + 1,
          at(i, j - 1) + 1,
          at(i - 1, j - 1) + (a[i - 1] === b[j - 1] ? 0 : 1),
          isSwap ? at(i - 2, j - 2) + 1 : Infinity,
        ),
      );
    }
  }
  return at(a.length, b.length);
}

/** The length of the longest common part, plus those to its left and right. */
function matchingLength(a: string, b: string): number {
  let best = { inA: 0, inB: 0, length: 0 };
  for (let inA = 0; inA < a.length; inA++) {
    for (let inB = 0; inB < b.length; inB++) {
      let length = 0;
      while (inA + length < a.length && a[inA + length] === b[inB + length]) length++;
      // The strict comparison keeps the first of several equally long stretches.
      if (length > best.length) best = { inA, inB, length };
    }
  }
  const { inA, inB, length } = best;
  // Ends the recursion. Otherwise the pieces passed on are shorter than the texts, as the stretch
  // is taken out.
  if (length === 0) return 0;
  return (
    length +
    matchingLength(a.slice(0, inA), b.slice(0, inB)) +
    matchingLength(a.slice(inA + length), b.slice(inB + length))
  );
}

/** Ratcliff and Obershelp's similarity, from 0 to 1. */
export function gestaltSimilarity(a: string, b: string): number {
  // The first case also covers two empty texts, which would otherwise divide 0 by 0.
  return a === b ? 1 : (2 * matchingLength(a, b)) / (a.length + b.length);
}
