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

/** The login whose session the web site knows. */
let sharedLogin: number | undefined;

/** Hands the member's session to the web site. */
export async function redefineAuthCookie(isLogged: boolean) {
  if (!isLogged) return;
  const login = tokenStore.countLogins();
  try {
    const { access_info, x_session } = tokenStore.get();
    await setCookie({
      key: 'access_info',
      value: encodeURIComponent(JSON.stringify(access_info)),
    });
    await setCookie({ key: 'x_session', value: x_session });
    sharedLogin = login;
  } catch (error) {
    sharedLogin = undefined;
    logger.error('Webview - setAuthCookie error', error);
  }
}

/**
 * Signing in leaves the web site without a session at first. Judged by that, a member would be
 * signed out again at once, so the site is told of a new login before it is asked. Answers whether it
 * knows the session: a site that could not be told has not dropped it.
 */
export async function shareNewLogin(isLogged: boolean) {
  if (sharedLogin !== tokenStore.countLogins()) await redefineAuthCookie(isLogged);
  return sharedLogin !== undefined;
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

/** Without a domain, as the web site writes it: with one it would be a second cookie of that name. */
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

/** What the web site left for the app; it is taken, so that nobody finds it twice. */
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
