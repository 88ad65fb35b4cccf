/*
 * Fixes the words that the permission code shares and converts device values into them. A map from
 * device type to device status goes through createPermissionsObject, which renames each key and
 * normalises each status, giving the shape that the permission state is merged from. The two
 * predicates at the end sort a stored status into granted, refused or neither.
 */
import { permissionNames } from '@/platform/permissions';
import type { PermissionState, PermissionStatus } from './types';

export const PERMISSION_TYPE_LOCATION = permissionNames.location;
export const PERMISSION_TYPE_NOTIFICATION = permissionNames.notification;
export const PERMISSION_TYPE_TRACKING_TRANSPARENCY = permissionNames.trackingTransparency;
export const PERMISSION_TYPE_CALENDAR = permissionNames.calendar;
export const PERMISSION_ACTIVITY_RECOGNITION = permissionNames.activityRecognition;

export const PERMISSION_STATUS_AUTHORIZED = 'authorized';
export const PERMISSION_STATUS_DENIED = 'denied';
export const PERMISSION_STATUS_BLOCKED = 'blocked';
export const PERMISSION_STATUS_RESTRICTED = 'restricted';
export const PERMISSION_STATUS_UNAVAILABLE = 'unavailable';
export const PERMISSION_STATUS_UNDETERMINED = 'undetermined';

/** States of a caller's own position request. */
export const IDLE = 'idle';
export const PENDING = 'pending';
export const RESOLVED = 'resolved';
export const REJECT = 'reject';

const commonNames: Readonly<Record<string, string>> = {
  'ios.permission.LOCATION_WHEN_IN_USE': 'location',
  'android.permission.ACCESS_FINE_LOCATION': 'location',
  'android.permission.POST_NOTIFICATIONS': 'notification',
};

/** The name used in tracking, in the texts of alerts and in the store. */
export function getPermissionCommonName(type: string) {
  // A type without an entry in the table is returned as it came, so it still gets a key in the
  // store.
  return commonNames[type] ?? type;
}

/** Older installations stored the status of a granted permission as true. */
export function getPermissionValue(
  status: PermissionStatus | 'granted' | 'true' | true,
): PermissionStatus {
  if (status === 'granted' || status === 'true' || status === true) {
    return PERMISSION_STATUS_AUTHORIZED;
  }
  return status;
}

export function createPermissionsObject(
  statuses: Readonly<Record<string, PermissionStatus | 'granted'>>,
): PermissionState {
  // Types that share a common name fall into one key and the later entry wins. For example, {
  // 'android.permission.ACCESS_FINE_LOCATION': 'granted' } becomes { location: 'authorized' }.
  return Object.fromEntries(
    Object.entries(statuses).map(([type, status]) => [
      getPermissionCommonName(type),
      getPermissionValue(status),
    ]),
  );
}

export function isPermissionAuthorized(status: PermissionStatus | undefined) {
  return status === PERMISSION_STATUS_AUTHORIZED;
}

/**
 * Undetermined counts as refused, so a location nobody was asked about keeps getPosition from
 * reaching the device. A missing status is not in the set and gives false.
 */
const refused: ReadonlySet<string | undefined> = new Set([
  PERMISSION_STATUS_DENIED,
  PERMISSION_STATUS_RESTRICTED,
  PERMISSION_STATUS_UNDETERMINED,
]);

/** The device's "blocked" is not among these: the device itself answers for it. */
export function isPermissionBlocked(status: PermissionStatus | undefined) {
  return refused.has(status);
}
