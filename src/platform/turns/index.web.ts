import type { TakeTurn } from './types';

export type * from './types';

/** A window that hangs holds the others up no longer than this. */
const patienceMs = 20_000;

/** Browsers keep turns in secure contexts only; a page opened by a host name may not be one. */
export const takeTurn: TakeTurn = async (name, work) => {
  if (!globalThis.navigator.locks) return work();
  let hasBegun = false;
  const begin = () => {
    hasBegun = true;
    return work();
  };
  try {
    return await navigator.locks.request(name, { signal: AbortSignal.timeout(patienceMs) }, begin);
  } catch (error) {
    if (hasBegun) throw error;
    return work();
  }
};
