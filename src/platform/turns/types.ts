/**
 * Runs work that must not run in two windows of the app at the same time. After `patienceMs` it no
 * longer waits for another window, which may hang.
 */
export type TakeTurn = <Result>(
  name: string,
  work: () => Promise<Result>,
  patienceMs?: number,
) => Promise<Result>;
