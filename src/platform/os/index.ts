import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

export type * from './types';

export const os: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';

/** The system's version; on Android the API level. */
export const osVersion = String(Platform.Version);
