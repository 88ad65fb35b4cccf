import Constants from 'expo-constants';
import { toConstants } from './record';
import type { BuildConstants } from './types';

export type * from './types';

/** Read from `extra.buildConstants` of the app's configuration. */
export const buildConstants: BuildConstants = toConstants(
  Constants.expoConfig?.extra?.buildConstants,
);
