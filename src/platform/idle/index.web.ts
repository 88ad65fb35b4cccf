import type { WhenIdle } from './types';

export type * from './types';

/** Where a browser does not tell, what is under way has this long to end. */
const BREATH_MS = 100;

export const whenIdle: WhenIdle = (work) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, BREATH_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work);
  return () => cancelIdleCallback(request);
};
