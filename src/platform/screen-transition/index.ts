import type { OnOpened } from './types';

export type * from './types';

export const onOpened: OnOpened = (navigation, listener) =>
  navigation.addListener('transitionEnd', ({ data }) => {
    if (!data.closing) listener();
  });
