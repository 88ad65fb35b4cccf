import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';
import { answerByType, type PermissionAnswers } from './by-type';
import { fromKit, notifications } from './kit';
import { permissionNames } from './names';
import type { DevicePermissionStatus, Permissions } from './types';

export type * from './types';
export { permissionNames };

const requested: Record<string, DevicePermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const given: PermissionAnswers = { check: async () => 'granted', request: async () => 'granted' };

const askForLocation = fromKit({
  check: () => getForegroundPermissionsAsync(),
  request: () => requestForegroundPermissionsAsync(),
});

/**
 * Asks for the precise and the approximate position together, as Android demands. Members may allow
 * only the approximate one, which is enough for most: only `platform/position` asks them again.
 */
const location: PermissionAnswers = {
  // A dialog that was closed without an answer is reported like "never ask again", so `check` never
  // returns "blocked"; the next request finds out.
  check: async () => ((await askForLocation.check()) === 'granted' ? 'granted' : 'denied'),
  request: async () =>
    (await askForLocation.check()) === 'granted' ? 'granted' : askForLocation.request(),
};

function find(type: string): PermissionAnswers | undefined {
  if (type === permissionNames.location) return location;
  // Before Android 10 this permission doesn't exist, and a request would be refused.
  if (type === permissionNames.activityRecognition && Number(Platform.Version) < 29) return given;
  const permission = Object.values(PermissionsAndroid.PERMISSIONS).find((name) => name === type);
  if (!permission) return undefined;
  return {
    check: async () => ((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'),
    request: async () => requested[await PermissionsAndroid.request(permission)] ?? 'unavailable',
  };
}

export const permissions: Permissions = answerByType(find, notifications);

/** A refused request always shows something: the system's question, or the way to its settings. */
export const refusesInSilence: boolean = false;
