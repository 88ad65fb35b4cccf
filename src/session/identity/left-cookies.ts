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

/** The tokens go only after the server was told, and the app may be closed before that. */
export function noteSignOut(): void {
  const session = openSession()?.session_state;
  if (session) set(SIGN_OUT_OF, session);
}

export const forgetSignOut = () => remove(SIGN_OUT_OF);

/** Whether the stored session is one that its member has left. */
export function isSignOutUnfinished(): boolean {
  const session = openSession()?.session_state;
  return session !== undefined && get(SIGN_OUT_OF) === session;
}

const FIRST_RETRY_MS = 5000;
const LONGEST_RETRY_MS = 5 * 60_000;

let retryMs = FIRST_RETRY_MS;
let retry: ReturnType<typeof setTimeout> | undefined;

/**
 * A browser needs its server for this, which may refuse or say nothing. So the device remembers that
 * it is due before it tries, and tries until it is done, also after the app was closed.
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

/** The identity server has not heard of a sign-out that happened offline either. */
async function endSessionOfCookies() {
  const { access_info } = await cookies.get(currentConfig.RAILS_URL);
  const session: unknown = access_info && JSON.parse(decodeURIComponent(access_info));
  if (isTokenResponse(session)) await endSession(session);
}

let finishing: Promise<void> | undefined;

/** Does what a sign-out had to leave undone. */
export async function finishSignOut(): Promise<void> {
  if (!getBoolean(COOKIES_LEFT)) return;
  // A window that was still removing them may have noted it after a sign-in in another one.
  if (openSession()) return forgetLeftCookies();
  finishing ??= endSessionOfCookies()
    .catch((error) => logger.warning('The session that was left could not be ended', error))
    .then(removeSessionCookies)
    .finally(() => {
      finishing = undefined;
    });
  await finishing;
}

/** From a new sign-in on, the cookies are that session's. */
export const forgetLeftCookies = () => remove(COOKIES_LEFT);

export function finishSignOutWhenOnline(): void {
  connectivity.subscribe(({ type }) => {
    if (type !== 'none') void finishSignOut();
  });
}
