import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { os } from '@/platform/os';

const byOs = { android: 'fade', ios: 'slide_from_right' } as const;

export const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: byOs[os],
};

/** Slides up and stays until the screen itself lets the member go. */
export const SLIDE_UP_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  gestureEnabled: false,
  animation: 'slide_from_bottom',
};

export const FIXED_SCREEN_OPTIONS: NativeStackNavigationOptions = { gestureEnabled: false };
