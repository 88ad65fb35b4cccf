import { fakeDevice } from '../fake-device/index.web';
import { positionKit, wasPositionAllowed } from '../position/index.web';
import { answerByType, type PermissionAnswers } from './by-type';
import { permissionNames } from './names';
import type { DevicePermissionStatus, Permissions } from './types';

export type * from './types';
export { permissionNames };

/** Requests a position, because that is the only way to make a browser ask. */
function askForPosition(): Promise<DevicePermissionStatus> {
  if (!navigator.geolocation) return Promise.resolve('unavailable');
  return new Promise((resolve) => {
    positionKit.getCurrentPosition(
      () => resolve('granted'),
      ({ code }) =>
        resolve(code === positionKit.errorCodes.PERMISSION_DENIED ? 'denied' : 'granted'),
      { maximumAge: Number.POSITIVE_INFINITY, timeout: 5000 },
    );
  });
}

/**
 * Safari says "prompt" until the page has asked, even where the position is allowed. A member who
 * allowed it the last time is therefore asked at once, which then shows no question.
 *
 * Returns "denied" and never "blocked", since the app answers "blocked" with a way to the system
 * settings, which a page can't open.
 */
async function checkPosition(): Promise<DevicePermissionStatus> {
  if (!navigator.geolocation) return 'unavailable';
  const permission = await navigator.permissions?.query({ name: 'geolocation' });
  if (permission?.state === 'prompt' && wasPositionAllowed()) return askForPosition();
  return permission?.state === 'granted' ? 'granted' : 'denied';
}

const location: PermissionAnswers = { check: checkPosition, request: askForPosition };

const statuses: Record<NotificationPermission, DevicePermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  default: 'denied',
};

const notifications: PermissionAnswers = {
  check: async () => ('Notification' in window ? statuses[Notification.permission] : 'unavailable'),
  request: async () =>
    'Notification' in window ? statuses[await Notification.requestPermission()] : 'unavailable',
};

/**
 * Always granted unless a journey says otherwise: calendar files and made-up steps need no
 * permission.
 */
function answersOf(name: 'calendarPermission' | 'activityPermission'): PermissionAnswers {
  const answer = async () => fakeDevice()[name] ?? 'granted';
  return { check: answer, request: answer };
}

const known: Record<string, PermissionAnswers> = {
  [permissionNames.location]: location,
  [permissionNames.notification]: notifications,
  [permissionNames.calendar]: answersOf('calendarPermission'),
  [permissionNames.activityRecognition]: answersOf('activityPermission'),
};

export const permissions: Permissions = answerByType((type) => known[type], notifications);

/** A browser that has been told to block a request refuses all further ones without a word. */
export const refusesInSilence: boolean = true;
