import { openFastStore } from '@/platform/fast-store';
import { randomUuid } from '@/platform/random';
import { ENVS } from '@/shell/config';

/** Small values that features keep; nothing secret. */
export const storage = openFastStore({ id: 'default', isVital: true });

/**
 * The session tokens and the persisted state. A build without `ENCRYPT_KEY` gets a random key at
 * each start: the member then has to sign in every time, but no secret is stored readably.
 */
export const encryptedStorage = openFastStore({
  id: 'encrypted',
  isVital: true,
  encryptionKey: ENVS.ENCRYPT_KEY || randomUuid().replaceAll('-', ''),
});
