/*
 * Picks the permission names of the running system once, when the module loads.
 */
import { os } from '../os';
import type { PermissionNames } from './types';

/**
 * The iPhone's activity name is Android's; `known` in `index.ts` has no entry for it, so its check
 * and request give "unavailable".
 */
const names: Record<typeof os, PermissionNames> = {
  android: {
    location: 'android.permission.ACCESS_FINE_LOCATION',
    notification: 'android.permission.POST_NOTIFICATIONS',
    trackingTransparency: undefined,
    calendar: 'android.permission.WRITE_CALENDAR',
    activityRecognition: 'android.permission.ACTIVITY_RECOGNITION',
  },
  ios: {
    location: 'ios.permission.LOCATION_WHEN_IN_USE',
    notification: 'notification',
    trackingTransparency: 'ios.permission.APP_TRACKING_TRANSPARENCY',
    calendar: 'ios.permission.CALENDARS',
    activityRecognition: 'android.permission.ACTIVITY_RECOGNITION',
  },
};

export const permissionNames = names[os];
