/*
 * Shows the bar with the current search location, and the sheet in which it is changed.
 * LocationBar also asks for the location permission shortly after it appears. Whether the sheet is
 * open lives in the context of location-bar-provider, so other components can open the same sheet.
 * SearchLocation reads that value, and closes the sheet for the back button, the sheet itself and
 * its content.
 */
import { useEffect, useEffectEvent } from 'react';
import { ModalBottomSheet } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import { trackEvent as trackPlainEvent } from '@/shell/reporting';
import { LocationSheet } from '../location/location-sheet';
import { useLocationBar } from '../location/use-location-bar';
import { useLocationPermission } from '../location/use-location-permission';
import { useExploreRadius } from '../state/hooks';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { useBottomSheetVisible, useSetBottomSheetVisible } from './location-bar-provider';

const PERMISSION_DELAY_MS = 700;
/**
 * Title and radius are separate texts side by side, so the gap between them is part of the second
 * one.
 */
const NO_BREAK_SPACE = '\u00a0';

function LocationBar({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('explore_ux');
  const radius = useExploreRadius();
  const {
    isLocationPermissionKnown,
    isLocationPermissionAllowed,
    checkLocationPermission,
    requestLocationPermission,
  } = useLocationPermission();
  const { type, title } = useLocationBar({
    isLocationPermissionAllowed,
    onCheckLocationPermission: checkLocationPermission,
  });
  // Until the permission is known, a prompt to choose a location could be premature, so a neutral
  // label stands in for the title.
  const isUndecided = type === 'choose_location' && !isLocationPermissionKnown;

  // Calls the latest requestLocationPermission without being a dependency of the effect. As a
  // dependency, a function that changes between renders would restart the timer each time.
  const delayedRequestLocationPermission = useEffectEvent(() =>
    requestLocationPermission({ trackEventLabel: 'explore' }),
  );
  // Asks 700 ms after the bar appears, unless the permission is there already or arrives in the
  // meantime. A refusal leaves the value false, so the effect does not run again and the member is
  // not asked twice while the bar stays mounted.
  useEffect(() => {
    if (isLocationPermissionAllowed) return undefined;
    const timer = setTimeout(() => delayedRequestLocationPermission(), PERMISSION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLocationPermissionAllowed]);

  // The title may shrink and the radius may not, so a long place name is cut off before the
  // distance is. The radius is left out for the type 'map', and also when it is missing or 0.
  return (
    <Box
      testID="explore.locationBar"
      accessibilityRole="button"
      accessibilityHint={t('accessibility.subscriber.location_button_hint')}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      minHeight={44}
      pv="xxsmall"
      ph="medium"
      borderTopWidth="small"
      borderColor="elements.lineAndBorders"
    >
      <Icon as={icons.MapPin} size="small" fill="secondary" mr="xxxsmall" />
      <Text.Caption lineHeight="small" fontWeight="medium" numberOfLines={1} flexShrink={1}>
        {isUndecided ? t('location') : title}
      </Text.Caption>
      {radius && type !== 'map' ? (
        <Text.Caption lineHeight="small" color="text.secondary" numberOfLines={1} flexShrink={0}>
          {NO_BREAK_SPACE + t('location.radius', { radius })}
        </Text.Caption>
      ) : null}
      <Icon as={icons.ChevronDown} size="small" ml="xxxsmall" />
    </Box>
  );
}

/** Shows where Explore searches. A press opens the sheet to change that. */
export function SearchLocation() {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const isVisible = useBottomSheetVisible();
  const setVisible = useSetBottomSheetVisible();
  // Ignores its arguments, so it serves both as onClose and as toggleVisibility, which
  // LocationSheet calls with false.
  const close = () => setVisible(false);

  // Screen readers hear the sheet's title from this announcement, made after the sheet is told to
  // open.
  function onPressLocationBar() {
    trackEvent({ name: TRACK_EVENT.EXPLORE_LOCATION_CLICKED });
    setVisible(true);
    accessibility.announce(t('accessibility.subscriber.screen_title'));
  }

  // The back button reports its own event before closing. Closing the sheet in another way goes
  // straight to close and does not send it.
  function handleGoBackButton() {
    trackPlainEvent('locationsheet_backbtn_clicked');
    close();
  }

  return (
    <>
      <LocationBar onPress={onPressLocationBar} />
      <ModalBottomSheet
        size="tall"
        headerTitle={t('location')}
        enableAccessibilityIndicator={false}
        isVisible={isVisible}
        onClose={close}
        onPressLeftIcon={handleGoBackButton}
      >
        <LocationSheet isVisible={isVisible} toggleVisibility={close} />
      </ModalBottomSheet>
    </>
  );
}
