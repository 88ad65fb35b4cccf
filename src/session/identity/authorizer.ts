import { inAppBrowser } from '@/platform/in-app-browser';
import type { TokenResponse } from '@/session/tokens';
import { isUserLogged } from '@/session/user';
import {
  NavigationService,
  toDestination,
  trackRouteNavigationStarted,
} from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { store } from '@/store';
import { isVisitOpen, takeActionToken } from './handed-over-login';
import { getUrlParams, handleInAppBrowser, handleLoginError, logIn } from './login';
import { openLoginWebview } from './login-page';
import { answerSignIn, followNewLogin } from './sign-in';
import { getAccessToken, getAccessTokenFromActionToken } from './token-exchange';

const linkType = 'keycloak_authorizer';

/** Codes and action tokens of this run. A failed one is not tried again: it is spent at the server. */
const handledKeys = new Set<string>();

interface LinkContext {
  scheme: string;
  path: string;
}

/** How to trade in what the callback brings; nothing when the app did not ask for it. */
function findExchange(
  { code, action_token, state }: Record<string, string>,
  redirectUri: string,
): (() => Promise<TokenResponse>) | undefined {
  if (action_token) {
    const key = code || action_token;
    return takeActionToken() ? () => getAccessTokenFromActionToken(key) : undefined;
  }
  const verifier = answerSignIn(state);
  return code && verifier ? () => getAccessToken(code, redirectUri, verifier) : undefined;
}

async function authorize({ scheme, path }: LinkContext) {
  const params = getUrlParams({ path }) ?? {};
  const { code, action_token, state: _, screenName, ...routeParams } = params;
  const redirectUri = `${scheme}${path.split('?')[0]?.slice(1) ?? ''}`;
  const key = code || action_token;
  const isAutoLogin = Boolean(action_token);
  if (!key) return;
  if (handledKeys.has(key)) {
    logger.info('Keycloak trigged multiple deeplinks:', { screenName, ...routeParams });
    return;
  }
  const exchange = findExchange(params, redirectUri);
  if (!exchange) {
    logger.warning('A sign-in callback that nobody asked for was ignored');
    const state = store.getState();
    // The sign-up page in the system's browser also offers a login. The app didn't start that one,
    // so its callback has no `state`.
    if (!params.state && isVisitOpen() && !isUserLogged(state)) {
      handleInAppBrowser(state)();
      await openLoginWebview();
    }
    return;
  }
  handledKeys.add(key);
  const isNewest = followNewLogin();

  try {
    if (!(await logIn(await exchange(), isNewest))) return;
    if (isAutoLogin) handleInAppBrowser(store.getState())();
    trackRouteNavigationStarted({ screen: 'KeycloakLogin', type: linkType });
    const destination =
      screenName && toDestination(screenName, { origin: linkType, ...routeParams });
    if (destination) NavigationService.navigate({ ...destination, deeplinkPath: linkType });
  } catch (error) {
    if (!isNewest()) {
      logger.warning('A login that was given up has failed', error);
      return;
    }
    handleLoginError(error, { screenName, ...routeParams }, isAutoLogin);
  }

  if (!isAutoLogin && store.getState().config.enableInAppBrowserSignin) inAppBrowser.close();
}

/** The address at which the identity server hands a finished login back to the app. */
export const keycloakAuthorizer = { path: /\/keycloak_authorizer/, callback: authorize };
