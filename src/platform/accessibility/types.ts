import type { View } from 'react-native';

export interface AccessibilitySettings {
  /**
   * Whether a screen reader also stops at elements inside a button. Where it doesn't, the button is
   * one stop, and a label of its own would replace everything inside.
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
  /** Moves the screen reader to a view. */
  focus(view: View): void;
}
