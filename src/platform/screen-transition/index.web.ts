import type { OnOpened } from './types';

export type * from './types';

/** Screens are in their place at once here, and the navigator says nothing about it. */
export const onOpened: OnOpened = (_navigation, listener) => {
  const timer = setTimeout(listener);
  return () => clearTimeout(timer);
};
