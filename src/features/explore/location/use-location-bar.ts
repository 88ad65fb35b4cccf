/*
 * Chooses the text that tells the member where the search takes place. The sources are tried in a
 * fixed order: an area from the map, the address of a custom location, then the phone's position
 * or an invitation to choose.
 */
import { useOnForeground } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';
import { useExploreSearchByArea } from '../state/hooks';
import { useExploreCustomLocation } from './use-custom-location';

interface LocationBar {
  type: 'map' | 'custom_location' | 'permission_allowed' | 'choose_location';
  title: string;
}

interface Options {
  isLocationPermissionAllowed: boolean;
  /** Called when the member returns, because they may have changed the permission. */
  onCheckLocationPermission: () => unknown;
}

/** A short text for the place of the search. */
export function useLocationBar({
  isLocationPermissionAllowed,
  onCheckLocationPermission,
}: Options): LocationBar {
  const { t } = useTranslation('explore_ux');
  const area = useExploreSearchByArea();
  const address = useExploreCustomLocation().customLocation?.address;
  useOnForeground(() => onCheckLocationPermission());

  // An area hides a custom location that is still set. A custom location without an address falls
  // through to the permission.
  if (area) return { type: 'map', title: t('map_area') };
  if (address) return { type: 'custom_location', title: address };
  return isLocationPermissionAllowed
    ? { type: 'permission_allowed', title: t('current_location') }
    : { type: 'choose_location', title: t('choose_location') };
}
