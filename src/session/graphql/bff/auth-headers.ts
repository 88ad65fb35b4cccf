/*
 * Builds the headers of a request to the gateway, or decides that it must not be sent. The
 * factory's function renews an expired token first, then reads session and state, and returns null
 * when the member is signed out. A failure that ends the session signs the member out and also
 * gives null; other failures are thrown on to the caller.
 */
import { Dimensions, PixelRatio } from 'react-native';
import { device } from '@/platform/device';
import { locales } from '@/platform/locales';
import { hasPermissionNotification } from '@/session/permissions';
import {
  checkKeycloakEnabled,
  execute,
  RefreshTokenError,
  type Session,
  tokenStore,
  UNAVAILABLE_TOKENS,
} from '@/session/tokens';
import { getBaseCountry, isUserLogged, logoutUser } from '@/session/user';
import { getBestAvailableLanguage, getDeviceCountry } from '@/shell/legacy-texts';
import { logger, service } from '@/shell/reporting';
import type { LinkStore } from '../link-store';

/** HTTP headers; numbers and booleans are sent as text. */
export type Headers = Record<string, string | number | boolean>;

/**
 * Screen density and width are read once, when the module loads, and serve all requests.
 */
const dpr = PixelRatio.get();
const { width } = Dimensions.get('window');

/** The login requests the profile before the session counts as signed in. */
const allowedWhileSignedOut = 'userProvider';

/** Resolves to null for an operation that must not be sent. */
export function authHeadersFactory(store: LinkStore) {
  return async (operationName: string | undefined): Promise<{ headers: Headers } | null> => {
    try {
      if (tokenStore.isCurrentTokenExpired()) await execute();
      // Must follow the renewal, or the headers would carry the expired token.
      const session = tokenStore.get();
      const state = store.getState();
      if (operationName !== allowedWhileSignedOut && !isUserLogged(state)) return null;
      const [instanceId, userAgent] = await Promise.all([
        service.getInstanceId(),
        device.getUserAgent(),
      ]);
      return { headers: buildHeaders(session, state, userAgent, instanceId) };
    } catch (error) {
      // A failed renewal for another reason, such as a lost connection, must not sign the member
      // out.
      if (!endsSession(error, store)) throw error;
      logger.warning('logoutUser: error', error);
      store.dispatch(logoutUser('authHeaders.refresh_token_error'));
      return null;
    }
  };
}

/**
 * A refused renewal always ends the session. Missing tokens end it only for a signed-in member,
 * because during the login there is no session to end yet.
 */
function endsSession(error: unknown, store: LinkStore) {
  if (error instanceof RefreshTokenError) return error.code === 'AUTH_ERROR';
  const isUnavailable = error instanceof Error && error.message === UNAVAILABLE_TOKENS;
  return isUnavailable && isUserLogged(store.getState());
}

function buildHeaders(
  { access_info: { access_token }, x_session }: Session,
  state: ReturnType<LinkStore['getState']>,
  userAgent: string,
  instanceId: string | null | undefined,
): Headers {
  // The time zone is turned to minutes ahead of UTC: at UTC-3 `getTimezoneOffset` gives 180, so
  // -180 is sent. `Viewport-Width` is in physical pixels: density 3 and width 390 give 1170. `jwt`
  // and `x-device-id` are left out altogether when they do not apply.
  return {
    accept: '*/*',
    'content-type': 'application/json',
    Authorization: `Bearer ${access_token}`,
    'Accept-Language': getBestAvailableLanguage() || 'en',
    'Device-Country': getDeviceCountry(),
    Country: getBaseCountry({ state, requireWebviewCountry: true }),
    'User-Agent': userAgent,
    'App-Version': device.facts.version,
    'Viewport-Width': dpr * width,
    dpr,
    width,
    'device-timezone': 0 - new Date().getTimezoneOffset(),
    'notification-permission-allowed': hasPermissionNotification(state),
    'class-search-experiment-variant': String(state.config.searchExperimentArgs || ''),
    timezone: locales.getTimeZone(),
    ...(checkKeycloakEnabled(access_token) ? {} : { jwt: x_session }),
    ...(instanceId ? { 'x-device-id': instanceId } : {}),
  };
}
