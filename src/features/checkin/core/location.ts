import { positionKit } from '@/platform/position';
import { lastKnownLocation, type PositionError, type PositionRecord } from '@/session/permissions';
import type { JudgedPosition } from './last-valid-position';

/** The origin of permission events during a check-in. */
export const CHECK_IN_VALIDATION = 'checkInValidation';

export type LocationReading =
  | { position: PositionRecord; error?: undefined }
  | { position: null; error: Partial<PositionError> };

const { PERMISSION_DENIED, SETTINGS_NOT_SATISFIED, APPROXIMATE_ONLY } = positionKit.errorCodes;

/**
 * Reads a position that is at most `ttl` ms old. An approximate one counts as none, since a check-in
 * has to be made at the partner's door.
 */
async function getLocation(ttl = 1): Promise<LocationReading> {
  if (await positionKit.isApproximate().catch(() => false)) {
    const error = {
      code: APPROXIMATE_ONLY,
      type: 'APPROXIMATE_ONLY',
      message: 'No precise position',
    };
    return { error, position: null };
  }
  return lastKnownLocation.get(ttl).then(
    (position) => ({ position }),
    (error: Partial<PositionError>) => ({ error, position: null }),
  );
}

/** The same when the member acts, who is then also asked for the precise position. */
async function locateAtDoor(ttl?: number): Promise<LocationReading> {
  const reading = await getLocation(ttl);
  if (!isApproximate(reading.error)) return reading;
  if (!(await positionKit.askForPrecise().catch(() => false))) return reading;
  lastKnownLocation.reset();
  return getLocation(ttl);
}

export function useCheckInLocation() {
  return { getLocation, locateAtDoor };
}

/** Whether the member allows only an approximate position. */
export const isApproximate = (error: Partial<PositionError> | undefined) =>
  error?.code === APPROXIMATE_ONLY;

/** Whether the member can solve the problem by allowing access or switching location on. */
export function isLocationRefused({ code }: Partial<PositionError>): boolean {
  return code === PERMISSION_DENIED || code === SETTINGS_NOT_SATISFIED;
}

export function judged({ coords, mocked }: PositionRecord): JudgedPosition {
  return { latitude: coords.latitude, longitude: coords.longitude, mocked };
}

export function trackPosition(position: PositionRecord | null) {
  if (!position) return {};
  const { latitude, longitude, accuracy } = position.coords;
  return {
    user_position: `${latitude},${longitude}`,
    user_position_accuracy: String(accuracy ?? -1),
    user_position_provider: position.provider ?? 'unknown',
  };
}
