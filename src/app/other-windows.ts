import { appCode } from '@/platform/app-code';
import { isUserLogged, readUser } from '@/session/user';
import { signedInMember } from '@/store';
import { client } from './client';
import { store, persistor as storedState } from './store';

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
    signedInMember.announce(member);
  });

  signedInMember.onChange(
    () => member,
    () => {
      storedState.pause();
      client.stop();
      appCode.reload();
    },
  );
}
