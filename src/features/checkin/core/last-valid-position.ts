/*
 * Keeps the last genuine position in encrypted storage for the attendance fingerprint. Storage
 * failures are logged and not thrown, so they can't stop a check-in.
 */
import { StorageKeysDictionary } from '@/shell/constants';
import { logger } from '@/shell/reporting';
import { encryptedStorage, get, set } from '@/shell/storage';

const { LAST_VALID_LATITUDE: LATITUDE_KEY, LAST_VALID_LONGITUDE: LONGITUDE_KEY } =
  StorageKeysDictionary;

export interface JudgedPosition {
  latitude: number;
  longitude: number;
  /** Whether the system reports the position as made up by an app. */
  mocked: boolean;
}

export function storeLastValidPosition({ latitude, longitude, mocked }: JudgedPosition): void {
  // A made-up position leaves the earlier genuine one in place.
  if (mocked) return;
  try {
    set(LATITUDE_KEY, latitude, encryptedStorage);
    set(LONGITUDE_KEY, longitude, encryptedStorage);
  } catch (error) {
    logger.warning('lastValidPosition: Failed when setting lastValidPosition.', error);
  }
}

/**
 * Null stands for a missing or empty value and for a failed read; the fingerprint then sends it as
 * the text "null".
 */
export function getLastValidPosition(): { latitude: string | null; longitude: string | null } {
  try {
    return {
      latitude: get(LATITUDE_KEY, encryptedStorage) || null,
      longitude: get(LONGITUDE_KEY, encryptedStorage) || null,
    };
  } catch (error) {
    logger.warning('lastValidPosition: Failed when getting lastValidPosition.', error);
    return { latitude: null, longitude: null };
  }
}
