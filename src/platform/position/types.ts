export interface DevicePosition {
  coords: { latitude: number; longitude: number; accuracy: number };
  mocked?: boolean;
  provider?: string;
  timestamp: number;
}

export interface DevicePositionError {
  code: number;
  message: string;
}

interface CurrentPositionOptions {
  accuracy?: { ios: string };
  enableHighAccuracy?: boolean;
  timeout?: number;
  maximumAge?: number;
}

export interface WatchPositionOptions {
  enableHighAccuracy?: boolean;
  distanceFilter?: number;
  interval?: number;
}

export interface PositionKit {
  getCurrentPosition(
    onSuccess: (position: DevicePosition) => void,
    onError: (error: DevicePositionError) => void,
    options?: CurrentPositionOptions,
  ): void;
  watchPosition(
    onSuccess: (position: DevicePosition) => void,
    onError: (error: DevicePositionError) => void,
    options?: WatchPositionOptions,
  ): number;
  clearWatch(watchId: number): void;
  /** Whether the member allows only an approximate position, which may be kilometres off. */
  isApproximate(): Promise<boolean>;
  /** Asks for the precise position too, where the system has a question for that. */
  askForPrecise(): Promise<boolean>;
  /** Name to code. */
  errorCodes: Readonly<Record<string, number>>;
}
