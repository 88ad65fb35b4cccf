/*
 * Turns the two booleans of an Expo permission answer into one status word, for a check and a
 * request alike.
 */
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import type { PermissionAnswers } from './by-type';
import type { DevicePermissionStatus } from './types';

interface KitAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

const toStatus = ({ granted, canAskAgain }: KitAnswer): DevicePermissionStatus => {
  // `granted` is tested first, so a granted permission that can't be asked for again is still
  // "granted", not "blocked".
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export const fromKit = (kit: {
  check: () => Promise<KitAnswer>;
  request: () => Promise<KitAnswer>;
}): PermissionAnswers => ({
  check: async () => toStatus(await kit.check()),
  request: async () => toStatus(await kit.request()),
});

export const notifications = fromKit({
  check: () => getPermissionsAsync(),
  request: () => requestPermissionsAsync(),
});
