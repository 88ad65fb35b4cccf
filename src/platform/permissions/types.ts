/** Status words of the device. */
export type DevicePermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface Permissions {
  /**
   * `type` is the system's own name of the permission. One of the other system is "unavailable".
   */
  check(type: string): Promise<DevicePermissionStatus>;
  checkMultiple(types: readonly string[]): Promise<Record<string, DevicePermissionStatus>>;
  request(type: string): Promise<DevicePermissionStatus>;
  checkNotifications(): Promise<{ status: DevicePermissionStatus }>;
  requestNotifications(options: readonly string[]): Promise<{ status: DevicePermissionStatus }>;
}

/** The names that the systems give to the app's permissions. */
export interface PermissionNames {
  location: string;
  notification: string;
  trackingTransparency: string | undefined;
  calendar: string;
  activityRecognition: string;
}
