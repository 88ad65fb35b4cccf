/** Does work that no two windows of the app may do at the same time, one after the other. */
export type TakeTurn = <Result>(name: string, work: () => Promise<Result>) => Promise<Result>;
