/*
 * Returns a handler that tracks the change of view and then sets the origin in the query variables
 * to the list. It closes nothing itself.
 */
import { useAppDispatch } from '@/store';
import { useLocationPermission } from '../location/use-location-permission';
import { OriginType } from '../state/constants';
import { setVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';

export function useBackToList() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { isLocationPermissionAllowed } = useLocationPermission();
  // The event carries the permission as it was at the last render.
  return () => {
    trackEvent({
      name: TRACK_EVENT.SWITCH_MODE_VIEW_SELECTED,
      args: { user_location_shared: isLocationPermissionAllowed },
    });
    dispatch(setVariables({ origin: OriginType.LIST }));
  };
}
