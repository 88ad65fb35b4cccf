import { AccessibilityInfo, PixelRatio } from 'react-native';
import { os } from '../os';
import type { AccessibilitySettings } from './types';

export type * from './types';

const changes = {
  screenReader: 'screenReaderChanged',
  reduceMotion: 'reduceMotionChanged',
} as const;

const onlyOnIos = (ask: () => Promise<boolean>) => async () => os === 'ios' && ask();

export const accessibility: AccessibilitySettings = {
  readsWithinButtons: os === 'android',
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  isInvertColorsEnabled: () => AccessibilityInfo.isInvertColorsEnabled(),
  isGrayscaleEnabled: () => AccessibilityInfo.isGrayscaleEnabled(),
  isBoldTextEnabled: onlyOnIos(() => AccessibilityInfo.isBoldTextEnabled()),
  isReduceMotionEnabled: () => AccessibilityInfo.isReduceMotionEnabled(),
  getFontScale: () => PixelRatio.getFontScale(),
  onChange(setting, listener) {
    const subscription = AccessibilityInfo.addEventListener(changes[setting], listener);
    return () => subscription.remove();
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  focus: (view) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
