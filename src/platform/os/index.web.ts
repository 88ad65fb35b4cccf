import { buildConstants } from '../build-constants';
import type { OperatingSystem } from './types';

export type * from './types';

export const os: OperatingSystem = buildConstants.PLAYED_OS === 'ios' ? 'ios' : 'android';

/** A browser has no system version that the app would know. */
export const osVersion = 'web';
