import { getStoredState } from 'redux-persist';
import urlConfig from '@/shell/config';
import { encryptedStorage } from '@/shell/storage';

let isHeld = false;
let writeHeld: (() => void) | undefined;

/** What the persistence layer writes through; the work underneath is synchronous. */
export const encryptedStateStorage = {
  async setItem(key: string, value: string) {
    const write = () => encryptedStorage.set(key, value);
    if (isHeld) writeHeld = write;
    else write();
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

/** For a window that must not write over the state in which another one signs a member in. */
export function holdStoredState(): void {
  isHeld = true;
}

export function releaseStoredState(): void {
  isHeld = false;
  writeHeld?.();
  writeHeld = undefined;
}
