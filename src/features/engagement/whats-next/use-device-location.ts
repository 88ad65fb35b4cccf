/*
 * Hands the last known position to the caller after recording it as a breadcrumb; a failed reading
 * takes the same path without coordinates.
 */
import { useEffect, useEffectEvent } from 'react';
import { errorReports } from '@/platform/error-reports';
import { lastKnownLocation } from '@/session/permissions';

/**
 * Reads the position once and passes it on as [latitude, longitude], or undefined if it is
 * unavailable.
 */
export function useDeviceLocation(
  breadcrumb: string,
  onKnown: (deviceLocation: number[] | undefined) => void,
) {
  // As an effect event this calls the latest onKnown, although the effect runs only on mounting.
  const handOver = useEffectEvent((deviceLocation?: number[]) => {
    errorReports.addBreadcrumb({
      category: 'recommendation',
      type: 'fetch',
      message: breadcrumb,
      data: deviceLocation ? { deviceLocation } : {},
    });
    onKnown(deviceLocation);
  });

  useEffect(() => {
    let isWanted = true;
    lastKnownLocation.get(1).then(
      ({ coords }) => isWanted && handOver([coords.latitude, coords.longitude]),
      () => isWanted && handOver(),
    );
    // An answer that arrives after unmounting is dropped.
    return () => {
      isWanted = false;
    };
  }, []);
}
