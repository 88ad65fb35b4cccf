import { encryptedStorage } from '@/shell/storage';
import { signedInMember } from './signed-in-member';

/** What the persistence layer writes through; the work underneath is synchronous. */
export const encryptedStateStorage = {
  async setItem(key: string, value: string) {
    // The state in which another window has signed a member in must stay.
    if (!signedInMember.hasChanged()) encryptedStorage.set(key, value);
    return true;
  },
  async getItem(key: string) {
    return encryptedStorage.getString(key);
  },
  async removeItem(key: string) {
    encryptedStorage.delete(key);
  },
};
