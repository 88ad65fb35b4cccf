import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The centre of the visible part and its size in degrees. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface Camera {
  center: Coordinate;
  /** At 0 the world is 256 points wide. Each step doubles that. */
  zoom?: number;
}

/** Moves a map that is ready. Parts of the camera that are left out stay the same. */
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

/** After "not-loaded" another map may work; after "no-webgl" none will. */
export type MapFailure = 'no-webgl' | 'not-loaded';

export interface MapEvents {
  onMapReady?(): void;
  /** Browsers only: the map can't be shown, and the screen has to tell so. */
  onUnavailable?(reason: MapFailure): void;
  /** Called many times while the camera moves. */
  onRegionChange?(region: Region): void;
  onRegionChangeComplete?(region: Region, details: { isGesture: boolean }): void;
  /** On Android it is also called for presses on markers. */
  onPress?(event: { action: 'press' | 'marker-press' }): void;
}

export interface MapViewProps extends MapEvents {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** Phones only. The browser's map has the style of `MAP_STYLE_URL`. */
  customMapStyle?: MapStyleRule[];
  /** Phones only: shows the system's dot at the member's position. */
  showsUserLocation?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Markers, at any depth. */
  children?: ReactNode;
}

export interface MapMarkerProps extends Pick<ViewProps, 'onLayout' | 'testID' | 'children'> {
  coordinate: Coordinate;
  /**
   * The point of the children that is at the coordinate; by default the middle of their lower edge.
   */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** Phones only: the children are drawn again only while this is true. */
  tracksViewChanges?: boolean;
  accessibilityLabel?: string;
  onPress?(): void;
}

/** A street map that doesn't move when a marker is pressed. */
export type MapViewComponent = (props: MapViewProps) => ReactElement;
export type MapMarkerComponent = (props: MapMarkerProps) => ReactElement | null;
