import { inAppBrowser } from '@/platform/in-app-browser';
import { decodeToken } from '@/session/tokens';
import {
  NavigationService,
  toDestination,
  trackRouteNavigationStarted,
} from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { store } from '@/store';
import { isCallbackExpected } from './expected-callback';
import {
  getUrlParams,
  getUserInfoForLogin,
  handleInAppBrowser,
  handleLogin,
  handleLoginError,
  setTokens,
} from './login';
import { getAccessToken, getAccessTokenFromActionToken } from './token-exchange';

const linkType = 'keycloak_authorizer';

/** Codes and action tokens of this run. A failed one is not tried again: it is spent at the server. */
const handledKeys = new Set<string>();

interface LinkContext {
  scheme: string;
  path: string;
}

async function authorize({ scheme, path }: LinkContext) {
  const params = getUrlParams({ path }) ?? {};
  const { code, action_token, screenName, ...routeParams } = params;
  const redirectUri = `${scheme}${path.split('?')[0]?.slice(1) ?? ''}`;
  const key = code || action_token;
  const isAutoLogin = Boolean(action_token);
  if (!key) return;
  if (handledKeys.has(key)) {
    logger.info('Keycloak trigged multiple deeplinks:', { screenName, ...routeParams });
    return;
  }
  if (!isCallbackExpected()) {
    logger.warning('A sign-in callback that nobody asked for was ignored');
    return;
  }
  handledKeys.add(key);

  try {
    const response = isAutoLogin
      ? await getAccessTokenFromActionToken(key)
      : await getAccessToken(key, redirectUri);
    await setTokens(response, decodeToken(response.access_token));
    handleLogin(await getUserInfoForLogin(response));
    if (isAutoLogin) handleInAppBrowser(store.getState())();
    trackRouteNavigationStarted({ screen: 'KeycloakLogin', type: linkType });
    const destination =
      screenName && toDestination(screenName, { origin: linkType, ...routeParams });
    if (destination) NavigationService.navigate({ ...destination, deeplinkPath: linkType });
  } catch (error) {
    handleLoginError(error, { screenName, ...routeParams }, isAutoLogin);
  }

  if (!isAutoLogin && store.getState().config.enableInAppBrowserSignin) inAppBrowser.close();
}

/** The address at which the identity server hands a finished login back to the app. */
export const keycloakAuthorizer = { path: /\/keycloak_authorizer/, callback: authorize };
