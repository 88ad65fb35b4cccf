/*
 * Talks to the device about permissions: it reads one or several statuses, requests one, and shows
 * the alert that leads to the system settings. Notifications have device calls of their own, so
 * the reading and requesting functions branch on that type. check and request report through the
 * track function they are given, which lets a caller add to the events, while checkMultiple tracks
 * nothing. The store is not touched here; a caller that wants the answer there dispatches it.
 */
import { links } from '@/platform/links';
import { os } from '@/platform/os';
import { type DevicePermissionStatus, permissions } from '@/platform/permissions';
import { showSystemAlert } from '@/platform/system-alert';
import { LegacyI18n } from '@/shell/legacy-texts';
import { trackEvent } from '@/shell/reporting';
import {
  createPermissionsObject,
  getPermissionCommonName,
  getPermissionValue,
  isPermissionAuthorized,
  PERMISSION_STATUS_BLOCKED,
  PERMISSION_TYPE_CALENDAR,
  PERMISSION_TYPE_NOTIFICATION,
} from './constants';
import type { PermissionState, Track } from './types';

interface TrackingInfo {
  permission_name: string;
  origin?: string;
}

interface RequestResult {
  authorized: boolean;
  result: DevicePermissionStatus;
}

/**
 * Gives a bare status for both kinds, as the notification call answers with an object around it.
 */
async function requestFromDevice(type: string) {
  if (type !== PERMISSION_TYPE_NOTIFICATION) return permissions.request(type);
  return (await permissions.requestNotifications([])).status;
}

/**
 * The device says 'granted' where the app says 'authorized', so the word is converted before it is
 * compared.
 */
function isGranted(status: DevicePermissionStatus) {
  return isPermissionAuthorized(getPermissionValue(status));
}

function trackAnswer(track: Track, authorized: boolean, info: TrackingInfo) {
  track(authorized ? 'permission_accepted' : 'permission_denied', { ...info });
}

/** Permissions whose texts go by another name than the one they are tracked under. */
const textNames: Readonly<Record<string, string>> = { [PERMISSION_TYPE_CALENDAR]: 'event' };

/** Leads a member whose permission is blocked to the system settings. Does not wait for the answer. */
export function settingsAlert(
  info: TrackingInfo,
  onCancel?: () => void,
  track: Track = trackEvent,
) {
  const text = (key: string) => LegacyI18n.t(key) ?? '';
  const openSettings = {
    text: text('settings'),
    onPress: () => {
      track('permission_settings', { ...info });
      // The rejection is swallowed because nothing awaits this press and it would otherwise
      // surface as unhandled.
      links.openSettings().catch(() => {});
    },
  };
  const cancel = {
    text: text('cancel'),
    style: 'cancel' as const,
    onPress: () => {
      track('permission_settings_cancel', { ...info });
      onCancel?.();
    },
  };
  // The other name is for the text keys alone: the calendar type reads walkthrough_event_title,
  // while the tracked events keep permission_name as given.
  const name = textNames[info.permission_name] ?? info.permission_name;
  showSystemAlert(
    text(`walkthrough_${name}_title`),
    text(`walkthrough_${name}_alert_message`),
    os === 'ios' ? [openSettings, cancel] : [cancel],
  );
}

/**
 * The device's word comes back as status for notifications and as result for other types;
 * authorized is set in both cases.
 */
async function check(
  type: string,
  origin?: string,
  track: Track = trackEvent,
): Promise<{
  authorized: boolean;
  result?: DevicePermissionStatus;
  status?: DevicePermissionStatus;
}> {
  const info = { permission_name: getPermissionCommonName(type), origin };
  if (type === PERMISSION_TYPE_NOTIFICATION) {
    const { status } = await permissions.checkNotifications();
    trackAnswer(track, isGranted(status), info);
    return { authorized: isGranted(status), status };
  }
  const result = await permissions.check(type);
  trackAnswer(track, isGranted(result), info);
  return { authorized: isGranted(result), result };
}

async function checkMultiple(types: readonly string[]): Promise<{
  permissions: PermissionState;
  statuses: Record<string, DevicePermissionStatus>;
}> {
  // The copy lets the notification status be written below without changing the object that the
  // device call returned.
  const statuses = { ...(await permissions.checkMultiple(types)) };
  if (types.includes(PERMISSION_TYPE_NOTIFICATION)) {
    statuses[PERMISSION_TYPE_NOTIFICATION] = (await permissions.checkNotifications()).status;
  }
  // The same answers in two forms: permissions has common names and app words for the store,
  // statuses keeps device types and device words for callers that look up the type they asked for.
  return { permissions: createPermissionsObject(statuses), statuses };
}

async function request(
  type: string,
  origin?: string,
  onCancel?: () => void,
  showAlert = true,
  track: Track = trackEvent,
): Promise<RequestResult> {
  const info = { permission_name: getPermissionCommonName(type), origin };
  // Needs the caller's consent and a status of exactly 'blocked'; a plain 'denied' shows no alert.
  const alertIfBlocked = (status: DevicePermissionStatus) => {
    if (showAlert && status === PERMISSION_STATUS_BLOCKED) settingsAlert(info, onCancel, track);
  };

  track('permission_requested', { ...info });
  const prior =
    type === PERMISSION_TYPE_NOTIFICATION
      ? await requestFromDevice(type)
      : await permissions.check(type);
  alertIfBlocked(prior);

  const result = await requestFromDevice(type);
  if (os === 'android') alertIfBlocked(result);

  // The answer to the request counts here, not the earlier status: 'denied' before and 'granted'
  // after is tracked as accepted.
  trackAnswer(track, isGranted(result), info);
  return { authorized: isGranted(result), result };
}

export const permissionService = { check, checkMultiple, request };
