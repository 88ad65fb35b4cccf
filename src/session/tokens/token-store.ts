import { errorReports } from '@/platform/error-reports';
import { messageOf } from '@/shell/helpers';
import { logger } from '@/shell/reporting';
import { encryptedStorage } from '@/shell/storage';
import { type AccessInfo, isTokenResponse } from './access-info';
import { decodeToken, type TokenClaims } from './claims';
import { updateCookie } from './cookies';

export const AUTH_TOKENS = { ACCESS_INFO: 'ACCESS_INFO', X_SESSION: 'X_SESSION' } as const;

export const UNAVAILABLE_TOKENS = 'Auth data unavailable';

export interface Session {
  access_info: AccessInfo;
  x_session: string;
}

const CLOCK_AHEAD = 'CLOCK_AHEAD';

/**
 * Smaller differences between the clocks are ignored: the answer may have taken this long to
 * arrive.
 */
const TOLERATED_MS = 60_000;

/** By how much the device's clock differs from that of the server, which dates the tokens. */
function measureClock({ iat }: TokenClaims) {
  const ahead = iat === undefined ? 0 : Date.now() - iat * 1000;
  encryptedStorage.set(CLOCK_AHEAD, Math.abs(ahead) > TOLERATED_MS ? ahead : 0);
}

/** Every request asks for the token and its expiry: both come from here after the first read. */
let current: { token: string; claims: TokenClaims; clockAhead: number } | undefined;

function remember(token: string) {
  const clockAhead = encryptedStorage.getNumber(CLOCK_AHEAD) ?? 0;
  current = { token, claims: decodeToken(token), clockAhead };
}

function rememberNew(token: string) {
  measureClock(decodeToken(token));
  remember(token);
}

function readAccessInfo(): AccessInfo | undefined {
  const stored = encryptedStorage.getString(AUTH_TOKENS.ACCESS_INFO);
  if (!stored) return undefined;
  const accessInfo: unknown = JSON.parse(stored);
  return isTokenResponse(accessInfo) ? accessInfo : undefined;
}

function write({ access_info, x_session }: Session) {
  encryptedStorage.set(AUTH_TOKENS.ACCESS_INFO, JSON.stringify(access_info));
  encryptedStorage.set(AUTH_TOKENS.X_SESSION, x_session);
}

let logins = 0;
let removals = 0;
const onRemoval = new Set<() => void>();

function countLogins() {
  return logins;
}

/**
 * Returns a function that tells whether the same session is still open, for work that takes time.
 */
function followSession() {
  const then = { logins, removals };
  return () => then.logins === logins && then.removals === removals;
}

/** For what a module remembers of a member: there is nothing once they have signed out. */
function keepForSession<Value>(value: Value): () => Value | undefined {
  const isSameSession = followSession();
  return () => (isSameSession() ? value : undefined);
}

/** Calls back when the session has ended; returns the way to stop. */
function onRemove(listener: () => void) {
  onRemoval.add(listener);
  return () => {
    onRemoval.delete(listener);
  };
}

function set({ x_session, access_info }: Session) {
  if (access_info.access_token) rememberNew(access_info.access_token);
  write({ access_info, x_session });
  logins += 1;
}

function get(): Session {
  const access_info = readAccessInfo();
  const x_session = encryptedStorage.getString(AUTH_TOKENS.X_SESSION);
  if (!access_info || !x_session) throw new Error(UNAVAILABLE_TOKENS);
  remember(access_info.access_token);
  return { access_info, x_session };
}

/** Replaces parts of the stored session and tells the web pages of the change. */
function update({ access_info, x_session }: Partial<Session>) {
  try {
    const stored = get();
    const merged: Session = {
      x_session: x_session || stored.x_session,
      access_info: access_info
        ? { ...access_info, user_slug: stored.access_info.user_slug }
        : stored.access_info,
    };
    if (access_info) rememberNew(access_info.access_token);
    write(merged);
    updateCookie('access_info', encodeURIComponent(JSON.stringify(merged.access_info)));
    updateCookie('x_session', merged.x_session);
  } catch (originalError) {
    errorReports.captureException(new Error('Error updating tokens'), { extra: { originalError } });
    logger.warning('Update tokens failed', messageOf(originalError) ?? String(originalError));
  }
}

function remove() {
  current = undefined;
  removals += 1;
  try {
    encryptedStorage.delete(AUTH_TOKENS.ACCESS_INFO);
    encryptedStorage.delete(AUTH_TOKENS.X_SESSION);
    encryptedStorage.delete(CLOCK_AHEAD);
  } catch (error) {
    logger.warning('Remove tokens failed', messageOf(error) ?? String(error));
  }
  for (const listener of [...onRemoval]) listener();
}

function hasExpired({ exp }: TokenClaims, clockAhead: number) {
  return exp !== undefined && Date.now() - clockAhead >= exp * 1000;
}

/** A missing session has not expired: there is nothing to refresh. */
function isCurrentTokenExpired() {
  try {
    if (!current) getAccessToken();
    return current ? hasExpired(current.claims, current.clockAhead) : false;
  } catch {
    return false;
  }
}

/**
 * If this is true, the session ends without a request to the server. The device's clock may have
 * been corrected since its deviation was measured, so the token must have expired with and without
 * it.
 */
function isRefreshTokenExpired() {
  try {
    const claims = decodeToken(get().access_info.refresh_token);
    return [0, current?.clockAhead ?? 0].every((clockAhead) => hasExpired(claims, clockAhead));
  } catch {
    return false;
  }
}

export function getAccessToken() {
  if (current) return current.token;
  const accessInfo = readAccessInfo();
  if (!accessInfo) throw new Error(UNAVAILABLE_TOKENS);
  remember(accessInfo.access_token);
  return accessInfo.access_token;
}

/** The token that this window sends; another window may have stored a newer one. */
const getUsedToken = () => current?.token;

export const tokenStore = {
  AUTH_TOKENS,
  set,
  get,
  update,
  remove,
  isCurrentTokenExpired,
  isRefreshTokenExpired,
  getAccessToken,
  getUsedToken,
  countLogins,
  followSession,
  keepForSession,
  onRemove,
};
