/*
 * Requests permission for the location when the screen mounts and reads the last known position.
 * The result has two parts: the position, if there is one, and whether the search may stop waiting
 * for it. Waiting ends when the request is finished or the time limit passes, whichever comes
 * first, and does not start again. A position can still arrive afterwards.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWhen } from '@/components/hooks';
import { LocationPermissionService, lastKnownLocation } from '@/session/permissions';
import { useConfig } from '@/store';
import { useLocationPermission } from '../location/use-location-permission';
import { DEVICE_LOCATION_TYPE_SHARED } from '../state/constants';
import type { DeviceLocation } from '../state/variables';

/** How long the search waits for the position, because a browser's question may stay unanswered. */
const PATIENCE_MS = 15_000;

/**
 * A failed read and a missing position both give undefined, so callers need no error handling. The
 * latitude comes first in the coordinates.
 */
async function locate(locationTTL: number): Promise<DeviceLocation | undefined> {
  const position = await lastKnownLocation.get(locationTTL).catch(() => undefined);
  if (!position) return undefined;
  const { latitude, longitude } = position.coords;
  return { type: DEVICE_LOCATION_TYPE_SHARED, coordinates: [latitude, longitude] };
}

/** Asks for the position once. If the member allows it later, it still arrives here. */
export function useOpeningPosition() {
  const locationTTL = useConfig('exploreLocationTTL');
  const { isLocationPermissionAllowed, checkLocationPermission } = useLocationPermission();
  const [isSettled, setSettled] = useState(false);
  const [deviceLocation, setDeviceLocation] = useState<DeviceLocation>();

  const ask = useEffectEvent(async () => {
    const isGranted = await LocationPermissionService.requestAuthorization('useExploreState').catch(
      () => false,
    );
    if (isGranted) {
      if (!isLocationPermissionAllowed) checkLocationPermission();
      setDeviceLocation(await locate(locationTTL));
    }
    // Comes after the awaited position, so that a search that starts on this signal already has
    // it. A refusal or a failed request ends the wait as well.
    setSettled(true);
  });
  useEffect(() => {
    void ask();
    // The request keeps running after the limit, and its answer is still stored. If it was faster,
    // setting the same value again changes nothing.
    const timer = setTimeout(() => setSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  // Covers a permission that is given after the wait has ended. Before that, the running request
  // reads the position itself, and a second read would be superfluous.
  useWhen(isLocationPermissionAllowed, async () => {
    if (isSettled && !deviceLocation) setDeviceLocation(await locate(locationTTL));
  });

  return { isSettled, deviceLocation };
}
