import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';
import type { OpenMap } from './engine.web';
import { OpenMapContext } from './marker.web';
import type { MapEvents, MapViewComponent, MapViewProps } from './types';

export { MapMarker } from './marker.web';
export type * from './types';

/**
 * `zIndex` creates a stacking context, which keeps the markers below anything that a screen draws
 * over the map.
 */
const filling = { position: 'absolute', inset: 0, zIndex: 0 } as const;

/**
 * Loads the library and opens a map. The returned function closes it, also while it is still
 * loading.
 */
function open(container: HTMLElement, latest: () => MapViewProps, onReady: (map: OpenMap) => void) {
  let map: OpenMap | undefined;
  let isClosed = false;
  const events: Required<MapEvents> = {
    onMapReady: () => map && onReady(map),
    onUnavailable: (reason) => isClosed || latest().onUnavailable?.(reason),
    onRegionChange: (region) => latest().onRegionChange?.(region),
    onRegionChangeComplete: (region, details) => latest().onRegionChangeComplete?.(region, details),
    onPress: (event) => latest().onPress?.(event),
  };
  // The map draws street names only once, so their font must be loaded first.
  const font = document.fonts.load('12px Inter').catch(() => undefined);
  Promise.all([import('./engine.web'), font])
    .then(
      ([{ openMap }]) => {
        const { initialRegion: region, accessibilityLabel: title } = latest();
        if (!isClosed) map = openMap(container, { region, title }, events);
      },
      () => events.onUnavailable('not-loaded'),
    )
    .catch(() => events.onUnavailable('no-webgl'));
  return () => {
    isClosed = true;
    map?.close();
  };
}

export const MapView: MapViewComponent = ({ ref, ...props }) => {
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<OpenMap>();
  const latest = useEffectEvent(() => props);

  useImperativeHandle(ref, () => ({
    getCamera: async () => map?.getCamera() ?? { center: props.initialRegion },
    setCamera: (camera) => map?.setCamera(camera),
    animateCamera: (camera, options) => map?.animateCamera(camera, options),
  }));

  useEffect(
    () => (container.current ? open(container.current, () => latest(), setMap) : undefined),
    [],
  );
  useEffect(() => {
    if (map) latest().onMapReady?.();
  }, [map]);

  return (
    <View style={props.style} testID={props.testID} aria-busy={!map}>
      <div ref={container} style={filling} />
      {map &&
        createPortal(
          <OpenMapContext value={map}>{props.children}</OpenMapContext>,
          map.markerLayer,
        )}
    </View>
  );
};
