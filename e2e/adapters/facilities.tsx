/*
 * Gives the browser tests one object with the platform modules of single features and a few
 * functions that draw a scene for those that need one. The scenes go through `show` into the one
 * root that the caller hands over, so a new scene takes the place of the last. What a test needs
 * afterwards, such as a ref or a record of events, is returned by the drawing function.
 */
import { createRef, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import type { Root } from 'react-dom/client';
import { Text, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { calendar } from '@/platform/calendar';
import { BarcodeDrawing, QrDrawing } from '@/platform/codes';
import { DatePicker, type DatePickerProps } from '@/platform/date-picker';
import { AlarmPermission } from '@/platform/exact-alarms';
import { TimeToFullDisplay } from '@/platform/full-display';
import { googleSignIn } from '@/platform/google-account';
import { type Coordinate, type MapHandle, MapMarker, MapView } from '@/platform/map';
import { InstagramShareModule, sharePicture } from '@/platform/picture-share';
import { placeSearch } from '@/platform/place-search';
import { onScreenshot } from '@/platform/screenshots';
import { stepsClient } from '@/platform/steps';
import { InAppReviewModule } from '@/platform/store-review';
import { PictureArea, type PictureAreaHandle } from '@/platform/view-picture';

/**
 * The drawing is 28 points wide and high and is anchored at its centre, so a marker's left edge
 * lies 14 points left of its place.
 */
const pin = (
  <Svg width={28} height={28} viewBox="0 0 28 28">
    <Path d="M14 27C8 20 4 16 4 11a10 10 0 0 1 20 0c0 5-4 9-10 16z" fill="#034036" />
    <Circle cx={14} cy={11} r={4} fill="#DCFF79" />
  </Svg>
);

/** The facilities of single features, with small screens for those that draw something. */
export function facilities(root: Root) {
  // `flushSync` has the scene in the document and its refs set before `show` returns; with a plain
  // `render` the callers could get a ref that is still null.
  const show = (scene: ReactNode) => flushSync(() => root.render(scene));

  function showMap(centre: Coordinate) {
    const map = createRef<MapHandle>();
    const heard: string[] = [];
    // Renders the same `MapView` at the same place in the tree, so React keeps the map and updates
    // its markers. The coordinates are the keys, so two equal places would collide.
    const showMarkers = (places: readonly Coordinate[]) =>
      show(
        <MapView
          ref={map}
          style={{ width: window.innerWidth, height: window.innerHeight }}
          initialRegion={{ ...centre, latitudeDelta: 0.03, longitudeDelta: 0.03 }}
          onMapReady={() => heard.push('ready')}
          onUnavailable={(reason) => heard.push(reason)}
          onRegionChangeComplete={(_, { isGesture }) => heard.push(isGesture ? 'dragged' : 'moved')}
          onPress={({ action }) => heard.push(action)}
        >
          {places.map((place, index) => (
            <MapMarker
              key={`${place.latitude} ${place.longitude}`}
              coordinate={place}
              anchor={{ x: 0.5, y: 0.5 }}
              accessibilityLabel={`Gym ${index}`}
              testID="marker"
              onPress={() => heard.push(`marker ${index}`)}
              onLayout={() => index === places.length - 1 && heard.push('laid out')}
            >
              {pin}
            </MapMarker>
          ))}
        </MapView>,
      );
    // Creates the map without markers, which lets a test wait for `ready` before it adds any.
    showMarkers([]);
    return { map, heard, showMarkers };
  }

  const showCodes = (value: string) =>
    show(
      <View testID="codes" style={{ padding: 20, gap: 20, backgroundColor: 'white' }}>
        <BarcodeDrawing value={value} height={64} moduleWidth={1.25} />
        <QrDrawing value={value} size={124} quietZone={4} />
      </View>,
    );

  /** Draws a code off the screen, where cards for sharing are drawn. */
  function showCard(value: string) {
    const card = createRef<PictureAreaHandle>();
    show(
      <PictureArea
        ref={card}
        style={{
          position: 'absolute',
          left: -390,
          width: 390,
          padding: 20,
          backgroundColor: 'white',
        }}
      >
        <Text>Checked in</Text>
        <QrDrawing value={value} size={124} quietZone={4} />
      </PictureArea>,
    );
    return card;
  }

  // Settles with the first answer, a date on confirm or `undefined` on cancel. `finally` then
  // clears the scene in both cases, so the next call starts with a new picker.
  const pickDate = (days: Pick<DatePickerProps, 'date' | 'minimumDate' | 'maximumDate'>) =>
    new Promise<Date | undefined>((onAnswer) => {
      const texts = { title: 'End date', confirmText: 'Confirm', cancelText: 'Cancel' };
      const onCancel = () => onAnswer(undefined);
      show(<DatePicker open {...days} {...texts} onConfirm={onAnswer} onCancel={onCancel} />);
    }).finally(() => show(null));

  return {
    AlarmPermission,
    calendar,
    googleSignIn,
    InAppReviewModule,
    InstagramShareModule,
    onScreenshot,
    pickDate,
    placeSearch,
    sharePicture,
    showCard,
    showCodes,
    showFullDisplay: (record: boolean) => show(<TimeToFullDisplay record={record} />),
    showMap,
    stepsClient,
  };
}
