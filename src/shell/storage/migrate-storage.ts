/*
 * Moves selected keys from the asynchronous older store to the fast store, one migration per
 * feature. `migrateStorage` checks the marker and catches failures, `moveOnce` reads, copies,
 * marks and removes in that order, and `moveValue` handles a single key. Old values are removed
 * only after every copy has succeeded, so an interrupted move can be repeated.
 */
import { asyncStore } from '@/platform/async-store';
import { errorReports } from '@/platform/error-reports';
import type { FastStore } from '@/platform/fast-store';
import { type StorageKey, StorageKeysDictionary } from '@/shell/constants';
import { storage as defaultStorage } from './instances';
import { set } from './values';

interface StorageMigration {
  /** Marks the move as done. */
  migratedKey: StorageKey;
  /** Selects the keys of the older store that this move takes. */
  keysFilter: (key: string) => boolean;
}

const only =
  (...keys: readonly string[]) =>
  (key: string) =>
    keys.includes(key);

export const EXPLORE_MIGRATE_STORAGE: StorageMigration = {
  migratedKey: 'hasExploreMigratedFromLegacyStorage',
  keysFilter: (key) => key.startsWith('@explore') || key === StorageKeysDictionary.STORIES_COUNT,
};

export const HEALTH_DATA_MIGRATE_STORAGE: StorageMigration = {
  migratedKey: 'hasHealthDataMigratedFromLegacyStorage',
  keysFilter: only(
    StorageKeysDictionary.ALLOWED_ASK_FOR_PERMISSION,
    StorageKeysDictionary.SHOW_HEALTH_DATA_PERMISSION_NOTICE,
  ),
};

export const PUSH_NOTIFICATION_MIGRATE_STORAGE: StorageMigration = {
  migratedKey: 'hasPushNotificationTokenIDMigratedFromLegacyStorage',
  keysFilter: only(StorageKeysDictionary.PUSH_NOTIFICATION_TOKEN_ID),
};

export const BOOKING_CALENDAR_EVENT_IDS_MIGRATE_STORAGE: StorageMigration = {
  migratedKey: 'hasBookingCalendarEventIdsMigratedFromLegacyStorage',
  keysFilter: only(StorageKeysDictionary.BOOKING_CALENDAR_EVENT_IDS),
};

/** A value that the fast store holds already is newer, and stays. */
function moveValue(storage: FastStore, key: string, value: string | null): boolean {
  try {
    // A null or empty value isn't copied but still counts as moved, so it doesn't hold back the
    // marker.
    if (value && !storage.contains(key)) storage.set(key, value);
    return true;
  } catch (error) {
    // Caught for each key, so that one failing write doesn't keep the remaining keys from being
    // copied.
    errorReports.captureException(error);
    return false;
  }
}

async function moveOnce({ migratedKey, keysFilter }: StorageMigration, storage: FastStore) {
  const keys = (await asyncStore.getAllKeys()).filter(keysFilter);
  const pairs = keys.length > 0 ? await asyncStore.multiGet(keys) : [];
  const moved = pairs.map(([key, value]) => moveValue(storage, key, value));
  // Without the marker the next call starts over, and all old keys are still there. Keys copied
  // already are skipped by the `contains` check.
  if (moved.includes(false)) return;
  // Set even when no key was found, which spares later starts the listing. It comes before the
  // removal: if that fails, old copies stay behind, but they aren't moved again.
  set(migratedKey, true, storage);
  if (keys.length > 0) asyncStore.multiRemove(keys).catch(() => {});
}

/** Moves keys from the older store once; a move that fails is taken up again at the next start. */
export async function migrateStorage(migration: StorageMigration, storage = defaultStorage) {
  if (storage.contains(migration.migratedKey)) return;
  try {
    await moveOnce(migration, storage);
  } catch (error) {
    // A failure to list or read the older store ends here, with no marker set; callers don't see a
    // rejection.
    errorReports.captureException(error);
  }
}
