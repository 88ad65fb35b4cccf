import { tokenStore } from '@/session/tokens';
import { isUserLogged, logoutUser } from '@/session/user';
import { logger } from '@/shell/reporting';
import { store } from '@/store';
import {
  eventsFromCookies,
  handleExpiredToken,
  type QueuedEvent,
  redefineAuthCookie,
  shareNewLogin,
} from './session-cookies';

let last: Promise<unknown> = Promise.resolve();

/** Two checks at once, of one web view or of several, would both find the same events. */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = last.then(task);
  last = result.catch(() => undefined);
  return result;
}

const isLogged = () => isUserLogged(store.getState());

/** Before the first page: the web site learns who the member is. */
export const shareSession = () =>
  inTurn(async () => {
    await handleExpiredToken();
    await redefineAuthCookie(isLogged());
  });

/** The login that a check has ended: a sign-out takes its time, and the next check comes meanwhile. */
let endedLogin: number | undefined;

function endSession(origin: string) {
  endedLogin = tokenStore.countLogins();
  store.dispatch(logoutUser(origin));
}

/** Asks the web site's cookies whether the session still holds and what the site wants of the app. */
export async function checkCookies(carryOut: (event: QueuedEvent) => void) {
  const events = await inTurn(async () => {
    await handleExpiredToken();
    const isShared = await shareNewLogin(isLogged());
    return eventsFromCookies({
      isLogged: isShared && isLogged() && endedLogin !== tokenStore.countLogins(),
      logoutUser: endSession,
    });
  }).catch((error) => {
    logger.warning('Webview cookie check error', error);
    return [];
  });
  for (const event of events ?? []) carryOut(event);
}
