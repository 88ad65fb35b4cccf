/*
 * Writes cookies to the store shared with web pages, clears them and judges whether they carry a
 * session. Cookies set by key go to both targets, while those from a response go to the main site
 * only. A clean-up reads the store first, since the cookies to keep must be known before
 * everything is cleared.
 */
import { cookies as cookieStore } from '@/platform/cookies';
import { PERSISTED_COOKIES } from '@/session/network';
import { currentConfig } from '@/shell/config';
import { logger, trackEvent } from '@/shell/reporting';

export type CookieData = Readonly<Record<string, string>>;

interface Cookie {
  key: string;
  value: string;
  secure?: boolean;
}

/** The main web site and the checkout service see the same cookies. */
const targets = [
  { domain: currentConfig.DOMAIN, url: currentConfig.RAILS_URL },
  { domain: currentConfig.S_DOMAIN, url: currentConfig.KARST_URL },
];

const expiry = 'Thu, 1 Jan 2030 00:00:00 -0000';

/**
 * The value is inserted unescaped, so a caller must encode one that may contain a semicolon, as
 * the token store does for `access_info`. The promise rejects if either write fails.
 */
export async function setCookie({ key, value, secure = true }: Cookie) {
  const flags = secure ? '; secure; HttpOnly' : '';
  await Promise.all(
    targets.map(({ domain, url }) =>
      cookieStore.setFromResponse(
        url,
        `${key}=${value}; path=/; domain=${domain}; expires=${expiry}${flags}`,
      ),
    ),
  );
  return true;
}

/**
 * Does not wait, and drops a failure, so callers carry on regardless.
 */
export function updateCookie(key: string, value: string) {
  setCookie({ key, value }).catch(() => {});
}

/** A comma also stands inside dates: a cookie begins only where a new `name=` follows. */
const betweenCookies = /,\s*(?=[^;,=\s]+=)/;

/**
 * Without a header the result is a plain `false`, not a promise. `Headers` joins repeated cookies
 * with commas, so 'a=1, b=2' becomes two writes.
 */
export function setCookieFromResponse(response: Pick<Response, 'headers'>): false | Promise<true> {
  const header = response.headers.get('set-cookie');
  if (!header) return false;
  return Promise.all(
    header
      .split(betweenCookies)
      .map((cookie) => cookieStore.setFromResponse(currentConfig.RAILS_URL, cookie)),
  ).then(() => true);
}

export async function clearCookies(data: CookieData) {
  const kept = Object.entries(data).filter(([name]) => PERSISTED_COOKIES.includes(name));
  await cookieStore.clearAll();
  // Kept cookies return with the fixed expiry and the secure flags, whatever attributes they had
  // before.
  for (const [name, value] of kept) updateCookie(name, value);
}

export async function cleanCookies() {
  try {
    await clearCookies(await cookieStore.get(currentConfig.RAILS_URL));
    return true;
  } catch (error) {
    // When the clean-up fails, even the persisted cookies go, and the caller still gets the error.
    await cookieStore.clearAll();
    throw error;
  }
}

/** Whether the cookies of the main web site carry a session. */
export function checkAuthenticity(data: CookieData | null | undefined) {
  if (!data) {
    trackEvent('check_authenticity_error_no_cookies');
    logger.error('checkAuthenticity error no_cookies');
    return false;
  }
  // Any non-empty value counts, even 'false'.
  if (data.not_logged) {
    trackEvent('check_authenticity_error_not_logged', { not_logged: data.not_logged });
    logger.error('checkAuthenticity error not_logged');
    return false;
  }
  // Reduced to booleans so that the reports show which token is absent without containing either.
  const present = { x_session: Boolean(data.x_session), access_info: Boolean(data.access_info) };
  if (present.x_session && present.access_info) return true;
  trackEvent('check_authenticity_error_no_tokens', present);
  logger.error('checkAuthenticity error no_tokens', present);
  return false;
}

export const cookies = {
  setCookie,
  updateCookie,
  setCookieFromResponse,
  cleanCookies,
  clearCookies,
  checkAuthenticity,
};
