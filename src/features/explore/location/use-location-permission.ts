import { useEffect, useSyncExternalStore } from 'react';
import { PERMISSION_TYPE_LOCATION, permissionService } from '@/session/permissions';
import { useTrackEvent } from '../tracking/use-track-event';

const ORIGIN = 'useLocationPermission';

// Shared by all users of the hook, so that a permission given at one place applies everywhere.
let isAllowed = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** If the device can't tell, the permission counts as not granted. */
async function learn(answer: Promise<{ authorized: boolean }>) {
  isAllowed = await answer.then(
    ({ authorized }) => authorized,
    () => false,
  );
  for (const listener of listeners) listener();
}

function checkLocationPermission() {
  void learn(permissionService.check(PERMISSION_TYPE_LOCATION, ORIGIN));
}

interface PermissionRequest {
  /** The name of the button that asks, for events. */
  trackEventLabel: string;
  shouldOpenSettingsAlert?: boolean;
}

export function useLocationPermission() {
  const { trackEvent } = useTrackEvent();
  const allowed = useSyncExternalStore(subscribe, () => isAllowed);
  useEffect(checkLocationPermission, []);

  function requestLocationPermission(asked: PermissionRequest) {
    if (allowed) return;
    void learn(
      permissionService.request(
        PERMISSION_TYPE_LOCATION,
        ORIGIN,
        undefined,
        asked.shouldOpenSettingsAlert ?? false,
        (name, args) => trackEvent({ name, args: { ...args, label: asked.trackEventLabel } }),
      ),
    );
  }

  return {
    isLocationPermissionAllowed: allowed,
    checkLocationPermission,
    requestLocationPermission,
  };
}
