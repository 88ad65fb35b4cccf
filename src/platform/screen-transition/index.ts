import type { ViewStyle } from 'react-native';
import type { OnOpened } from './types';

export type * from './types';

export const onOpened: OnOpened = (navigation, listener) =>
  navigation.addListener('transitionEnd', ({ data }) => {
    if (!data.closing) listener();
  });

/** The navigator takes such a tab's views off the screen by itself. */
export const hiddenTabStyle: ViewStyle = {};
