import { buildConstants } from '../build-constants';
import type { OperatingSystem } from './types';

export type * from './types';

export const os: OperatingSystem = buildConstants.PLAYED_OS === 'ios' ? 'ios' : 'android';

/** There is no system version in a browser. */
export const osVersion = 'web';
