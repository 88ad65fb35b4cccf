import { openFastStore } from '@/platform/fast-store';
import { randomUuid } from '@/platform/random';
import { ENVS } from '@/shell/config';

/** Small facts of the features; nothing secret. */
export const storage = openFastStore({ id: 'default', isVital: true });

/**
 * The session tokens and the persisted state. A build without a key gets one that lasts as long as
 * the process: the member has to sign in again next time, but nothing secret lies open on the disk.
 */
export const encryptedStorage = openFastStore({
  id: 'encrypted',
  isVital: true,
  encryptionKey: ENVS.ENCRYPT_KEY || randomUuid().replaceAll('-', ''),
});
