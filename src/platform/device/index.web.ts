import { buildConstants } from '../build-constants';
import { getInstallationId } from '../installation';
import { os } from '../os';
import type { Device, DeviceFacts } from './types';
import { unreadable } from './unreadable';

export type * from './types';

/** The phones that the browser pretends to be. */
const phones = {
  android: {
    systemName: 'Android',
    systemVersion: '15',
    model: 'Pixel 9',
    modelId: 'Pixel 9',
    brand: 'Google',
  },
  ios: {
    systemName: 'iOS',
    systemVersion: '18.5',
    model: 'iPhone 16',
    modelId: 'iPhone17,3',
    brand: 'Apple',
  },
} satisfies Record<typeof os, Partial<DeviceFacts>>;

export const device: Device = {
  facts: {
    version: buildConstants.APP_VERSION ?? '1.0.0',
    buildNumber: buildConstants.APP_BUILD_NUMBER ?? '1',
    ...phones[os],
  },
  getDeviceId: async () => getInstallationId(),
  getUserAgent: async () => navigator.userAgent,
  getIpAddress: async () => unreadable.ipAddress,
  getMacAddress: async () => unreadable.macAddress,
  getAdvertisingId: async () => undefined,
  isBatteryOptimizationEnabled: async () => false,
};
