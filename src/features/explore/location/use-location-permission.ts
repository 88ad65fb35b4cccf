import { usePermission } from '@/components/hooks';
import { PERMISSION_TYPE_LOCATION } from '@/session/permissions';
import { useTrackEvent } from '../tracking/use-track-event';

interface PermissionRequest {
  /** Names the control that asks. */
  trackEventLabel: string;
  shouldOpenSettingsAlert?: boolean;
}

export function useLocationPermission() {
  const { trackEvent } = useTrackEvent();
  const { allowed, check, request } = usePermission(
    PERMISSION_TYPE_LOCATION,
    'useLocationPermission',
  );

  const getCustomTrackEvent = (label: string) => (name: string, args?: Record<string, unknown>) =>
    trackEvent({ name, args: { ...args, label } });

  return {
    isLocationPermissionAllowed: allowed,
    checkLocationPermission: () => void check(),
    requestLocationPermission({
      trackEventLabel,
      shouldOpenSettingsAlert = false,
    }: PermissionRequest) {
      if (!allowed) void request(shouldOpenSettingsAlert, getCustomTrackEvent(trackEventLabel));
    },
  };
}
