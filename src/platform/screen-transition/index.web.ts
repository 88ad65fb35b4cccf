import type { ViewStyle } from 'react-native';
import type { OnOpened } from './types';

export type * from './types';

/**
 * Called in the next task: in a browser screens open without an animation, and the navigator sends
 * no event.
 */
export const onOpened: OnOpened = (_navigation, listener) => {
  const timer = setTimeout(listener);
  return () => clearTimeout(timer);
};

/**
 * Keeps the browser from styling and painting hidden tabs, which the navigator leaves behind the
 * visible one.
 */
export const hiddenTabStyle: ViewStyle & { contentVisibility: string } = {
  contentVisibility: 'hidden',
};
