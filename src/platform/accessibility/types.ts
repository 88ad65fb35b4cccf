import type { View } from 'react-native';

export interface AccessibilitySettings {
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
