import type { TakeTurn } from './types';

export type * from './types';

/**
 * Without locks, which browsers offer only on pages with a secure address, the work runs at once.
 */
export const takeTurn: TakeTurn = async (name, work, patienceMs = 20_000) => {
  if (!globalThis.navigator.locks) return work();
  let hasBegun = false;
  const begin = () => {
    hasBegun = true;
    return work();
  };
  const signal = Number.isFinite(patienceMs) ? AbortSignal.timeout(patienceMs) : undefined;
  try {
    return await navigator.locks.request(name, { signal }, begin);
  } catch (error) {
    if (hasBegun) throw error;
    return work();
  }
};
