import { getStoredState } from 'redux-persist';
import urlConfig from '@/shell/config';
import { encryptedStorage } from '@/shell/storage';

/** What the persistence layer writes through; the work underneath is synchronous. */
export const encryptedStateStorage = {
  async setItem(key: string, value: string) {
    encryptedStorage.set(key, value);
    return true;
  },
  async getItem(key: string) {
    return encryptedStorage.getString(key);
  },
  async removeItem(key: string) {
    encryptedStorage.delete(key);
  },
};

/** The state that was stored last, maybe by another window of the app. */
export const readStoredState = () =>
  getStoredState({ key: urlConfig.persistKey, storage: encryptedStateStorage });
