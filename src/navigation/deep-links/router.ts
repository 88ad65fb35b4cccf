import urlConfig, { deeplinkURLS } from '@/shell/config';
import {
  NavigationService,
  trackInitialUrlEvaluation,
  trackUrlEvaluated,
} from '@/shell/navigation-service';
import { store } from '@/store';
import { convertRedirectURL2DeepLink, extractDeeplinkPath } from './addresses';
import { handlers } from './handlers';
import { createUrlRouter } from './url-router';

const CHECK_INTERVAL = 1000;
const MAXIMUM_CHECKS = 10;

const urlRouter = createUrlRouter();

export function addRoutesToDeepLinking() {
  const { deepLinkPrefix, deepLinkRetroPrefix } = urlConfig;
  for (const prefix of [deepLinkPrefix, deepLinkRetroPrefix, ...deeplinkURLS]) {
    urlRouter.addPrefix(prefix);
  }
  for (const handler of handlers) urlRouter.addHandler(handler);
}

/**
 * An address that starts the app is held until the signed-in app stands, which then evaluates it.
 * Following it before would open its screen twice, or lose it when the start is over.
 */
function comesAgain(url: string) {
  const isSignedInAppOpen = NavigationService.getRef()
    ?.getRootState()
    ?.routes.some(({ name }) => name === 'Mirel');
  return store.getState().user.initialUrl === url && !isSignedInAppOpen;
}

/** Follows an address as soon as the app can navigate; one that waits too long is dropped. */
export function evaluateUrl(url: string) {
  const type = extractDeeplinkPath(url);
  trackInitialUrlEvaluation({ url, type });

  function evaluate() {
    if (!comesAgain(url)) urlRouter.evaluate(convertRedirectURL2DeepLink(url));
    trackUrlEvaluated({ url, type });
  }

  if (NavigationService.hasRoute('Mirel')) {
    evaluate();
    return;
  }
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    const isReady = NavigationService.hasRoute('Mirel');
    if (!isReady && checks <= MAXIMUM_CHECKS) return;
    clearInterval(timer);
    if (checks <= MAXIMUM_CHECKS) evaluate();
  }, CHECK_INTERVAL);
}
