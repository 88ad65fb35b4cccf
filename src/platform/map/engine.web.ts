import { Map as KitMap, setWorkerUrl } from 'maplibre-gl';
import { buildConstants } from '../build-constants';
import { addPageStyle } from '../page-style';
import type { Camera, Coordinate, MapEvents, MapHandle, Region } from './types';

export interface OpenMap extends MapHandle {
  /** The element above the streets that holds the markers. Gestures on it move the map. */
  markerLayer: HTMLElement;
  /**
   * Keeps the top left corner of a child of the layer at a coordinate. Returns a function that
   * stops it.
   */
  pin(element: HTMLElement, at: Coordinate): () => void;
  close(): void;
}

/** The part of the library's 70 kB of styles that this map needs. */
const css = `
.maplibregl-map { overflow: clip; -webkit-tap-highlight-color: transparent }
.maplibregl-canvas { position: absolute; top: 0; left: 0; outline-offset: -3px }
.maplibregl-canvas-container { cursor: grab; user-select: none }
.maplibregl-canvas-container, .maplibregl-canvas { touch-action: none }
.maplibregl-canvas-container:active { cursor: grabbing }
.map-markers > * { position: absolute; top: 0; left: 0; pointer-events: none }
.map-markers [role=button]::before { content: ''; position: absolute; inset: -8px }
.maplibregl-ctrl-attrib { position: absolute; right: 0; bottom: 0; padding: 0 4px;
  background: #fffc; font: 10px/16px Inter, sans-serif }
.maplibregl-attrib-empty, .maplibregl-ctrl-attrib-button { display: none }`;

/**
 * The difference between the library's zoom levels and the app's, because its tiles are twice as
 * wide.
 */
const zoomOffset = 1;

/**
 * How far outside the map a marker's position may be while a part of the marker is still visible.
 */
const MARKER_REACH = 48;

const toPair = ({ latitude, longitude }: Coordinate): [number, number] => [longitude, latitude];

const toMove = ({ center, zoom }: Partial<Camera>) => ({
  ...(center && { center: toPair(center) }),
  ...(zoom !== undefined && { zoom: zoom - zoomOffset }),
});

function regionOf(map: KitMap): Region {
  const { lat, lng } = map.getCenter().wrap();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

let isPrepared = false;

function create(container: HTMLElement, region: Region, title = 'Map'): KitMap {
  if (!isPrepared) {
    isPrepared = true;
    addPageStyle(css);
    setWorkerUrl(new URL('maplibre-gl/dist/maplibre-gl-worker.mjs', import.meta.url).href);
  }
  const corner = (side: number) =>
    toPair({
      latitude: region.latitude + (side * region.latitudeDelta) / 2,
      longitude: region.longitude + (side * region.longitudeDelta) / 2,
    });
  const map = new KitMap({
    container,
    style: buildConstants.MAP_STYLE_URL,
    center: toPair(region),
    bounds: [corner(-1), corner(1)],
    attributionControl: { compact: false },
    locale: { 'Map.Title': title },
    renderWorldCopies: false,
    dragRotate: false,
    touchPitch: false,
    maxPitch: 0,
  });
  map.touchZoomRotate.disableRotation();
  map.keyboard.disableRotation();
  return map;
}

function report(map: KitMap, events: Required<MapEvents>) {
  let hasStyle = false;
  let isResizing = false;
  map.on('style.load', () => {
    hasStyle = true;
  });
  // Once its style is loaded, the map works even if a tile is missing.
  map.on('error', () => hasStyle || events.onUnavailable('not-loaded'));
  map.on('load', () => events.onMapReady());
  // The library also reports the end of a move after a change of size.
  map.on('resize', () => {
    isResizing = true;
    queueMicrotask(() => {
      isResizing = false;
    });
  });
  map.on('move', () => events.onRegionChange(regionOf(map)));
  map.on('moveend', ({ originalEvent }) => {
    if (isResizing) return;
    events.onRegionChangeComplete(regionOf(map), { isGesture: originalEvent !== undefined });
  });
  // Only for presses on the map itself: markers stop their clicks.
  map.on('click', () => events.onPress({ action: 'press' }));
}

/**
 * Replaces the library's markers, because each of them adds listeners and frame requests of its
 * own.
 */
function addMarkerLayer(map: KitMap): Pick<OpenMap, 'markerLayer' | 'pin'> {
  const markerLayer = document.createElement('div');
  markerLayer.className = 'map-markers';
  map.getCanvasContainer().append(markerLayer);
  const pins = new Map<HTMLElement, Coordinate>();
  let view = { clientWidth: 0, clientHeight: 0 };
  const isWithin = (at: number, length: number) => at > -MARKER_REACH && at < length + MARKER_REACH;
  const place = (at: Coordinate, element: HTMLElement) => {
    const { x, y } = map.project(toPair(at));
    element.style.transform = `translate(${Math.round(x)}px, ${Math.round(y)}px)`;
    // Otherwise the keyboard could focus a marker off the map, which scrolls the map's frame to it.
    const isInert = !isWithin(x, view.clientWidth) || !isWithin(y, view.clientHeight);
    if (element.inert !== isInert) element.inert = isInert;
  };
  const placeAll = () => {
    // Read once before the markers are moved, because reading in between would repeat the layout.
    const { clientWidth, clientHeight } = map.getContainer();
    view = { clientWidth, clientHeight };
    pins.forEach(place);
  };
  placeAll();
  map.on('move', placeAll);
  return {
    markerLayer,
    pin(element, at) {
      // Hidden if the coordinate is invalid, for which the library would throw.
      element.hidden = !(Math.abs(at.latitude) <= 90 && Number.isFinite(at.longitude));
      if (!element.hidden) {
        pins.set(element, at);
        place(at, element);
      }
      return () => void pins.delete(element);
    },
  };
}

/** Opens a map. Throws in a browser without WebGL. */
export function openMap(
  container: HTMLElement,
  { region, title }: { region: Region; title?: string },
  events: Required<MapEvents>,
): OpenMap {
  const map = create(container, region, title);
  report(map, events);
  return {
    async getCamera() {
      const { latitude, longitude } = regionOf(map);
      return { center: { latitude, longitude }, zoom: map.getZoom() + zoomOffset };
    },
    setCamera: (camera) => void map.jumpTo(toMove(camera)),
    animateCamera: (camera, { duration }) => void map.easeTo({ ...toMove(camera), duration }),
    ...addMarkerLayer(map),
    close: () => map.remove(),
  };
}
