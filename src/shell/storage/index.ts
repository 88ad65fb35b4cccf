export { encryptedStorage, storage } from './instances';
export {
  BOOKING_CALENDAR_EVENT_IDS_MIGRATE_STORAGE,
  EXPLORE_MIGRATE_STORAGE,
  HEALTH_DATA_MIGRATE_STORAGE,
  migrateStorage,
  PUSH_NOTIFICATION_MIGRATE_STORAGE,
} from './migrate-storage';
export { useStorage, useStorageArray, useStorageRecord } from './use-storage';
export { get, getArray, getBoolean, getNumber, getRecord, remove, set } from './values';
