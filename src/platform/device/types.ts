/** Facts that cannot change while the app runs. */
export interface DeviceFacts {
  version: string;
  buildNumber: string;
  /** "Android" or "iOS". */
  systemName: string;
  systemVersion: string;
  model: string;
  modelId: string;
  brand: string;
}

export interface Device {
  facts: DeviceFacts;
  getDeviceId(): Promise<string>;
  getUserAgent(): Promise<string>;
  getIpAddress(): Promise<string>;
  getMacAddress(): Promise<string>;
  getAdvertisingId(): Promise<string | undefined>;
  isBatteryOptimizationEnabled(): Promise<boolean>;
}
