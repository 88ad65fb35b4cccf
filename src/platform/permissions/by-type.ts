import type { DevicePermissionStatus, Permissions } from './types';

/** How the device answers for one permission. */
export interface PermissionAnswers {
  check(): Promise<DevicePermissionStatus>;
  request(): Promise<DevicePermissionStatus>;
}

/** `find` knows the permissions that the device has; every other one is unavailable. */
export function answerByType(
  find: (type: string) => PermissionAnswers | undefined,
  notifications: PermissionAnswers,
): Permissions {
  const check = async (type: string) => find(type)?.check() ?? 'unavailable';
  return {
    check,
    async checkMultiple(types) {
      const statuses = await Promise.all(types.map(check));
      return Object.fromEntries(
        types.map((type, index) => [type, statuses[index] ?? 'unavailable']),
      );
    },
    request: async (type) => find(type)?.request() ?? 'unavailable',
    checkNotifications: async () => ({ status: await notifications.check() }),
    requestNotifications: async () => ({ status: await notifications.request() }),
  };
}
