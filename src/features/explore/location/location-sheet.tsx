/*
 * Lets the member search for a place by name or use the phone's position. Typed text becomes a
 * search after a short pause, and its predictions take the place of the row for the current
 * position. Choosing a place starts the look-up and closes the sheet without waiting for it, while
 * the current position closes it once the search has moved there. Both go through choose-location,
 * where the latest choice wins.
 */
import { type ElementType, useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { useAccessibility } from '@/components/hooks';
import { ModalBottomSheet } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text, ThemeProvider, v3theme } from '@/design-system/kit';
import { AboveKeyboard } from '@/platform/above-keyboard';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { LocationType, setLocation, setMapLocation } from './choose-location';
import { type Prediction, useGooglePlacesApi } from './place-search';
import { SearchHeader } from './search-header';
import { useExplorePosition } from './use-geolocation';
import { useLocationPermission } from './use-location-permission';

/**
 * Each key restarts this wait, so typing three letters 100 ms apart leads to one search, 300 ms
 * after the last.
 */
const TYPING_PAUSE = 300;
/** How long the keyboard takes to close; the sheet closes after it. */
const CLOSE_DELAY = 300;

interface LocationItemProps {
  title: string;
  subtitle?: string;
  icon?: ElementType;
  onPress: () => void;
}

/**
 * The row is read out as one label: "Main Street, Springfield" with a subtitle, or the title alone
 * without one, so no stray comma is left.
 */
function LocationItem({ title, subtitle, icon, onPress }: LocationItemProps) {
  const { t } = useTranslation('explore_ux');
  return (
    <ModalBottomSheet.ListItem
      divided
      accessibilityRole="button"
      accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
      accessibilityHint={t('accessibility.subscriber.location_button_hint')}
      onPress={onPress}
    >
      <Box height={24} justifyContent="center" mr="xsmall">
        <Icon as={icon ?? icons.MapPin} size="small" fill="secondary" />
      </Box>
      <Box flex={1}>
        <Text.Body1 bold numberOfLines={2}>
          {title}
        </Text.Body1>
        {Boolean(subtitle) && (
          <Text.Caption color="text.secondary" numberOfLines={2} mt="xxxsmall">
            {subtitle}
          </Text.Caption>
        )}
      </Box>
    </ModalBottomSheet.ListItem>
  );
}

/**
 * Explains under the title why the position is needed, as long as the permission is not given.
 */
function CurrentLocation(props: { askLocationPermission: boolean; onPress: () => void }) {
  const { t } = useTranslation('explore_ux');
  return (
    <LocationItem
      icon={icons.Location}
      title={t('button_current_location')}
      subtitle={props.askLocationPermission ? t('share_location_info') : undefined}
      onPress={props.onPress}
    />
  );
}

/**
 * The status role marks a live region, so that a screen reader can tell of the message without
 * moving to it.
 */
function Notice({ children }: { children: string }) {
  return (
    <Text.Body2 color="text.secondary" textAlign="center" p="large" role="status">
      {children}
    </Text.Body2>
  );
}

interface LocationSheetProps {
  isVisible: boolean;
  toggleVisibility: (isVisible: boolean) => void;
}

/** The content of the sheet in which the member chooses where to search. */
export function LocationSheet({ isVisible, toggleVisibility }: LocationSheetProps) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { refreshGeolocation } = useExplorePosition();
  const { isLocationPermissionAllowed, isLocationPermissionRefused, requestLocationPermission } =
    useLocationPermission();
  const hasScreenReader = useAccessibility('screenReader');
  // Follows each key and feeds the input, while `searched` trails behind it and feeds the query.
  // Searching by `typed` directly would start a query per letter.
  const [typed, setTyped] = useState('');
  const [searched, setSearched] = useState('');
  const { predictions, foundNothing, hasFailed } = useGooglePlacesApi({
    input: searched,
    isVisible,
  });

  // Tracks a view when the sheet becomes visible, not when this content mounts, which may happen
  // while the sheet is still closed.
  useEffect(() => {
    if (isVisible) trackEvent({ name: TRACK_EVENT.PV_SEARCH_LOCATION });
  }, [isVisible, trackEvent]);

  // Clearing the text also takes effect after the pause, so the old predictions can stay that
  // long.
  useEffect(() => {
    const timer = setTimeout(() => setSearched(typed), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [typed]);

  // Sends the keyboard away first and closes the sheet 300 ms later, so the two do not move at the
  // same time.
  function close() {
    Keyboard.dismiss();
    setTimeout(() => toggleVisibility(false), CLOSE_DELAY);
  }

  // Starts the choice, closes the sheet and reports the press. The position in the list counts
  // from 0.
  function choosePlace(place: Prediction, index: number) {
    // Called by setLocation once the coordinates are there, possibly after the sheet has closed.
    // It keeps the search text from the moment of the press. If the look-up fails or a later
    // choice overtakes it, this event is not sent.
    const reportFound = (coords: number[]) =>
      trackEvent({
        name: TRACK_EVENT.SEARCH_REFINED,
        args: {
          label: 'location sheet',
          location_searched: searched,
          geolocation_returned: JSON.stringify(coords),
          location_type: LocationType.SEARCHED_LOCATION,
        },
      });
    // Not awaited: setLocation shows the name of the place at once, so the sheet need not stay
    // open for the coordinates.
    void dispatch(setLocation(place, reportFound));
    close();
    // Sent for each press, whatever comes of the look-up. suggestion_term is the text in the
    // input, which can be newer than the text that the predictions belong to.
    trackEvent({
      name: TRACK_EVENT.GEO_AUTOCOMPLETE_ITEM_CLICKED,
      args: {
        item_selected: place.title,
        item_position: index,
        autocomplete_id: place.id,
        suggestion_term: typed,
      },
    });
  }

  // Without the permission a press just asks for it: the sheet stays open, and the position is not
  // taken in the same go. With it, setMapLocation gets the promise and not its result, so the
  // choice counts from the press. If the member picks a place while the position is being found,
  // that place wins, and the late position is dropped.
  async function chooseCurrentLocation() {
    if (!isLocationPermissionAllowed) {
      void requestLocationPermission({
        trackEventLabel: 'search_location',
        shouldOpenSettingsAlert: true,
      });
    } else if (await dispatch(setMapLocation(refreshGeolocation()))) {
      // Reached when the search really moved to the position. If another choice or a sign-out came
      // first, the sheet is left alone and no event is sent.
      close();
      trackEvent({ name: TRACK_EVENT.LOCATIONSHEET_CURRENTBTN_CLICKED });
    }
  }

  // After a refusal browsers don't ask again, so a message replaces the row that would do nothing.
  const isLeftWithoutPosition = isLocationPermissionRefused && !searched;

  // The row for the current position shows while there are no predictions, which includes a search
  // that found nothing or failed, so there is still something to choose below the input. With taps
  // set to "handled", the first tap on a row counts even while the keyboard is open, instead of
  // just closing it.
  return (
    <ThemeProvider theme={v3theme}>
      <AboveKeyboard enabled={os === 'android'} style={styles.fill}>
        <Box ph="medium" pt="small" pb="xxsmall">
          <SearchHeader
            testID="location-search"
            inputValue={typed}
            placeholder="accessibility.subscriber.input_search"
            accessibilityHint="accessibility.subscriber.input_search_hint"
            shouldTrackGeoSearchEvent
            startWithKeyboardActive={!hasScreenReader}
            onChangeText={setTyped}
          />
        </Box>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          {predictions.length === 0 && (
            <CurrentLocation
              askLocationPermission={!isLocationPermissionAllowed}
              onPress={chooseCurrentLocation}
            />
          )}
          {predictions.map((place, index) => (
            <LocationItem
              key={place.id}
              title={place.title}
              subtitle={place.subtitle}
              onPress={() => choosePlace(place, index)}
            />
          ))}
          {foundNothing && <Notice>{t('location.no_places')}</Notice>}
          {hasFailed && <Notice>{t('search_map_feedbacks.sorry_something_went_wrong')}</Notice>}
          {isLeftWithoutPosition && <Notice>{t('location.no_access')}</Notice>}
        </ScrollView>
      </AboveKeyboard>
    </ThemeProvider>
  );
}

/**
 * Lets the content take the full height of the sheet, so that the list scrolls in what the input
 * leaves free.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
