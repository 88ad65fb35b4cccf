import { getCalendarPermissionsAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { answerByType, type PermissionAnswers } from './by-type';
import { fromKit, notifications } from './kit';
import { permissionNames } from './names';
import type { Permissions } from './types';

export type * from './types';
export { permissionNames };

/** The iPhone's permissions. Android's are in `index.android.ts`. */
const known: Record<string, PermissionAnswers> = {
  'ios.permission.LOCATION_WHEN_IN_USE': fromKit({
    check: () => getForegroundPermissionsAsync(),
    request: () => requestForegroundPermissionsAsync(),
  }),
  'ios.permission.APP_TRACKING_TRANSPARENCY': fromKit({
    check: () => getTrackingPermissionsAsync(),
    request: () => requestTrackingPermissionsAsync(),
  }),
  'ios.permission.CALENDARS': fromKit({
    check: () => getCalendarPermissionsAsync(),
    request: () => requestCalendarPermissionsAsync(),
  }),
  notification: notifications,
};

export const permissions: Permissions = answerByType((type) => known[type], notifications);

/** A refused request always shows something: the system's question, or the way to its settings. */
export const refusesInSilence: boolean = false;
