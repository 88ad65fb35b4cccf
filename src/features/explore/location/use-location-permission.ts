import { useEffect, useSyncExternalStore } from 'react';
import {
  hasPermissionLocation,
  PERMISSION_TYPE_LOCATION,
  permissionService,
} from '@/session/permissions';
import { useAppSelector } from '@/store';
import { useTrackEvent } from '../tracking/use-track-event';

const ORIGIN = 'useLocationPermission';

/** "refused" if the member has asked for it in vain, "missing" if nobody has asked. */
type Access = 'granted' | 'refused' | 'missing';

// Shared by all users of the hook, so that a permission given at one place applies everywhere. Not
// set before the first answer, for which a browser can take a while.
let access: Access | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** If the device can't tell, the permission counts as not granted. */
async function learn(answer: Promise<{ authorized: boolean }>, isAskedFor = false) {
  const isGranted = await answer.then(
    ({ authorized }) => authorized,
    () => false,
  );
  if (isGranted) access = 'granted';
  else if (isAskedFor) access = 'refused';
  else if (access !== 'refused') access = 'missing';
  for (const listener of listeners) listener();
  return isGranted;
}

function checkLocationPermission() {
  void learn(permissionService.check(PERMISSION_TYPE_LOCATION, ORIGIN));
}

interface PermissionRequest {
  /** The name of the button that asks, for events. */
  trackEventLabel: string;
  /** For a request that the member has pressed for. */
  shouldOpenSettingsAlert?: boolean;
}

export function useLocationPermission() {
  const { trackEvent } = useTrackEvent();
  const wasGrantedAtStart = useAppSelector(hasPermissionLocation);
  const known =
    useSyncExternalStore(subscribe, () => access) ?? (wasGrantedAtStart ? 'granted' : undefined);
  useEffect(checkLocationPermission, []);

  /** Answers whether there is a permission now. */
  async function requestLocationPermission(asked: PermissionRequest): Promise<boolean> {
    if (known === 'granted') return true;
    const { trackEventLabel: label, shouldOpenSettingsAlert = false } = asked;
    return learn(
      permissionService.request(
        PERMISSION_TYPE_LOCATION,
        ORIGIN,
        undefined,
        shouldOpenSettingsAlert,
        (name, args) => trackEvent({ name, args: { ...args, label } }),
      ),
      shouldOpenSettingsAlert,
    );
  }

  return {
    isLocationPermissionKnown: known !== undefined,
    isLocationPermissionAllowed: known === 'granted',
    isLocationPermissionRefused: known === 'refused',
    checkLocationPermission,
    requestLocationPermission,
  };
}
