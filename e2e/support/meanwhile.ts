/** For what is awaited later: if the journey ends before, its failure is nobody's concern. */
export function meanwhile<Result>(work: Promise<Result>): Promise<Result> {
  work.catch(() => undefined);
  return work;
}
