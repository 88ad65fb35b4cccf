/*
 * Joins the map, its buttons and the cards, and turns what the member does there into searches.
 * Markers and cards share one selection, kept by id. A drag is just remembered until the button is
 * pressed; that button and the return to the current position then both write a new place into the
 * query variables. A map failure replaces the whole view, and with location permission nothing is
 * drawn while the position is pending.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useWhileOffline } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import type { MapFailure, MapHandle, Region } from '@/platform/map';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useAppDispatch } from '@/store';
import { useAskForPosition } from '../header/use-ask-for-position';
import { beginChoice } from '../location/choose-location';
import {
  getInitialRegion,
  getSearchLocation,
  getVisibleMapBounds,
  ZOOM_TO_RESET,
} from '../location/map-region';
import { useExploreCustomLocation } from '../location/use-custom-location';
import { useExplorePosition } from '../location/use-geolocation';
import { useLocationPermission } from '../location/use-location-permission';
import type { Widget } from '../query/types';
import { useExploreWidgets } from '../query/use-explore-widgets';
import { useExploreSearchByArea } from '../state/hooks';
import { setVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { FooterMap } from './footer-map';
import { type MapItem, mapItemsOf } from './items';
import type { MarkerPress } from './map-points';
import { MapUnavailable } from './map-unavailable';
import { RegionMap } from './region-map';
import { LoadingButton, SearchButton } from './top-buttons';
import { useCamera } from './use-camera';

interface SearchMapProps {
  widget?: Widget;
  centerInResults: boolean;
}

export function SearchMap({ widget, centerInResults }: SearchMapProps) {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { loading, error } = useExploreWidgets();
  const { isLocationPermissionAllowed } = useLocationPermission();
  const askForPosition = useAskForPosition();
  const { customLocation, resetCustomLocation } = useExploreCustomLocation();
  const searchByArea = useExploreSearchByArea();
  const position = useExplorePosition();
  const items = mapItemsOf(widget);

  const mapRef = useRef<MapHandle>(null);
  const carouselRef = useRef<FlatList<MapItem>>(null);
  // Holds where the last gesture ended, not where the camera moved by itself. It is a ref because
  // storing it needs no new render.
  const draggedTo = useRef<Region>(undefined);
  const { handleMapReady, animateToRegion } = useCamera(mapRef, position, items);
  /** Whether the map was moved since the last search. */
  const [isActive, setActive] = useState(false);
  const [failure, setFailure] = useState<MapFailure>();

  // Clearing the failure mounts the map again. The hook is switched on for 'not-loaded' alone, as
  // the other reasons don't depend on a reload here.
  useWhileOffline(failure === 'not-loaded', { reload: () => setFailure(undefined) });

  // An id and not an index, because after another search the index belongs to another partner.
  const [selectedId, setSelectedId] = useState<string>();
  // -1 means that nothing is selected or that the partner is no longer among the results, and both
  // become null. With B selected, the items A, B give 1; after a search that returns B, C it is 0,
  // and with C alone it is null.
  const selectedAt = items.findIndex(({ id }) => id === selectedId);
  const currentIndex = selectedAt < 0 ? null : selectedAt;
  // An index outside the list has no id, so it clears the selection.
  const setCurrentIndex = (index: number) => setSelectedId(items[index]?.id);
  // Holds the index of a pressed marker until the footer calls `onReached`. The selection stays
  // after that.
  const [pressedIndex, setPressedIndex] = useState<number>();

  // Runs once on mounting, whether or not the map itself can be drawn yet.
  useEffect(() => {
    PerformanceTraces.stopTracing(EXPLORE_TRACE_KEYS.STATIC_MAP_CLICKED);
  }, []);

  const shared = { user_location_shared: isLocationPermissionAllowed };

  function handleRegionChangeComplete(region: Region, { isGesture }: { isGesture: boolean }) {
    if (isGesture) draggedTo.current = region;
    setActive(isGesture);
    // `isActive` still has its value from before this move, because `setActive` takes effect with
    // the next render. So the first camera move after a drag hides the button without an event,
    // while the next one is tracked.
    if (!isGesture && isActive) return;
    trackEvent({
      name: TRACK_EVENT.MAP_INTERACTED,
      args: { ...shared, scroll: !isGesture, zoom: false },
    });
  }

  // Sends no request itself but writes the query variables. The place may be missing or null, and
  // then both coordinates are passed on as undefined.
  function searchAround(
    place?: { latitude: number; longitude: number } | null,
    visibleMapBounds?: string[],
  ) {
    const searchLocation = getSearchLocation([place?.latitude, place?.longitude]);
    // Also ends the wait for a place that was being looked up: that look-up no longer does.
    dispatch(setVariables({ searchLocation, visibleMapBounds, forceLoading: false }));
  }

  function handleSearchPress() {
    const region = draggedTo.current;
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.MAP_SEARCH_THIS_AREA_CLICKED);
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.LOAD_MAP_BY_SEARCH_THIS_AREA_V2);
    // Gives one text such as '52.5,13.4', with the latitude first.
    const search_location = [region?.latitude, region?.longitude].join(',');
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: { label: 'search_this_area', search_location, ...shared },
    });
    // Starting a new choice outdates a position that `backToCurrentLocation` may still be waiting
    // for, so that it can't replace this search when it arrives.
    beginChoice();
    resetCustomLocation();
    setActive(false);
    searchAround(region, getVisibleMapBounds(region));
  }

  async function backToCurrentLocation() {
    const name = TRACK_EVENT.FLOAT_BUTTON_CURRENT_LOCATION;
    // Without permission the press asks for it under the same event name, and nothing below runs.
    if (!isLocationPermissionAllowed) return askForPosition(name);
    trackEvent({ name });
    // Must be taken before the wait. If the member searches an area in the meantime, `isLatest`
    // returns false and the late position is dropped, with the selection and the chosen place left
    // as they are.
    const isLatest = beginChoice();
    const here = await position.refreshGeolocation();
    if (!isLatest()) return;
    // The selection, the remembered drag and the chosen place belong to the earlier search, so
    // they are dropped before the new one.
    setSelectedId(undefined);
    draggedTo.current = undefined;
    resetCustomLocation();
    searchAround(here);
  }

  function onMarkerPress({ index, lat, lon, isZoomOut }: MarkerPress & { isZoomOut: boolean }) {
    setCurrentIndex(index);
    setPressedIndex(index);
    // The index fits the cards because they show the same items. Without animation the cards in
    // between don't pass by.
    carouselRef.current?.scrollToIndex({ index, animated: false });
    // Among dots the press moves closer to the partner; among pins the camera stays where it is.
    if (isZoomOut) animateToRegion(lat, lon, ZOOM_TO_RESET);
  }

  // These returns stand after the hooks, which React needs in the same order in each render.
  if (failure) return <MapUnavailable reason={failure} />;
  // The map takes its initial region when it mounts. Mounted before the position is settled, it
  // would start without it.
  if (isLocationPermissionAllowed && position.isPending) return null;

  const { geolocation } = position;
  return (
    <Box flex={1}>
      <RegionMap
        ref={mapRef}
        items={items}
        currentIndex={currentIndex}
        initialRegion={getInitialRegion({
          searchByArea,
          centerInResults,
          items,
          customLocation,
          geolocation,
        })}
        onMapReady={handleMapReady}
        onUnavailable={setFailure}
        onRegionChangeComplete={handleRegionChangeComplete}
        onPressMarker={onMarkerPress}
        onPress={({ action }) => action !== 'marker-press' && setSelectedId(undefined)}
      />
      {loading && <LoadingButton />}
      <SearchButton
        isActive={isActive}
        onPress={handleSearchPress}
        loading={loading}
        error={error}
      />
      <FooterMap
        items={items}
        widget={widget}
        currentIndex={currentIndex}
        setCurrentIndex={setCurrentIndex}
        pressedIndex={pressedIndex}
        onReached={() => setPressedIndex(undefined)}
        carouselRef={carouselRef}
        backToCurrentLocation={backToCurrentLocation}
        loading={loading}
        error={error}
      />
    </Box>
  );
}
