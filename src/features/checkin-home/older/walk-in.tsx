import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnForeground } from '@/components/hooks';
import { isApproximate, storeLastValidPosition } from '@/features/checkin';
import { RESOLVED } from '@/session/permissions';
import { useLocationPermission } from '../tracking';
import type { NearbyPartners } from '../walk-in/use-nearby-partners';
import { WalkinContainer } from '../walk-in/walk-in-container';
import { usePosition } from './use-position';

export function WalkIn({ nearby, hasBooking }: { nearby: NearbyPartners; hasBooking: boolean }) {
  const isFocused = useIsFocused();
  const locationPermission = useLocationPermission();
  const { position, getCurrentPosition } = usePosition();
  const { allowed, previouslyAllowed } = locationPermission;
  const { status, coords, error } = position;
  const { country } = nearby;

  // The list waits for the first check of the permission; otherwise each start would load it twice.
  const isChecked = previouslyAllowed !== undefined;
  const locate = useEffectEvent(getCurrentPosition);
  useEffect(() => {
    if (isChecked) locate();
  }, [isChecked, allowed]);
  useOnForeground(getCurrentPosition, allowed);

  const load = useEffectEvent(nearby.load);
  useEffect(() => {
    if (!isFocused || status !== RESOLVED || !coords || country === undefined) return;
    const at = { latitude: coords.lat, longitude: coords.lng };
    storeLastValidPosition({ ...at, mocked: coords.mocked });
    load(at);
  }, [isFocused, status, coords, country]);

  return (
    <WalkinContainer
      nearby={nearby}
      hasBooking={hasBooking}
      noLocation={
        error ? { locationPermission, error: isApproximate(error) ? error : undefined } : undefined
      }
      getWalkInPartners={getCurrentPosition}
    />
  );
}
