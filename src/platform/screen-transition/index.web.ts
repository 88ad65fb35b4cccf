import type { ViewStyle } from 'react-native';
import type { OnOpened } from './types';

export type * from './types';

/** Screens are in their place at once here, and the navigator says nothing about it. */
export const onOpened: OnOpened = (_navigation, listener) => {
  const timer = setTimeout(listener);
  return () => clearTimeout(timer);
};

/** The navigator only puts such a tab behind the others, where it is still styled and painted. */
export const hiddenTabStyle: ViewStyle & { contentVisibility: string } = {
  contentVisibility: 'hidden',
};
