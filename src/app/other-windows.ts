import { appCode } from '@/platform/app-code';
import { isUserLogged, readUser } from '@/session/user';
import { storage } from '@/shell/storage';
import { client } from './client';
import { store, persistor as storedState } from './store';

/** `index.html` reads this key too, to load the files of the signed-in app at once. */
const SIGNED_IN_MEMBER = 'SIGNED_IN_MEMBER';

function ownMember(): string {
  const state = store.getState();
  return isUserLogged(state) ? String(readUser(state).id) : '';
}

/**
 * The windows of a browser share one stored session. When one of them signs in or out the others
 * start anew, or they would show one member and ask with the token of another.
 */
export function followOtherWindows(): void {
  let member = ownMember();

  store.subscribe(async () => {
    if (member === ownMember()) return;
    member = ownMember();
    // The others start from the stored state, so it is written before they hear of it.
    await storedState.flush();
    storage.set(SIGNED_IN_MEMBER, member);
  });

  storage.onChange((key) => {
    if (key !== SIGNED_IN_MEMBER || (storage.getString(key) ?? '') === member) return;
    storedState.pause();
    client.stop();
    appCode.reload();
  });
}
