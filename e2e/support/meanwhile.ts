/**
 * Marks a promise that is awaited later, so that its failure doesn't count if the journey ends
 * before.
 */
export function meanwhile<Result>(work: Promise<Result>): Promise<Result> {
  work.catch(() => undefined);
  return work;
}
