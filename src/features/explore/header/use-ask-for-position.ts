import { useTask } from '@/components/hooks';
import { refusesInSilence } from '@/platform/permissions';
import { useLocationPermission } from '../location/use-location-permission';
import { useSetBottomSheetVisible } from './location-bar-provider';

/**
 * Asks for the position when the member wants to be found. Where a refusal shows nothing, the location
 * sheet opens: it tells of the refusal, and takes a place instead.
 */
export function useAskForPosition() {
  const begin = useTask();
  const { requestLocationPermission } = useLocationPermission();
  const setSheetVisible = useSetBottomSheetVisible();

  return async function askForPosition(trackEventLabel: string) {
    const task = begin();
    const isAllowed = await requestLocationPermission({
      shouldOpenSettingsAlert: true,
      trackEventLabel,
    });
    if (!isAllowed && refusesInSilence && task.isInFront()) setSheetVisible(true);
  };
}
