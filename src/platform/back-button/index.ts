import { BackHandler } from 'react-native';
import type { ExitApp, OnBackPress, PopOnBackPress } from './types';

export type * from './types';

export const onBackPress: OnBackPress = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

/** Not needed on phones: React Navigation listens to the back key by itself. */
export const popOnBackPress: PopOnBackPress = () => {};

export const exitApp: ExitApp = () => BackHandler.exitApp();
