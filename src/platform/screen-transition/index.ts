import type { ViewStyle } from 'react-native';
import type { OnOpened } from './types';

export type * from './types';

export const onOpened: OnOpened = (navigation, listener) =>
  navigation.addListener('transitionEnd', ({ data }) => {
    if (!data.closing) listener();
  });

/** Empty, because on phones the navigator removes a hidden tab's views by itself. */
export const hiddenTabStyle: ViewStyle = {};
