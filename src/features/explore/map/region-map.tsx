/*
 * Wraps the platform's map with the app's style, the result markers and the zoom state that they
 * depend on. After each finished move the region and the measured width decide between pins and
 * dots. That state goes to the markers and is also reported with a press.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/design-system/kit';
import { MapView, type MapViewProps } from '@/platform/map';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import type { MapItem } from './items';
import { MapPoints, type MarkerPress, RENDER_ALL_LOCATIONS } from './map-points';
import { mapStyle } from './map-style';
import { isZoomedOut } from './zoom';

interface RegionMapProps extends MapViewProps {
  items: readonly MapItem[];
  currentIndex: number | null;
  onPressMarker: (press: MarkerPress & { isZoomOut: boolean }) => void;
}

/** The map with the results: as pins, or as dots when zoomed out. */
export function RegionMap({
  items,
  currentIndex,
  onPressMarker,
  onRegionChangeComplete,
  ...map
}: RegionMapProps) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  // Until the first layout this is 0. The zoom in `isZoomedOut` is then minus infinity, so the
  // height of the region alone decides.
  const [width, setWidth] = useState(0);
  const [isZoomOut, setZoomOut] = useState(false);
  const [areMarkersDue, setMarkersDue] = useState(false);

  // The wait counts from mounting, and once due the markers stay due. Closing the map earlier
  // clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => setMarkersDue(true), RENDER_ALL_LOCATIONS);
    return () => clearTimeout(timer);
  }, []);

  // `isZoomOut` is the state before the press moves the camera, both for the caller and in the
  // event.
  function handlePressMarker({ index, lat, lon }: MarkerPress) {
    onPressMarker({ index, lat, lon, isZoomOut });
    trackEvent({
      name: TRACK_EVENT.EXPLORE_SEARCH_MAP_MARKER_CLICKED,
      args: { lat, lon, isZoomOut },
    });
  }

  // In MapView the passed props come first, so a caller can't replace the style or the handlers
  // set here.
  return (
    <Box flex={1} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <MapView
        {...map}
        testID="map-view-search-map"
        accessibilityLabel={t('search_map.title')}
        style={styles.fill}
        customMapStyle={mapStyle}
        showsUserLocation={os === 'android'}
        onRegionChangeComplete={(region, details) => {
          // The caller hears of the move before the zoom state changes. As this runs when a move
          // has ended, pins and dots don't swap in the middle of a pinch.
          onRegionChangeComplete?.(region, details);
          setZoomOut(isZoomedOut(region, width));
        }}
      >
        <MapPoints
          isDue={areMarkersDue}
          items={items}
          breakPoint={isZoomOut}
          currentIndex={currentIndex}
          handlePressMarker={handlePressMarker}
        />
      </MapView>
    </Box>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
