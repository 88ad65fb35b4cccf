/** Runs work that must not run in two windows of the app at the same time. */
export type TakeTurn = <Result>(name: string, work: () => Promise<Result>) => Promise<Result>;
