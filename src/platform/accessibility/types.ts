import type { View } from 'react-native';

export interface AccessibilitySettings {
  /**
   * Whether a screen reader stops at what lies within a button as well. Elsewhere a button is one
   * stop, and a label would take the place of all that it shows.
   */
  readsWithinButtons: boolean;
  isScreenReaderEnabled(): Promise<boolean>;
  isInvertColorsEnabled(): Promise<boolean>;
  isGrayscaleEnabled(): Promise<boolean>;
  isBoldTextEnabled(): Promise<boolean>;
  isReduceMotionEnabled(): Promise<boolean>;
  getFontScale(): number;
  onChange(
    setting: 'screenReader' | 'reduceMotion',
    listener: (enabled: boolean) => void,
  ): () => void;
  /** Speaks a text to a member who uses a screen reader. */
  announce(text: string): void;
  /** Lets a screen reader go on from a view. */
  focus(view: View): void;
}
