import type { WhenIdle } from './types';

export type * from './types';

/** The delay in browsers without `requestIdleCallback`. */
const BREATH_MS = 100;

export const whenIdle: WhenIdle = (work) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, BREATH_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work);
  return () => cancelIdleCallback(request);
};
