import type { ApolloClient } from '@apollo/client';
import { engagement } from '@/platform/engagement';
import { errorReports } from '@/platform/error-reports';
import { push } from '@/platform/push';
import { decodeToken, type tokenStore } from '@/session/tokens';
import { ENVS } from '@/shell/config';
import { StorageKeysDictionary as keys } from '@/shell/constants';
import { logger, type trackEvent } from '@/shell/reporting';
import { get, set } from '@/shell/storage';
import { getAppData } from './app-data';
import {
  REGISTER_PUSH_NOTIFICATION_TOKEN,
  REGISTER_PUSH_NOTIFICATION_TOKEN_REFRESHED,
} from './mutations';

type Tokens = Pick<typeof tokenStore, 'get'>;

/**
 * Stores a new token and marks it as changed. Until the back end has confirmed it, each login and
 * start sends it again.
 */
function keepNewToken(token: string): boolean {
  if (token === get(keys.CURRENT_PUSH_NOTIFICATION_TOKEN)) return false;
  set(keys.CURRENT_PUSH_NOTIFICATION_TOKEN, token);
  set(keys.PUSH_NOTIFICATION_TOKEN_CHANGED, true);
  return true;
}

async function register(
  client: ApolloClient,
  tokens: Tokens,
  token: string,
  mutation = REGISTER_PUSH_NOTIFICATION_TOKEN,
): Promise<boolean> {
  const { data } = await client.mutate({
    mutation,
    variables: {
      token,
      sessionId: tokens.get().access_info.session_state ?? '',
      appData: await getAppData(),
    },
    fetchPolicy: 'no-cache',
  });
  const answer = data?.registerPushNotificationToken;
  if (!answer || !('tokenId' in answer) || !answer.tokenId) return false;
  set(keys.PUSH_NOTIFICATION_TOKEN_ID, answer.tokenId);
  set(keys.PUSH_NOTIFICATION_TOKEN_CHANGED, false);
  return true;
}

function isSignedIn(tokens: Tokens): boolean {
  try {
    return Boolean(tokens.get());
  } catch {
    return false;
  }
}

async function registerRefreshed(client: ApolloClient, tokens: Tokens, token: string) {
  try {
    engagement.registerPushToken(token);
    keepNewToken(token);
    if (!isSignedIn(tokens)) return;
    await register(client, tokens, token, REGISTER_PUSH_NOTIFICATION_TOKEN_REFRESHED);
  } catch (error) {
    errorReports.captureException(error);
  }
}

/** Registers the device's push token, and each new one while the app runs. */
export async function setUpPushNotificationToken(
  client: ApolloClient,
  tokens: Tokens,
  send: (event: string) => unknown,
): Promise<void> {
  if (ENVS.E2E) return;
  push.onTokenRefresh((token) => void registerRefreshed(client, tokens, token));
  try {
    const token = await push.getToken();
    if (token && keepNewToken(token)) send('push_token_changed');
  } catch (error) {
    // Phones without the system's push service have no token.
    logger.warning('No push token', error);
  }
}

/** Whether the session has a push token; undefined if it can't have one. */
function readPushDetails(tokens: Tokens, origin: string): { hasToken: boolean } | undefined {
  try {
    const { has_push_token } = decodeToken(tokens.get().access_info.access_token);
    return typeof has_push_token === 'boolean' ? { hasToken: has_push_token } : undefined;
  } catch (error) {
    logger.warning('No push details in the session', origin, error);
    return undefined;
  }
}

/** Registers the token again, because a login opens a new session at the back end. */
export async function registerPushNotificationTokenOnLogin(
  client: ApolloClient,
  tokens: Tokens,
  track: typeof trackEvent,
): Promise<void> {
  const token = await push.getToken();
  if (!token) return;
  const details = readPushDetails(tokens, 'login');
  if (!details) return;
  if (!keepNewToken(token) && !details.hasToken) set(keys.PUSH_NOTIFICATION_TOKEN_CHANGED, true);
  try {
    if (await register(client, tokens, token)) track('push_token_registered_login');
  } catch (error) {
    errorReports.captureException(error);
  }
}
