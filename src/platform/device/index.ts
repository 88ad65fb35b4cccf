import * as application from 'expo-application';
import Constants from 'expo-constants';
import * as kit from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { getAdvertisingId } from 'expo-tracking-transparency';
import { getInstallationId } from '../installation';
import { os } from '../os';
import type { Device } from './types';
import { unreadable } from './unreadable';

export type * from './types';

const version = application.nativeApplicationVersion ?? '';
const systemName = os === 'ios' ? 'iOS' : 'Android';
const systemVersion = kit.osVersion ?? '';
const model = kit.modelName ?? '';

export const device: Device = {
  facts: {
    version,
    buildNumber: application.nativeBuildVersion ?? '',
    systemName,
    systemVersion,
    model,
    modelId: kit.modelId ?? model,
    brand: kit.brand ?? '',
  },
  async getDeviceId() {
    const id =
      os === 'ios' ? await application.getIosIdForVendorAsync() : application.getAndroidId();
    return id ?? getInstallationId();
  },
  async getUserAgent() {
    const agent = await Constants.getWebViewUserAgentAsync();
    return agent ?? `Kestova/${version} (${systemName} ${systemVersion}; ${model})`;
  },
  getIpAddress: () => getIpAddressAsync().catch(() => unreadable.ipAddress),
  getMacAddress: async () => unreadable.macAddress,
  getAdvertisingId: async () => getAdvertisingId() ?? undefined,
  isBatteryOptimizationEnabled: async () => false,
};
