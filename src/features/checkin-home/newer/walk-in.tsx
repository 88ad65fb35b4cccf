/*
 * Loads partners near the device and hands them to the list and to ScreenEffect. Each load goes
 * through getWalkInPartners, which reads the position and then either loads by its coordinates or
 * keeps the error, which the container gets as noLocation. ScreenEffect is mounted only while
 * there is no such error.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnForeground, useWhen } from '@/components/hooks';
import { useCheckInLocation } from '@/features/checkin';
import type { PositionError } from '@/session/permissions';
import { useLocationPermission } from '../tracking';
import { useAttendanceCheckinWalkin } from '../walk-in/use-nearby-partners';
import { WalkinContainer } from '../walk-in/walk-in-container';
import { ScreenEffect } from './screen-effect';

export function WalkIn() {
  const isFocused = useIsFocused();
  const locationPermission = useLocationPermission();
  const nearby = useAttendanceCheckinWalkin();
  const { getLocation } = useCheckInLocation();
  const [error, setError] = useState<Partial<PositionError>>();
  const { allowed } = locationPermission;
  const { country } = nearby;

  async function getWalkInPartners() {
    // Clears the error of the last try first, so it isn't shown during the new reading.
    setError(undefined);
    const reading = await getLocation();
    if (reading.position) await nearby.load(reading.position.coords);
    else setError(reading.error);
  }

  // As an effect event it sees the latest values without being a dependency, so a new function on
  // each render doesn't start another load.
  const attempt = useEffectEvent(getWalkInPartners);
  useEffect(() => {
    // An undefined country holds the load back; the effect runs again once it has a value.
    if (isFocused && country !== undefined) attempt();
  }, [isFocused, country]);
  useOnForeground(getWalkInPartners, allowed);

  // When the permission is granted in the app itself, there is no return to the foreground that
  // would load the list.
  useWhen(allowed, () => error && getWalkInPartners());

  return (
    <>
      <WalkinContainer
        nearby={nearby}
        hasBooking={false}
        noLocation={error && { locationPermission, error }}
        getWalkInPartners={getWalkInPartners}
      />
      {!error && <ScreenEffect nearby={nearby} />}
    </>
  );
}
