import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import KitMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { Camera, MapMarkerComponent, MapViewComponent } from './types';

export type * from './types';

/** Leaves out keys without a value, which the native side would read as 0. */
const toMove = ({ center, zoom }: Partial<Camera>) => ({
  ...(center && { center: { latitude: center.latitude, longitude: center.longitude } }),
  ...(zoom !== undefined && { zoom }),
});

/**
 * Uses Google's map on both systems: only that one has zoom levels and styles, and tells who moved
 * the camera.
 */
export const MapView: MapViewComponent = ({
  ref,
  onMapReady,
  onUnavailable: _neverOnPhones,
  onRegionChange,
  onRegionChangeComplete,
  onPress,
  ...others
}) => {
  const map = useRef<KitMap>(null);

  useImperativeHandle(ref, () => ({
    getCamera: async () => (await map.current?.getCamera()) ?? { center: others.initialRegion },
    setCamera: (camera) => map.current?.setCamera(toMove(camera)),
    animateCamera: (camera, options) => map.current?.animateCamera(toMove(camera), options),
  }));

  return (
    <KitMap
      {...others}
      ref={map}
      provider={PROVIDER_GOOGLE}
      mapType="standard"
      moveOnMarkerPress={false}
      showsBuildings={false}
      showsCompass={false}
      showsIndoors={false}
      showsMyLocationButton={false}
      showsPointsOfInterests={false}
      toolbarEnabled={false}
      onMapReady={() => onMapReady?.()}
      onRegionChange={(region) => onRegionChange?.(region)}
      onRegionChangeComplete={(region, details) =>
        onRegionChangeComplete?.(region, { isGesture: details?.isGesture ?? false })
      }
      onPress={({ nativeEvent: { action } }) =>
        onPress?.({ action: action === 'marker-press' ? action : 'press' })
      }
    />
  );
};

export const MapMarker: MapMarkerComponent = ({ onPress, onLayout, children, ...others }) => (
  <Marker {...others} onPress={() => onPress?.()}>
    <View collapsable={false} onLayout={onLayout}>
      {children}
    </View>
  </Marker>
);
