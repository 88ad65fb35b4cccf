import type { OnScreenshot } from './types';

export type * from './types';

/**
 * Listens for the Print Screen key, because browsers tell nothing else of a screenshot, and report
 * that key only when it is released.
 */
export const onScreenshot: OnScreenshot = (listener) => {
  const onKey = ({ key }: KeyboardEvent) => key === 'PrintScreen' && listener();
  window.addEventListener('keyup', onKey);
  return () => window.removeEventListener('keyup', onKey);
};
