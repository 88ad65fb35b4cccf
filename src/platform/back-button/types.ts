/** Android's back key. The newest listener is asked first; returning true ends the press. */
export type OnBackPress = (listener: () => boolean) => () => void;
