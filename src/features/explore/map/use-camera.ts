/*
 * Moves the camera when the map becomes ready, when the place of the search changes, and to the
 * first result if the member's position can't be found. At the start a search place goes before
 * the member's position, and a custom place leaves the map at its initial region. A ready flag
 * lets the start run once and holds back animations until then.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Coordinate, MapHandle } from '@/platform/map';
import {
  CAMERA_ANIMATION_TIME,
  getInitialRegion,
  hasSearchLocation,
  INITIAL_ZOOM,
  isSearchLocationCurrentLocation,
  ZOOM_TO_RESET,
} from '../location/map-region';
import { useExploreCustomLocation } from '../location/use-custom-location';
import type { useExplorePosition } from '../location/use-geolocation';
import { useExploreSearchLocation } from '../state/hooks';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import type { MapItem } from './items';

/** The map's first region, and its moves to the place of the search. */
export function useCamera(
  mapRef: RefObject<MapHandle | null>,
  { geolocation, refreshGeolocation }: ReturnType<typeof useExplorePosition>,
  items: readonly MapItem[],
) {
  const { trackEvent } = useTrackEvent();
  const searchLocation = useExploreSearchLocation();
  const { coords: customCoords } = useExploreCustomLocation().customLocation;
  // While this is false `animateToRegion` does nothing. A search place set before then isn't lost,
  // because `handleMapReady` reads it.
  const isReady = useRef(false);
  const [isLost, setLost] = useState(false);

  async function adjustCameraZoom({ latitude, longitude }: Coordinate) {
    // Read before the camera is set, because the map's own first zoom is being checked. Without a
    // zoom nothing is tracked.
    const zoom = (await mapRef.current?.getCamera())?.zoom;
    // Rounding forgives small differences: if INITIAL_ZOOM were 14, then 13.6 would pass and 13.4
    // would be tracked.
    if (zoom && Math.round(zoom) < INITIAL_ZOOM) {
      trackEvent({
        name: TRACK_EVENT.WRONG_INITIAL_ZOOM,
        args: { expected: INITIAL_ZOOM, got: zoom },
      });
    }
    // The map may have gone during the wait, so the ref is checked again.
    mapRef.current?.setCamera({ zoom: INITIAL_ZOOM, center: { latitude, longitude } });
  }

  function animateToRegion(latitude: number, longitude: number, zoom?: number) {
    if (!isReady.current) return;
    mapRef.current?.animateCamera(
      { center: { latitude, longitude }, zoom },
      { duration: CAMERA_ANIMATION_TIME },
    );
  }

  async function centerCurrentLocation() {
    const position = await refreshGeolocation();
    if (position) await adjustCameraZoom(position);
    else setLost(true);
  }

  function handleMapReady() {
    // A repeated ready event would otherwise move the map away from where the member has taken it.
    if (isReady.current) return;
    isReady.current = true;
    const report = (type: string) =>
      trackEvent({ name: TRACK_EVENT.SEARCH_MAP_INTERACTED, args: { type } });
    report('first_render');
    if (hasSearchLocation(searchLocation)) {
      void adjustCameraZoom({ latitude: searchLocation[0], longitude: searchLocation[1] });
      report('has_custom_location');
    } else if (!customCoords) {
      void centerCurrentLocation();
      report('no_custom_location');
    }
  }

  const followSearch = useEffectEvent(() => {
    if (!hasSearchLocation(searchLocation)) return;
    const isHere = isSearchLocationCurrentLocation({ searchLocation, geolocation });
    // A zoom is set for the member's own position alone; for other places none is passed.
    animateToRegion(searchLocation[0], searchLocation[1], isHere ? ZOOM_TO_RESET : undefined);
  });
  // The search place is the one dependency. The effect event reads the latest position, but a new
  // position doesn't move the map.
  useEffect(() => followSearch(), [searchLocation]);

  // Without a position and a place the map would show the ocean, so it moves to the first result.
  const showResults = useEffectEvent(() => {
    const region = getInitialRegion({ centerInResults: true, items });
    // A search place that was set in the meantime wins over the results.
    if (!region.latitude || hasSearchLocation(searchLocation)) return;
    void adjustCameraZoom(region);
  });
  const firstId = items[0]?.id;
  // The position can fail before or after the results arrive, so both are watched. Using the id
  // means that a new list with the same first partner doesn't move the map again.
  useEffect(() => {
    if (isLost && firstId) showResults();
  }, [isLost, firstId]);

  return { handleMapReady, animateToRegion };
}
