import { connectivity } from '@/platform/connectivity';
import { cookies } from '@/platform/cookies';
import { cleanCookies, isTokenResponse } from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { logger } from '@/shell/reporting';
import { getBoolean, remove, set } from '@/shell/storage';
import { endSession } from './requests';

const COOKIES_LEFT = 'COOKIES_LEFT_BY_SIGN_OUT';

/** A browser needs a connection for this. Until it has worked, the device remembers that it is due. */
export async function removeSessionCookies(): Promise<void> {
  try {
    await cleanCookies();
    remove(COOKIES_LEFT);
  } catch (error) {
    set(COOKIES_LEFT, true);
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

/** Does what a sign-out without a connection had to leave undone. */
export async function finishSignOut(): Promise<void> {
  if (!getBoolean(COOKIES_LEFT)) return;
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
