import type { TakeTurn } from './types';

export type * from './types';

/** Runs the work at once, since on a phone the app has only one window. */
export const takeTurn: TakeTurn = (_name, work) => work();
