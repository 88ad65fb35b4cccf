import { connectivity } from '@/platform/connectivity';
import { cookies } from '@/platform/cookies';
import { cleanCookies, isTokenResponse, tokenStore } from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { StorageKeysDictionary } from '@/shell/constants';
import { logger } from '@/shell/reporting';
import { get, getBoolean, remove, set } from '@/shell/storage';
import { endSession } from './requests';

const { SIGN_OUT_OF_SESSION: SIGN_OUT_OF, COOKIES_LEFT_BY_SIGN_OUT: COOKIES_LEFT } =
  StorageKeysDictionary;

function openSession() {
  try {
    return tokenStore.get().access_info;
  } catch {
    return undefined;
  }
}

/**
 * Notes that the member is signing out of the stored session. Its tokens are removed only once the
 * server has answered, and the app may be closed before that.
 */
export function noteSignOut(): void {
  const session = openSession()?.session_state;
  if (session) set(SIGN_OUT_OF, session);
}

export const forgetSignOut = () => remove(SIGN_OUT_OF);

/** Whether the app was closed in the middle of a sign-out from the stored session. */
export function isSignOutUnfinished(): boolean {
  const session = openSession()?.session_state;
  return session !== undefined && get(SIGN_OUT_OF) === session;
}

const FIRST_RETRY_MS = 5000;
const LONGEST_RETRY_MS = 5 * 60_000;

let retryMs = FIRST_RETRY_MS;
let retry: ReturnType<typeof setTimeout> | undefined;

/**
 * Removes the session's cookies. In a browser this takes a request to the server, which may fail,
 * so a mark is stored first, and the removal is tried until it succeeds, also after a restart.
 */
export async function removeSessionCookies(): Promise<void> {
  set(COOKIES_LEFT, true);
  clearTimeout(retry);
  try {
    await cleanCookies();
    remove(COOKIES_LEFT);
    retryMs = FIRST_RETRY_MS;
  } catch (error) {
    retry = setTimeout(finishSignOut, retryMs);
    retryMs = Math.min(2 * retryMs, LONGEST_RETRY_MS);
    logger.warning('The cookies of the session are removed later', error);
  }
}

/**
 * Ends the session that the cookies belong to: after a sign-out without a connection the server
 * still has it.
 */
async function endSessionOfCookies() {
  const { access_info } = await cookies.get(currentConfig.RAILS_URL);
  const session: unknown = access_info && JSON.parse(decodeURIComponent(access_info));
  if (isTokenResponse(session)) await endSession(session);
}

let finishing: Promise<void> | undefined;

/** Ends the session and removes its cookies if the last sign-out could not. */
export async function finishSignOut(): Promise<void> {
  if (!getBoolean(COOKIES_LEFT)) return;
  // Another window may have set the mark after a sign-in in this one.
  if (openSession()) return forgetLeftCookies();
  finishing ??= endSessionOfCookies()
    .catch((error) => logger.warning('The session that was left could not be ended', error))
    .then(removeSessionCookies)
    .finally(() => {
      finishing = undefined;
    });
  await finishing;
}

/** After a new sign-in the cookies belong to the new session and must stay. */
export const forgetLeftCookies = () => remove(COOKIES_LEFT);

export function finishSignOutWhenOnline(): void {
  connectivity.subscribe(({ type }) => {
    if (type !== 'none') void finishSignOut();
  });
}
