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
  /** The greatest age of a known position in milliseconds; 0 accepts any. */
  locationTTL?: number;
  watchInterval?: number;
}

export function useGeolocation({
  watch = false,
  locationTTL,
  watchInterval = 0,
}: GeolocationOptions = {}) {
  // Undefined until the first read has ended, null if it has failed.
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

/** The position, with the age limit and interval of the remote settings. */
export function useExplorePosition({ watch = false } = {}) {
  return useGeolocation({
    watch,
    locationTTL: useConfig('exploreLocationTTL'),
    watchInterval: useConfig('exploreWatchPositionInterval'),
  });
}
