import { openFastStore } from '../fast-store';
import { randomUuid } from '../random';

const key = 'installationId';

/** An id of this installation, which stays the same until the app's storage is emptied. */
export function getInstallationId(): string {
  const store = openFastStore({ id: 'device' });
  const known = store.getString(key);
  if (known) return known;
  const id = randomUuid();
  store.set(key, id);
  return id;
}
