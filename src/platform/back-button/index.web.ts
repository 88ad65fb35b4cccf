import type { OnBackPress } from './types';

export type * from './types';

/** A browser has no such key; its own back button belongs to the navigator. */
export const onBackPress: OnBackPress = () => () => {};
