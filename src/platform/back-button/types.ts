/** Android's back key. The newest listener is asked first; returning true ends the press. */
export type OnBackPress = (listener: () => boolean) => () => void;

interface Navigator {
  canGoBack(): boolean;
  goBack(): void;
}

/**
 * Handles presses that no listener takes: goes back a screen, or leaves the app from the first one.
 */
export type PopOnBackPress = (navigator: Navigator) => void;

/** Leaves the app in answer to a press of the back key. */
export type ExitApp = () => void;
