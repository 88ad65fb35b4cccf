/** Status words of the device. */
export type DevicePermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface Permissions {
  /** `type` is the system's own name of the permission; on the phone that plays no part there, "unavailable". */
  check(type: string): Promise<DevicePermissionStatus>;
  checkMultiple(types: readonly string[]): Promise<Record<string, DevicePermissionStatus>>;
  request(type: string): Promise<DevicePermissionStatus>;
  checkNotifications(): Promise<{ status: DevicePermissionStatus }>;
  requestNotifications(options: readonly string[]): Promise<{ status: DevicePermissionStatus }>;
}

/** The system's names of the permissions the app asks for, per operating system. */
export interface PermissionNames {
  location: string;
  notification: string;
  trackingTransparency: string | undefined;
  calendar: string;
  activityRecognition: string;
}
