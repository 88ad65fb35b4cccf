import type { TakeTurn } from './types';

export type * from './types';

/** A phone has one window of the app. */
export const takeTurn: TakeTurn = (_name, work) => work();
