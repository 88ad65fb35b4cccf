import urlConfig, { currentConfig, deeplinkURLS } from '@/shell/config';
import {
  NavigationService,
  trackInitialUrlEvaluation,
  trackUrlEvaluated,
} from '@/shell/navigation-service';
import { store } from '@/store';
import { convertRedirectURL2DeepLink, extractDeeplinkPath } from './addresses';
import { handlers } from './handlers';
import { release } from './held-link';
import { createUrlRouter } from './url-router';

const CHECK_INTERVAL = 1000;
const MAXIMUM_CHECKS = 10;

const urlRouter = createUrlRouter();

export function addRoutesToDeepLinking() {
  const { deepLinkPrefix, deepLinkRetroPrefix } = urlConfig;
  for (const prefix of [deepLinkPrefix, deepLinkRetroPrefix, ...deeplinkURLS]) {
    urlRouter.addPrefix(prefix);
  }
  // Sign-up links are addresses of the main site. With a local back end that is not in
  // `deeplinkURLS`.
  const site = currentConfig.RAILS_URL;
  if (!deeplinkURLS.some((prefix) => site.startsWith(prefix))) urlRouter.addPrefix(site);
  for (const handler of handlers) urlRouter.addHandler(handler);
}

/**
 * The link whose evaluation was tracked last. A link that is kept for the signed-in app is
 * evaluated twice, but tracked once.
 */
let toldUrl: string | undefined;

const isHeld = (url: string) => store.getState().user.initialUrl === url;

/** Follows a link as soon as the app can navigate. After a time limit the link is dropped. */
export function evaluateUrl(url: string) {
  const type = extractDeeplinkPath(url);
  if (toldUrl !== url || !isHeld(url)) trackInitialUrlEvaluation({ url, type });
  toldUrl = isHeld(url) ? url : undefined;

  function evaluate() {
    const found = urlRouter.find(convertRedirectURL2DeepLink(url));
    if (release(url, found?.handler)) found?.handler.callback(found.link);
    if (isHeld(url)) return;
    toldUrl = undefined;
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
