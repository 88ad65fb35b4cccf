import { PermissionsAndroid } from 'react-native';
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

function find(type: string): PermissionAnswers | undefined {
  const permission = Object.values(PermissionsAndroid.PERMISSIONS).find((name) => name === type);
  if (!permission) return undefined;
  return {
    check: async () => ((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'),
    request: async () => requested[await PermissionsAndroid.request(permission)] ?? 'unavailable',
  };
}

export const permissions: Permissions = answerByType(find, notifications);
