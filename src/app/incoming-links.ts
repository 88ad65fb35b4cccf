import { addRoutesToDeepLinking, evaluateUrl, extractDeeplinkPath } from '@/navigation/deep-links';
import { links } from '@/platform/links';
import { isUserLogged, setUserDeeplinkUrl, setUserInitialUrl } from '@/session/user';
import config from '@/shell/config';
import { trackInitialTrigger, trackInitialTriggerNotLoggedIn } from '@/shell/navigation-service';
import { store } from '@/store';

/** Links that are followed without a signed-in member, since they end a sign-in or sign-up. */
const unauthenticatedPrefixes = [
  config.keycloak.identityRedirectUrl,
  config.keycloak.identityRedirectUrlRetro,
  ...Object.values(config.mirelSignUp),
];

export const checkUnauthenticatedURL = (url: string): boolean =>
  unauthenticatedPrefixes.some((prefix) => url.startsWith(prefix));

/** Follows an address now, or keeps it until the member has signed in. */
export function handleOpenURL({ url }: { url: string | null | undefined }): void {
  if (!url) return;
  const isUnauthenticated = checkUnauthenticatedURL(url);
  const tracking = { url, type: extractDeeplinkPath(url) };

  if (!isUserLogged(store.getState()) && !isUnauthenticated) {
    store.dispatch(setUserDeeplinkUrl(url));
    trackInitialTriggerNotLoggedIn(tracking);
    return;
  }
  if (!isUnauthenticated) store.dispatch(setUserInitialUrl(url));
  evaluateUrl(url);
  trackInitialTrigger(tracking);
}

/** Returns the way to stop listening. */
export function setupDeeplinkingCore(): () => void {
  addRoutesToDeepLinking();
  links.getInitialUrl().then((url) => handleOpenURL({ url }));
  return links.onUrl((url) => handleOpenURL({ url }));
}
