/*
 * Checks whether the map has a place to show, and otherwise offers ways to get one. The returned
 * function answers at once, while the alert it may open works later through its buttons: asking
 * for the position or opening the location sheet. A caller that gets false has to call again once
 * there is a place.
 */
import { showSystemAlert } from '@/platform/system-alert';
import { useTranslation } from '@/shell/i18n';
import { useExploreCustomLocation } from '../location/use-custom-location';
import { useLocationPermission } from '../location/use-location-permission';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { useSetBottomSheetVisible } from './location-bar-provider';
import { useAskForPosition } from './use-ask-for-position';

/**
 * Returns a function that tells whether the map can open, for which it needs a place. If there is
 * none, it asks the member.
 */
export function useGetMapPermission() {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { isLocationPermissionAllowed } = useLocationPermission();
  const askForPosition = useAskForPosition();
  const { customLocation } = useExploreCustomLocation();
  const setSheetVisible = useSetBottomSheetVisible();

  // Makes one button of the alert. The choice is tracked before its action runs, and without an
  // action, as for cancelling, tracking is all it does.
  const choice = (key: string, item_selected: string, act?: () => void) => ({
    text: t(key),
    onPress() {
      trackEvent({ name: TRACK_EVENT.SEARCH_MAP_SHARE_LOCATION, args: { item_selected } });
      act?.();
    },
  });

  return function getMapPermission() {
    // A chosen place counts once it has coordinates. While setLocation is still looking them up
    // they are null, so without the permission the alert appears.
    if (isLocationPermissionAllowed || customLocation.coords) return true;
    showSystemAlert(t('share_location'), t('share_location_description'), [
      choice('turn_on_location_button', 'Turn on location', () =>
        askForPosition('turn_on_location'),
      ),
      choice('use_location_bar_button', 'Location Bar', () => setSheetVisible(true)),
      choice('cancel_share_location_button', 'Cancel'),
    ]);
    // Returned while the alert is still open, without waiting for the answer.
    return false;
  };
}
