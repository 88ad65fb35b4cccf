/*
 * Renders a map with one marker, moves its camera through the ref once the map is ready, then
 * presses the marker.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { type MapHandle, MapMarker, MapView } from '.';

test("a phone's map keeps its zoom when a move names none", async () => {
  const map = createRef<MapHandle>();
  const [onMapReady, onPress] = [jest.fn(), jest.fn()];
  const center = { latitude: 40, longitude: -3 };
  const region = { ...center, latitudeDelta: 0.03, longitudeDelta: 0.03 };
  render(
    <MapView ref={map} initialRegion={region} onMapReady={onMapReady}>
      <MapMarker coordinate={center} testID="marker" onPress={onPress} />
    </MapView>,
  );
  await waitFor(() => expect(onMapReady).toHaveBeenCalled());
  map.current?.setCamera({ zoom: 12 });
  // `region` also carries deltas, but the camera read back must hold just latitude and longitude.
  // The undefined zoom must count as left out, so 12 remains.
  map.current?.animateCamera({ center: region, zoom: undefined }, { duration: 800 });
  expect(await map.current?.getCamera()).toEqual({ center, zoom: 12 });
  await userEvent.press(screen.getByTestId('marker'));
  expect(onPress).toHaveBeenCalledWith();
});
