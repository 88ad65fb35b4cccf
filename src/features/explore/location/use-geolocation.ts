import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import {
  geolocation as device,
  lastKnownLocation,
  type PositionRecord,
} from '@/session/permissions';
import { useConfig } from '@/store';

export type Geolocation = PositionRecord['coords'];

interface GeolocationOptions {
  watch?: boolean;
  /** How old a remembered position may be, in milliseconds; 0 takes any. */
  locationTTL?: number;
  watchInterval?: number;
}

export function useGeolocation({
  watch = false,
  locationTTL,
  watchInterval = 0,
}: GeolocationOptions = {}) {
  // Absent until the first read has ended, null when it failed.
  const [position, setPosition] = useState<Geolocation | null>();

  const refreshGeolocation = useCallback(async () => {
    const location = await lastKnownLocation.get(locationTTL).catch(() => null);
    setPosition(location?.coords ?? null);
    return location?.coords ?? null;
  }, [locationTTL]);

  const start = useEffectEvent(() => {
    void refreshGeolocation();
    if (!watch || watchInterval <= 0) return undefined;
    const keepLast = () => {};
    const timer = setInterval(
      () => device.get((answer) => setPosition(answer.position.coords), keepLast),
      watchInterval,
    );
    return () => clearInterval(timer);
  });
  useEffect(() => start(), [watch]);

  return { geolocation: position ?? null, isPending: position === undefined, refreshGeolocation };
}

/** The position, by the age limit and the interval of explore's remote settings. */
export function useExplorePosition({ watch = false } = {}) {
  return useGeolocation({
    watch,
    locationTTL: useConfig('exploreLocationTTL'),
    watchInterval: useConfig('exploreWatchPositionInterval'),
  });
}
