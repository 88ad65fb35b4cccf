import type { TakeTurn } from './types';

export type * from './types';

/** How long to wait for another window, which may hang. */
const patienceMs = 20_000;

/**
 * Without locks, which browsers offer only on pages with a secure address, the work runs at once.
 */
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
