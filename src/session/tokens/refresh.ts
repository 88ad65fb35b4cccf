import { connectivity } from '@/platform/connectivity';
import { device } from '@/platform/device';
import { profileSync } from '@/platform/profile-sync';
import { takeTurn } from '@/platform/turns';
import { exchangeWithin } from '@/session/network';
import urlConfig, { currentConfig, ENVS } from '@/shell/config';
import { logger, trackEvent } from '@/shell/reporting';
import { type AccessInfo, AccessInfoService, isTokenResponse } from './access-info';
import { decodeToken } from './claims';
import { getDeviceHeaders } from './device-headers';
import { type Session, tokenStore } from './token-store';

export const RefreshTokenErrorCodes = {
  AUTH_ERROR: 'AUTH_ERROR',
  UNKOWN_NETWORK_ERROR: 'UNKOWN_NETWORK_ERROR',
  INTERNET_UNREACHEABLE: 'INTERNET_UNREACHEABLE',
} as const;

type RefreshTokenErrorCode = keyof typeof RefreshTokenErrorCodes;

export class RefreshTokenError extends Error {
  override name = 'RefreshTokenError';
  readonly reason?: string;
  readonly responseStatus?: number;

  constructor(
    readonly code: RefreshTokenErrorCode,
    details: { reason?: string; responseStatus?: number } = {},
  ) {
    super(`[RefreshTokenError] ${code}`);
    Object.assign(this, details);
  }
}

interface Refresh {
  accessInfo: Promise<AccessInfo>;
  isForOpenSession: () => boolean;
}

let inFlight: Refresh | undefined;

/**
 * Exchanges the refresh token for new tokens. Callers during a running exchange get its promise.
 */
export function execute(): Promise<AccessInfo> {
  // A refresh for a session that has ended is not shared with the next member.
  if (!inFlight?.isForOpenSession()) inFlight = start();
  return inFlight.accessInfo;
}

/**
 * Refreshes in one browser window at a time. The windows share one session, and the server may
 * refuse a refresh token that another window has used: if another window has stored newer tokens,
 * those are taken.
 */
function refreshInTurn(): Promise<AccessInfo> {
  const usedToken = tokenStore.getUsedToken();
  return takeTurn('token-refresh', async () => {
    const { access_info } = readSession();
    const isRenewed = usedToken !== undefined && access_info.access_token !== usedToken;
    return isRenewed && !tokenStore.isCurrentTokenExpired() ? access_info : refreshIdentityToken();
  });
}

function start(): Refresh {
  const refresh: Refresh = {
    isForOpenSession: tokenStore.followSession(),
    // Cleared before the callers continue, so that their next call starts a new refresh.
    accessInfo: refreshInTurn().finally(() => {
      if (inFlight === refresh) inFlight = undefined;
    }),
  };
  return refresh;
}

export async function refreshIdentityToken(): Promise<AccessInfo> {
  const session = readSession();
  try {
    const accessInfo = await exchange(session);
    trackEvent('auth_token_refreshed_identity');
    logger.warning('auth_token_refreshed_identity');
    return accessInfo;
  } catch (error) {
    trackEvent('refresh_token_error_identity', { client_id: currentConfig.KEYCLOAK_APP_ID });
    logger.error('RefreshTokenError_identity', error);
    throw error;
  }
}

function readSession() {
  try {
    return tokenStore.get();
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    throw new RefreshTokenError(RefreshTokenErrorCodes.AUTH_ERROR, {
      reason: `NO_TOKENS: ${String(error)} (${message})`,
    });
  }
}

async function exchange(session: Session) {
  const isStillOpen = tokenStore.followSession();
  const { ok, status, text } = await post(session.access_info.refresh_token);
  // After the member signed out, or somebody else signed in, the answer must neither replace the new
  // session nor end it: it fails with an error that has no code.
  if (!isStillOpen() || !isStored(session)) {
    throw new Error('The session changed during the token refresh');
  }
  if (!ok) {
    throw new RefreshTokenError(RefreshTokenErrorCodes.AUTH_ERROR, { responseStatus: status });
  }

  const answer: unknown = JSON.parse(text);
  if (!isTokenResponse(answer)) throw new Error('The identity server answered without tokens');
  const claims = decodeToken(answer.access_token);
  AccessInfoService.setClientType(claims.client_type);
  AccessInfoService.setLastCheckInDate(claims.last_checkin_at);
  const accessInfo: AccessInfo = {
    ...AccessInfoService.formatAccessInfo(answer, claims),
    user_slug: session.access_info.user_slug,
  };
  syncProfile(accessInfo.access_token);
  tokenStore.update({ access_info: accessInfo, x_session: accessInfo.access_token });
  return accessInfo;
}

/** Other windows of the app share the store. */
function isStored({ access_info }: Session) {
  return readSession().access_info.session_state === access_info.session_state;
}

/** Everybody waits for this answer, so a connection that has gone silent must not hold it up for ever. */
async function post(refreshToken: string) {
  const headers = {
    'Content-Type': 'application/x-www-form-urlencoded',
    ...(await getDeviceHeaders()),
  };
  const body = new URLSearchParams({
    grant_type: 'refresh_token',
    client_id: currentConfig.KEYCLOAK_APP_ID,
    refresh_token: refreshToken,
  }).toString();
  try {
    return await exchangeWithin(
      `${currentConfig.IDENTITY_URL}/${urlConfig.keycloak.tokenUrl}`,
      { method: 'POST', headers, body },
      async (response) => ({
        ok: response.ok,
        status: response.status,
        text: await response.text(),
      }),
    );
  } catch (error) {
    const netInfoUsed = await connectivity.fetch().catch(() => undefined);
    logger.error('refreshIdentityToken_request_error', { error, netInfoUsed });
    throw new RefreshTokenError(
      netInfoUsed?.isInternetReachable
        ? RefreshTokenErrorCodes.UNKOWN_NETWORK_ERROR
        : RefreshTokenErrorCodes.INTERNET_UNREACHEABLE,
    );
  }
}

/** Lets the service read the member's outside data sources with the new token. Never fails. */
export async function syncProfile(token: string) {
  try {
    await profileSync.enableExternalSourcesSync({
      environment: ENVS.PROFILE ?? '',
      headers: { 'User-Agent': await device.getUserAgent() },
      token,
    });
  } catch (error) {
    logger.warning('enableExternalSourcesSync [Error]', error);
  }
}
