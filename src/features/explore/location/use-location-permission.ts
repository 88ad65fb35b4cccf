import { useEffect, useSyncExternalStore } from 'react';
import { PERMISSION_TYPE_LOCATION, permissionService } from '@/session/permissions';
import { useTrackEvent } from '../tracking/use-track-event';

const ORIGIN = 'useLocationPermission';

// One answer for all holders: what the member allows at the location bar also opens the map.
let isAllowed = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A device that cannot tell has not granted it. */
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
  /** Names the control that asks. */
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
