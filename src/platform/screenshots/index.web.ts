import type { OnScreenshot } from './types';

export type * from './types';

/** Of a screenshot a page learns only the key, and that only when it comes up again. */
export const onScreenshot: OnScreenshot = (listener) => {
  const onKey = ({ key }: KeyboardEvent) => key === 'PrintScreen' && listener();
  window.addEventListener('keyup', onKey);
  return () => window.removeEventListener('keyup', onKey);
};
