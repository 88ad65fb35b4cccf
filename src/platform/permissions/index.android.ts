import { PermissionsAndroid, Platform } from 'react-native';
import { answerByType, type PermissionAnswers } from './by-type';
import { notifications } from './kit';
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

function find(type: string): PermissionAnswers | undefined {
  // Before Android 10 there is no such permission to ask for, and the system would refuse it.
  if (type === permissionNames.activityRecognition && Number(Platform.Version) < 29) return given;
  const permission = Object.values(PermissionsAndroid.PERMISSIONS).find((name) => name === type);
  if (!permission) return undefined;
  return {
    check: async () => ((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'),
    request: async () => requested[await PermissionsAndroid.request(permission)] ?? 'unavailable',
  };
}

export const permissions: Permissions = answerByType(find, notifications);
