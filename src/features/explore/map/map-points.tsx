/*
 * Draws the results and the member's position as markers on the map. A result with a coordinate
 * becomes a marker whose look follows from the selection and the zoom, and a press hands back its
 * index and coordinate. The result markers wait for `isDue`, while the member's position doesn't.
 * The layout of the last result marker ends the traces that measure loading the map.
 */
import { memo, useEffect, useState } from 'react';
import { ANIMATION_DURATION } from '@/components/sliding-layer';
import { MapMarker } from '@/platform/map';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { getItemCoordinate } from '../location/map-region';
import { useExplorePosition } from '../location/use-geolocation';
import type { MapItem } from './items';
import { IconUserLocation, MarkerIcon, type MarkerKind } from './marker-icons';

/**
 * Markers are drawn shortly before the map has faded in, so that they don't disturb the animation.
 */
export const RENDER_ALL_LOCATIONS = ANIMATION_DURATION - 100;
/**
 * The time a marker gets to draw a new look before tracking stops. If it were too short, the old
 * look could stay on the map.
 */
const REDRAW_MS = 100;
const CENTRE = { x: 0.5, y: 0.5 };

export interface MarkerPress {
  index: number;
  lat: number;
  lon: number;
}

interface MarkerPointProps extends MarkerPress {
  name?: string;
  type: MarkerKind;
  onPressMaker: (press: MarkerPress) => void;
  onLayout?: () => void;
}

const MarkerPoint = memo(function MarkerPoint(props: MarkerPointProps) {
  const { index, lat, lon, name, type, onPressMaker, onLayout } = props;
  // Phones draw a tracked marker again in every frame, so `tracksViewChanges` is on only while it
  // changes.
  const [paintedType, setPaintedType] = useState<MarkerKind>();
  // At first `paintedType` is undefined, so it differs from `type` and tracking is on; after 100
  // ms they are equal and it goes off. When 'default' becomes 'selected' they differ again for
  // another 100 ms. A further change within that time restarts the wait.
  useEffect(() => {
    const timer = setTimeout(() => setPaintedType(type), REDRAW_MS);
    return () => clearTimeout(timer);
  }, [type]);

  return (
    <MapMarker
      testID="marker-item"
      accessibilityLabel={name}
      coordinate={{ latitude: lat, longitude: lon }}
      anchor={CENTRE}
      zIndex={type === 'selected' ? 3 : 2}
      tracksViewChanges={paintedType !== type}
      onPress={() => onPressMaker({ index, lat, lon })}
      onLayout={onLayout}
    >
      <MarkerIcon type={type} />
    </MapMarker>
  );
});

interface MapPointsProps {
  items: readonly MapItem[];
  /** Whether the map is zoomed out. */
  breakPoint: boolean;
  currentIndex: number | null;
  handlePressMarker: (press: MarkerPress) => void;
}

/**
 * The selection wins over the zoom, so the selected result stays a pin among dots. With
 * `currentIndex` 2 and `breakPoint` true, index 2 gives 'selected' and index 3 gives 'collapsed'.
 * Null equals no index.
 */
function getIconName(index: number, currentIndex: number | null, breakPoint: boolean): MarkerKind {
  if (index === currentIndex) return 'selected';
  return breakPoint ? 'collapsed' : 'default';
}

/**
 * A load can have begun in several ways, and the marker doesn't know which, so the three traces
 * are ended together.
 */
function stopLoadTraces() {
  PerformanceTraces.stopTraces([
    EXPLORE_TRACE_KEYS.LOAD_MAP_BY_BANNER_V2,
    EXPLORE_TRACE_KEYS.LOAD_MAP_BY_ICON_V2,
    EXPLORE_TRACE_KEYS.LOAD_MAP_BY_SEARCH_THIS_AREA_V2,
  ]);
}

function MapPointItem({ items, breakPoint, currentIndex, handlePressMarker }: MapPointsProps) {
  // The index is taken before filtering, so it still counts the full list. If the second of three
  // items has no coordinate, the third keeps index 2 although it is the second marker drawn.
  const points = items
    .map((item, index) => ({ item, index, ...getItemCoordinate(item) }))
    .filter(({ latitude, longitude }) => latitude && longitude);

  // `place` counts just the drawn markers, so the last of them ends the traces even when later
  // items have no coordinate.
  return points.map(({ item, index, latitude, longitude }, place) => (
    <MarkerPoint
      key={item.id}
      index={index}
      lat={latitude}
      lon={longitude}
      name={item.name ?? undefined}
      type={getIconName(index, currentIndex, breakPoint)}
      onPressMaker={handlePressMarker}
      onLayout={place === points.length - 1 ? stopLoadTraces : undefined}
    />
  ));
}

/**
 * The member's position. While it is unknown, the next check of the watch follows in a few seconds.
 */
function MapPointUserLocation() {
  const { t } = useTranslation('explore_ux');
  const { geolocation } = useExplorePosition({ watch: true });
  if (!geolocation) return null;
  return (
    <MapMarker
      testID="user-location"
      accessibilityLabel={t('search_map.your_position')}
      coordinate={{ latitude: geolocation.latitude, longitude: geolocation.longitude }}
      anchor={CENTRE}
      tracksViewChanges={false}
    >
      <IconUserLocation />
    </MapMarker>
  );
}

export function MapPoints({ isDue, ...points }: MapPointsProps & { isDue: boolean }) {
  return (
    <>
      {isDue && <MapPointItem {...points} />}
      <MapPointUserLocation />
    </>
  );
}
