import { encryptedStorage } from '@/shell/storage';

/** What the persistence layer writes through; the work underneath is synchronous. */
export const encryptedStateStorage = {
  setItem(key: string, value: string) {
    encryptedStorage.set(key, value);
    return Promise.resolve(true);
  },
  getItem(key: string) {
    return Promise.resolve(encryptedStorage.getString(key));
  },
  removeItem(key: string) {
    encryptedStorage.delete(key);
    return Promise.resolve();
  },
};
