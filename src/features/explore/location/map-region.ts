/*
 * Turns positions from several sources into the region a map shows, and a region back into the
 * edges of a search. `getInitialRegion` picks one source by precedence and hands it to
 * `getRegion`, which adds the default height and width. Unusable coordinates become 0, and later
 * checks read 0 as "no position". Nothing is stored here; a missing location or region is reported
 * as a warning event instead of thrown.
 */
import { isRecord } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { TRACK_EVENT } from '../tracking/events';

export const LATITUDE_DELTA_DEFAULT = 0.03;
export const LONGITUDE_DELTA_DEFAULT = 0.03;
/** From this height on, in degrees, the map counts as zoomed out. */
export const LATITUDE_DELTA_BREAKPOINT = 0.05;
export const INITIAL_ZOOM = 14;
export const ZOOM_TO_RESET = 14;
export const CAMERA_ANIMATION_TIME = 800;
export const CTA_HEIGHT = 96;

interface Point {
  latitude: number;
  longitude: number;
}

export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

interface Located {
  location?: unknown;
}

export const getRegion = (point?: Partial<Point> | null): Region => ({
  latitude: point?.latitude ?? 0,
  longitude: point?.longitude ?? 0,
  latitudeDelta: LATITUDE_DELTA_DEFAULT,
  longitudeDelta: LONGITUDE_DELTA_DEFAULT,
});

/**
 * Text coordinates are converted, so "12.5" becomes 12.5, while anything that isn't a number ends
 * as 0 instead of NaN.
 */
function pointOf(item?: Located): Point {
  const { lat, lon } = isRecord(item?.location) ? item.location : { lat: 0, lon: 0 };
  return { latitude: Number(lat) || 0, longitude: Number(lon) || 0 };
}

export function getItemCoordinate(facility: Located): Point {
  if (!facility.location) {
    trackEvent(TRACK_EVENT.EXPLORE_WARNING, {
      origin: 'getItemCoordinate',
      message: 'Facility does not have location',
      data: { facility },
    });
  }
  return pointOf(facility);
}

/**
 * Exactly two numbers pass; their range isn't checked. `getInitialRegion` reads them as latitude,
 * then longitude.
 */
export const hasSearchLocation = (value: unknown): value is [number, number] =>
  Array.isArray(value) && value.length === 2 && value.every((each) => typeof each === 'number');

export const getSearchLocation = (value: unknown): number[] =>
  hasSearchLocation(value) ? value : [];

interface RegionSources {
  searchByArea?: readonly number[];
  centerInResults?: boolean;
  items?: readonly Located[];
  customLocation?: { coords: Point | null } | null;
  geolocation?: Point | null;
}

export function getInitialRegion(sources: RegionSources): Region {
  const { searchByArea, centerInResults, items, customLocation, geolocation } = sources;
  if (hasSearchLocation(searchByArea)) {
    return getRegion({ latitude: searchByArea[0], longitude: searchByArea[1] });
  }
  // Without items this is 0, 0, so the check below fails and the next source is used, just as for
  // a first item without a location.
  const first = pointOf(items?.[0]);
  if (centerInResults && first.latitude && first.longitude) return getRegion(first);
  // A custom location whose `coords` are null falls through to the phone's position. If that is
  // missing too, the region is centred on 0, 0.
  return getRegion(customLocation?.coords ?? geolocation);
}

/** The map's edges in the order of the search: north, west, south, east. */
export function getVisibleMapBounds(region?: Region | null) {
  if (!region?.latitude || !region.longitude) {
    trackEvent(TRACK_EVENT.EXPLORE_WARNING, {
      origin: 'getVisibleMapBounds',
      message: 'Region is not defined',
      data: { region },
    });
    return undefined;
  }
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // Half of each delta lies on either side of the centre: latitude 40 with a delta of 0.03 gives
  // "40.015" and "39.985".
  return [
    latitude + latitudeDelta / 2,
    longitude - longitudeDelta / 2,
    latitude - latitudeDelta / 2,
    longitude + longitudeDelta / 2,
  ].map(String);
}

export function isSearchLocationCurrentLocation(places: {
  searchLocation?: readonly number[];
  geolocation?: Point | null;
}) {
  const { searchLocation = [], geolocation } = places;
  if (!geolocation) return false;
  // The comparison is exact, so a position that has moved even slightly no longer matches.
  return geolocation.latitude === searchLocation[0] && geolocation.longitude === searchLocation[1];
}
