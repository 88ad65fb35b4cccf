import { rememberAnswer } from './allowed.web';
import { errorCodes } from './error-codes';
import type { DevicePosition, PositionKit } from './types';

export { wasPositionAllowed } from './allowed.web';
export type * from './types';

const toPosition = ({ coords, timestamp }: GeolocationPosition): DevicePosition => ({
  coords: {
    latitude: coords.latitude,
    longitude: coords.longitude,
    accuracy: coords.accuracy,
  },
  mocked: false,
  provider: 'browser',
  timestamp,
});

const metresPerDegree = 111_320;

/** The approximate distance, which is enough to tell whether the member has moved. */
function metresBetween(from: DevicePosition['coords'], to: DevicePosition['coords']): number {
  const north = to.latitude - from.latitude;
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * metresPerDegree;
}

export const positionKit: PositionKit = {
  errorCodes,

  getCurrentPosition(onSuccess, onError, { enableHighAccuracy, timeout, maximumAge } = {}) {
    // Asked in a new task: Chromium answers a request inside another one's callback only when the
    // device has moved.
    setTimeout(() =>
      navigator.geolocation.getCurrentPosition(
        (position) => {
          onSuccess(toPosition(position));
          rememberAnswer(true);
        },
        ({ code, message }) => {
          onError({ code, message });
          if (code === errorCodes.PERMISSION_DENIED) rememberAnswer(false);
        },
        { enableHighAccuracy, timeout, maximumAge },
      ),
    );
  },

  watchPosition(onSuccess, onError, { enableHighAccuracy, distanceFilter = 0 } = {}) {
    let last: DevicePosition | undefined;
    return navigator.geolocation.watchPosition(
      (reported) => {
        const position = toPosition(reported);
        if (last && metresBetween(last.coords, position.coords) < distanceFilter) return;
        last = position;
        onSuccess(position);
      },
      ({ code, message }) => onError({ code, message }),
      { enableHighAccuracy },
    );
  },

  clearWatch: (watchId) => navigator.geolocation.clearWatch(watchId),

  // Browsers give what the device has, and don't tell.
  isApproximate: async () => false,
  askForPrecise: async () => true,
};
