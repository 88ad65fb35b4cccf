import { cookies as cookieStore } from '@/platform/cookies';
import {
  type CookieData,
  checkAuthenticity,
  execute,
  setCookie,
  tokenStore,
} from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { logger } from '@/shell/reporting';

/** Whether the open session is in the web site's cookies. */
let isShared = () => false;

/** Writes the member's session into the web site's cookies. */
export async function redefineAuthCookie(isLogged: boolean) {
  if (!isLogged) return;
  const isSameSession = tokenStore.followSession();
  try {
    const { access_info, x_session } = tokenStore.get();
    await setCookie({
      key: 'access_info',
      value: encodeURIComponent(JSON.stringify(access_info)),
    });
    await setCookie({ key: 'x_session', value: x_session });
    isShared = isSameSession;
  } catch (error) {
    isShared = () => false;
    logger.error('Webview - setAuthCookie error', error);
  }
}

/**
 * Gives the session of a new login to the web site, which has none at first; a check of the cookies
 * would take that for a sign-out. Resolves to whether the site has the session.
 */
export async function shareNewLogin(isLogged: boolean) {
  if (!isShared()) await redefineAuthCookie(isLogged);
  return isShared();
}

export async function handleExpiredToken() {
  if (!tokenStore.isCurrentTokenExpired()) return;
  try {
    await execute();
  } catch (error) {
    logger.error('Webview updateAccessInfoCookie: Error when updating access_info cookie', error);
  }
}

export const getAllCookiesFromSession = () => cookieStore.get(currentConfig.RAILS_URL);

/**
 * Written without a domain, as the web site does: with a domain it would be a second cookie of the
 * same name.
 */
export const cleanCookiesByName = (name: string) =>
  cookieStore.setFromResponse(currentConfig.RAILS_URL, `${name}=[]; path=/; secure; HttpOnly`);

export const getValueFromCookie = (cookies: CookieData, name: string) =>
  cookies[name]?.replaceAll('+', '%20');

export interface QueuedEvent {
  event: string;
  data: unknown;
}

export function toPageEvent(value: unknown): QueuedEvent | undefined {
  if (typeof value !== 'object' || value === null || !('event' in value)) return undefined;
  const { event } = value;
  if (typeof event !== 'string' || !event) return undefined;
  return { event, data: 'data' in value ? value.data : undefined };
}

const eventsCookie = 'webview_events';

/** Takes the events that the web site has left for the app out of its cookie. */
export async function parseWebviewEvents(
  cookies: CookieData,
  readValue = getValueFromCookie,
  clean: (name: string) => Promise<unknown> = cleanCookiesByName,
): Promise<QueuedEvent[] | undefined> {
  const value = readValue(cookies, eventsCookie);
  if (value === undefined) return undefined;
  const events: unknown = JSON.parse(decodeURIComponent(value));
  if (!Array.isArray(events)) throw new Error('The events cookie holds no list');
  await clean(eventsCookie);
  return events.flatMap((event) => toPageEvent(event) ?? []);
}

export function logoutUserIfNeeded(
  isLogged: boolean,
  cookies: CookieData,
  logoutUser: (origin: string) => void,
) {
  if (isLogged && !checkAuthenticity(cookies)) {
    logoutUser('eventsFromCookies.logoutUserIfNeeded');
  }
}

interface CookieAccess {
  readCookies?: () => Promise<CookieData>;
  readValue?: typeof getValueFromCookie;
  clean?: (name: string) => Promise<unknown>;
}

export async function eventsFromCookies(
  { logoutUser, isLogged }: { logoutUser: (origin: string) => void; isLogged: boolean },
  { readCookies = getAllCookiesFromSession, readValue, clean }: CookieAccess = {},
) {
  const cookies = await readCookies();
  logoutUserIfNeeded(isLogged, cookies, logoutUser);
  return parseWebviewEvents(cookies, readValue, clean);
}
