import Constants from 'expo-constants';
import { toConstants } from './record';
import type { BuildConstants } from './types';

export type * from './types';

/** The app's configuration carries them under `extra.buildConstants`. */
export const buildConstants: BuildConstants = toConstants(
  Constants.expoConfig?.extra?.buildConstants,
);
