import * as kit from 'expo-location';
import { os } from '../os';
import { errorCodes } from './error-codes';
import type { DevicePosition, DevicePositionError, PositionKit } from './types';

export type * from './types';

const toPosition = ({ coords, mocked, timestamp }: kit.LocationObject): DevicePosition => ({
  coords: {
    latitude: coords.latitude,
    longitude: coords.longitude,
    accuracy: coords.accuracy ?? 0,
  },
  mocked: mocked ?? false,
  timestamp,
});

const isApproximate = ({ granted, android, ios }: kit.LocationPermissionResponse) =>
  granted && (android?.accuracy === 'coarse' || ios?.accuracy === 'reduced');

const timeoutMessage = 'Position request timed out';

/** Codes for the errors of both systems. Any other error means that the position is unavailable. */
const codes: Record<string, number> = {
  ERR_DENIED_FOREGROUND_LOCATION_PERMISSION: errorCodes.PERMISSION_DENIED,
  ERR_LOCATION_UNAUTHORIZED: errorCodes.PERMISSION_DENIED,
  ERR_LOCATION_SERVICES_DISABLED: errorCodes.SETTINGS_NOT_SATISFIED,
  ERR_LOCATION_SETTINGS_UNSATISFIED: errorCodes.SETTINGS_NOT_SATISFIED,
};

function toPositionError(error: unknown): DevicePositionError {
  const message = error instanceof Error ? error.message : String(error);
  if (message === timeoutMessage) return { code: errorCodes.TIMEOUT, message };
  const named = error instanceof Error && 'code' in error ? codes[String(error.code)] : undefined;
  return { code: named ?? errorCodes.POSITION_UNAVAILABLE, message };
}

function within<Value>(timeout: number, pending: Promise<Value>): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(timeoutMessage)), timeout);
    pending.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * With location switched off Android asks the member in a dialog. Closing it counts as a return to
 * the app, on which screens ask for the position again, which would open the dialog again. So a
 * refusal is repeated for this long.
 */
const DECLINE_HOLDS_MS = 1000;
let declined: { at: number; error: DevicePositionError } | undefined;

const watches = new Map<number, Promise<kit.LocationSubscription | undefined>>();
let lastWatchId = 0;

export const positionKit: PositionKit = {
  errorCodes,

  getCurrentPosition(onSuccess, onError, options = {}) {
    const last = declined;
    if (last && Math.abs(Date.now() - last.at) < DECLINE_HOLDS_MS) {
      Promise.resolve(last.error).then(onError);
      return;
    }
    const ask = async () => {
      const known = options.maximumAge
        ? await kit.getLastKnownPositionAsync({ maxAge: options.maximumAge })
        : null;
      if (known) return known;
      const isRough = os === 'ios' && options.accuracy?.ios === 'hundredMeters';
      const precise = options.enableHighAccuracy && !isRough;
      return kit.getCurrentPositionAsync({
        accuracy: precise ? kit.Accuracy.High : kit.Accuracy.Balanced,
      });
    };
    const asked = options.timeout ? within(options.timeout, ask()) : ask();
    asked.then(
      (position) => onSuccess(toPosition(position)),
      (failure) => {
        const error = toPositionError(failure);
        if (error.code === errorCodes.SETTINGS_NOT_SATISFIED) declined = { at: Date.now(), error };
        onError(error);
      },
    );
  },

  watchPosition(onSuccess, onError, options = {}) {
    lastWatchId += 1;
    const watchId = lastWatchId;
    const started = kit.watchPositionAsync(
      {
        accuracy: options.enableHighAccuracy ? kit.Accuracy.High : kit.Accuracy.Balanced,
        distanceInterval: options.distanceFilter,
        timeInterval: options.interval,
      },
      (position) => onSuccess(toPosition(position)),
    );
    const fail = (error: unknown) => {
      onError(toPositionError(error));
      return undefined;
    };
    watches.set(watchId, started.catch(fail));
    return watchId;
  },

  clearWatch(watchId) {
    void watches.get(watchId)?.then((subscription) => subscription?.remove());
    watches.delete(watchId);
  },

  isApproximate: () => kit.getForegroundPermissionsAsync().then(isApproximate),

  // Android asks again whoever allows only the approximate position. An iPhone doesn't, and leaves
  // it to its settings.
  askForPrecise: async () => !isApproximate(await kit.requestForegroundPermissionsAsync()),
};
