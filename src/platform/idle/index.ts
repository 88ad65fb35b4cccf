import type { WhenIdle } from './types';

export type * from './types';

export const whenIdle: WhenIdle = (work) => {
  const request = requestIdleCallback(work);
  return () => cancelIdleCallback(request);
};
