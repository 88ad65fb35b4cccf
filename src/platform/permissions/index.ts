import { answerByType, type PermissionAnswers } from './by-type';
import { fromKit, notifications } from './kit';
import { permissionNames } from './names';
import type { Permissions } from './types';

export type * from './types';
export { permissionNames };

/** The iPhone's; Android has a file of its own. */
const known: Record<string, PermissionAnswers> = {
  'ios.permission.LOCATION_WHEN_IN_USE': fromKit({
    check: async () => (await import('expo-location')).getForegroundPermissionsAsync(),
    request: async () => (await import('expo-location')).requestForegroundPermissionsAsync(),
  }),
  'ios.permission.APP_TRACKING_TRANSPARENCY': fromKit({
    check: async () => (await import('expo-tracking-transparency')).getTrackingPermissionsAsync(),
    request: async () =>
      (await import('expo-tracking-transparency')).requestTrackingPermissionsAsync(),
  }),
  notification: notifications,
};

export const permissions: Permissions = answerByType((type) => known[type], notifications);
