import { inAppBrowser } from '@/platform/in-app-browser';
import { takeTurn } from '@/platform/turns';
import {
  AccessInfoService,
  decodeToken,
  memberIdOf,
  setCookie,
  syncProfile,
  type TokenClaims,
  type TokenResponse,
  tokenStore,
} from '@/session/tokens';
import { type AccountInfo, isUserLogged, type UserRecord } from '@/session/user';
import { Events, emitEvent } from '@/shell/events';
import { attempt, logger, trackEvent } from '@/shell/reporting';
import { signedInMember, store } from '@/store';
import { brazeDataSender } from './engagement';
import { forgetAnswers } from './forget-answers';
import { forgetMember } from './forget-member';
import { endSession } from './requests';
import { getFromTokensOrNull, isMirelToken } from './token-claims';
import { finishSignOut, forgetLeftCookies, removeSessionCookies } from './unfinished-sign-out';
import { getUserProfile, type UserProfile } from './user-profile';

interface LoginDetails {
  data: TokenResponse;
  jwtDecoded: TokenClaims;
  user: UserProfile | null;
  isMirel: boolean;
}

export function getUrlParams({ path }: { path: string }): Record<string, string> | null {
  const [, query] = path.split(/\?(.*)/s);
  return query ? Object.fromEntries(new URLSearchParams(query)) : null;
}

async function getUserInfoForLogin(data: TokenResponse): Promise<LoginDetails> {
  const jwtDecoded = decodeToken(data.access_token);
  const isMirel = isMirelToken(data.access_token);
  const user = await getUserProfile(isMirel);
  return { data, jwtDecoded, user, isMirel };
}

async function removeTokens() {
  tokenStore.remove();
  AccessInfoService.forget();
  await removeSessionCookies();
}

/**
 * Stores a new session, unless the member has done something newer meanwhile. The web pages learn
 * the access info only: they make their own session of it.
 */
async function setTokens(response: TokenResponse, claims: TokenClaims, isNewest: () => boolean) {
  await finishSignOut();
  if (!isNewest()) return;
  // Not everybody signs out before somebody else signs in.
  const previous = getFromTokensOrNull();
  const previousId = memberIdOf(previous);
  // Those of a login that was given up. Removed later, they would take the new cookies along.
  if (previous && !isUserLogged(store.getState())) await removeTokens();
  if (!isNewest()) return;
  forgetLeftCookies();
  if (previousId !== memberIdOf(claims)) {
    await forgetAnswers();
    await forgetMember(previousId);
  }
  if (!isNewest()) return;
  AccessInfoService.setClientType(claims.client_type);
  AccessInfoService.setLastCheckInDate(claims.last_checkin_at);
  const accessInfo = AccessInfoService.formatAccessInfo(response, claims);
  try {
    await setCookie({
      key: 'access_info',
      value: encodeURIComponent(JSON.stringify(accessInfo)),
    });
    await setCookie({ key: 'x_session', value: '' });
  } catch (error) {
    logger.error('Login - setAuthCookie error:', error);
  }
  if (!isNewest()) return;
  syncProfile(response.access_token);
  tokenStore.set({ x_session: response.access_token, access_info: accessInfo });
}

/** Ends the new session of a login that was cancelled or replaced before it was complete. */
async function abandon(response: TokenResponse) {
  const isStored = getFromTokensOrNull() && tokenStore.getAccessToken() === response.access_token;
  // If a member is signed in, signing out removes the tokens.
  if (isStored && !isUserLogged(store.getState())) await removeTokens();
  await endSession(response);
}

const turnOf = ({ session_state }: TokenResponse) => `login ${session_state}`;

/**
 * Ends a session that nobody is signed in to: the app was closed after the tokens had come, and before
 * the profile. As long as another window has that session's turn, it is signing in or signed in.
 */
export async function endUnfinishedLogin(): Promise<void> {
  // This run's own login may be under way while a link opens the first screen again.
  if (tokenStore.countLogins() > 0) return;
  if (!getFromTokensOrNull() || isUserLogged(store.getState())) return;
  const session = tokenStore.get().access_info;
  await takeTurn(
    turnOf(session),
    async () => {
      if (!signedInMember.hasChanged()) await abandon(session);
    },
    Number.POSITIVE_INFINITY,
  );
}

const sessionEnd = () =>
  new Promise<void>((resolve) => {
    const stop = tokenStore.onRemove(() => {
      stop();
      resolve();
    });
  });

/**
 * Signs in with new tokens, and keeps the session's turn until it ends. Answers false when the member
 * has done something newer meanwhile.
 */
export const logIn = (response: TokenResponse, isNewest: () => boolean): Promise<boolean> =>
  new Promise((resolve, reject) => {
    takeTurn(turnOf(response), async () => {
      const isSignedIn = await finishLogin(response, isNewest);
      resolve(isSignedIn);
      if (isSignedIn) await sessionEnd();
    }).catch(reject);
  });

/** Whether another window has signed in since, which all windows then follow. */
function isReplaced({ session_state }: TokenResponse) {
  return (
    getFromTokensOrNull() !== null && tokenStore.get().access_info.session_state !== session_state
  );
}

async function finishLogin(response: TokenResponse, isNewest: () => boolean): Promise<boolean> {
  let isWanted = isNewest;
  try {
    await setTokens(response, decodeToken(response.access_token), isNewest);
    isWanted = () => isNewest() && !isReplaced(response);
    const details = isWanted() && (await getUserInfoForLogin(response));
    if (!details || !isWanted()) return false;
    handleLogin(details);
    return true;
  } catch (error) {
    if (isWanted()) throw error;
    logger.warning('A login that was given up has failed', error);
    return false;
  } finally {
    if (!isWanted()) void attempt('login given up', () => abandon(response));
  }
}

function handleLogin({ jwtDecoded, user, isMirel }: Omit<LoginDetails, 'data'>) {
  if (!user) throw new Error('A login needs the profile of its member');
  const { uid, unique_token } = jwtDecoded;
  const userData: UserRecord = {
    person: {
      id: memberIdOf(jwtDecoded),
      name: user.fullName,
      email: user.email,
      providers: user.providers,
    },
    company: { id: user.companyId },
    account_country: { country_code: user.country },
  };
  const accountInfo: AccountInfo = {
    unique_token: isMirel ? (uid ?? '') : Number(unique_token),
    account_country: user.country,
    isMirel,
  };
  emitEvent(Events.KEYCLOAK_HANDLE_LOGIN, { userData, accountInfo });
  brazeDataSender();
}

export function handleLoginError(error: unknown, _params: unknown, isAutoLogin: boolean) {
  trackEvent('login_webview_error');
  emitEvent(Events.KEYCLOAK_HANDLE_LOGIN_ERROR);
  logger.error('Keycloak authorization error:', error, { isAutoLogin });
}

export function handleInAppBrowser({ browser }: { browser: { open: boolean } }) {
  return () => {
    if (!browser.open) return;
    inAppBrowser.close();
    emitEvent(Events.KEYCLOAK_HANDLE_IN_APP_BROWSER);
  };
}
