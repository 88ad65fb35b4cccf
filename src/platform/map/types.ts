import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The centre, and how many degrees the map spans. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface Camera {
  center: Coordinate;
  /** At 0 the world is 256 points wide; each step doubles that. */
  zoom?: number;
}

/** For a map that has reported ready. What a move leaves out stays as it is. */
export interface MapHandle {
  getCamera(): Promise<Camera>;
  setCamera(camera: Partial<Camera>): void;
  animateCamera(camera: Partial<Camera>, options: { duration: number }): void;
}

export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: object[];
}

/** "not-loaded" may go away with the next map; "no-webgl" will not. */
export type MapFailure = 'no-webgl' | 'not-loaded';

export interface MapEvents {
  onMapReady?(): void;
  /** Browsers only: there will be no map, and the screen has to say so. */
  onUnavailable?(reason: MapFailure): void;
  /** Many times while the camera moves. */
  onRegionChange?(region: Region): void;
  onRegionChangeComplete?(region: Region, details: { isGesture: boolean }): void;
  /** Android also reports the presses on markers here. */
  onPress?(event: { action: 'press' | 'marker-press' }): void;
}

export interface MapViewProps extends MapEvents {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** For phones. A browser's map has its look from `MAP_STYLE_URL`. */
  customMapStyle?: MapStyleRule[];
  /** The system's own dot, on phones. */
  showsUserLocation?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Markers, at any depth. */
  children?: ReactNode;
}

export interface MapMarkerProps extends Pick<ViewProps, 'onLayout' | 'testID' | 'children'> {
  coordinate: Coordinate;
  /** The point of the children that stands on the coordinate; their foot when absent. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** A phone draws the children anew only while this is on. */
  tracksViewChanges?: boolean;
  accessibilityLabel?: string;
  onPress?(): void;
}

/** A plain street map that stays where it is when a marker is pressed. */
export type MapViewComponent = (props: MapViewProps) => ReactElement;
export type MapMarkerComponent = (props: MapMarkerProps) => ReactElement | null;
