import type { DevicePermissionStatus, Permissions } from './types';

/** Functions that check and request one permission. */
export interface PermissionAnswers {
  check(): Promise<DevicePermissionStatus>;
  request(): Promise<DevicePermissionStatus>;
}

/**
 * Makes the device's permissions from `find`, which returns undefined for one that the device
 * doesn't have.
 */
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
