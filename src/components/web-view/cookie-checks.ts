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

/**
 * Runs one check at a time, of all web views: two at once would find and carry out the same events.
 */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = last.then(task);
  last = result.catch(() => undefined);
  return result;
}

const isLogged = () => isUserLogged(store.getState());

/** Gives the member's session to the web site, before the first page loads. */
export const shareSession = () =>
  inTurn(async () => {
    await handleExpiredToken();
    await redefineAuthCookie(isLogged());
  });

/**
 * Whether the web site has ended the open session. Signing out takes time, and further checks must
 * not start it again.
 */
let isEnded = () => false;

function endSession(origin: string) {
  isEnded = tokenStore.followSession();
  store.dispatch(logoutUser(origin));
}

/**
 * Reads the web site's cookies: signs out if its session has ended, and carries out the events that
 * it has left for the app.
 */
export async function checkCookies(carryOut: (event: QueuedEvent) => void) {
  const events = await inTurn(async () => {
    await handleExpiredToken();
    const isShared = await shareNewLogin(isLogged());
    return eventsFromCookies({
      isLogged: isShared && isLogged() && !isEnded(),
      logoutUser: endSession,
    });
  }).catch((error) => {
    logger.warning('Webview cookie check error', error);
    return [];
  });
  for (const event of events ?? []) carryOut(event);
}
