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

/** Every request asks for the token and its expiry: both come from here after the first read. */
let current: { token: string; claims: TokenClaims } | undefined;

function remember(token: string) {
  current = { token, claims: decodeToken(token) };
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

/** For work that takes its time: answers later on whether nobody signed out or in meanwhile. */
function followSession() {
  const then = { logins, removals };
  return () => then.logins === logins && then.removals === removals;
}

/** Calls back when the session has ended; returns the way to stop. */
function onRemove(listener: () => void) {
  onRemoval.add(listener);
  return () => {
    onRemoval.delete(listener);
  };
}

function set({ x_session, access_info }: Session) {
  if (access_info.access_token) remember(access_info.access_token);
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
    remember(merged.access_info.access_token);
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
  } catch (error) {
    logger.warning('Remove tokens failed', messageOf(error) ?? String(error));
  }
  for (const listener of [...onRemoval]) listener();
}

function hasExpired({ exp }: TokenClaims) {
  return exp !== undefined && Date.now() >= exp * 1000;
}

/** A missing session has not expired: there is nothing to refresh. */
function isCurrentTokenExpired() {
  try {
    if (current) return hasExpired(current.claims);
    const accessInfo = readAccessInfo();
    return accessInfo ? hasExpired(decodeToken(accessInfo.access_token)) : false;
  } catch {
    return false;
  }
}

function isRefreshTokenExpired() {
  try {
    return hasExpired(decodeToken(get().access_info.refresh_token));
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

export const tokenStore = {
  AUTH_TOKENS,
  set,
  get,
  update,
  remove,
  isCurrentTokenExpired,
  isRefreshTokenExpired,
  getAccessToken,
  countLogins,
  followSession,
  onRemove,
};
