import { setUserInitialUrl } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import { store } from '@/store';
import { app } from './home-links';
import { urlIdWithActionToken } from './identity-link';
import type { PathHandler } from './types';

const claims = ['ClaimFeedback', 'ClaimTerms'];
const forcedUpdates = ['DeprecateAppVersion', 'DeprecateOSVersion'];

/** These open no screen of the signed-in app. */
const withoutMemberScreens: readonly PathHandler[] = [app, urlIdWithActionToken];

let isSignedInAppOpen = false;

export function setSignedInAppOpen(isOpen: boolean) {
  isSignedInAppOpen = isOpen;
}

/**
 * A member's link is held until the signed-in app stands, which then evaluates it. Following it
 * before would open its screen twice, lose it when the start is over, or pass a forced update.
 * Answers whether it is to be followed now, and then holds it no longer.
 */
export function release(url: string, handler: PathHandler | undefined): boolean {
  if (store.getState().user.initialUrl !== url) return true;
  const shown = NavigationService.getRef()?.getRootState()?.routes.at(-1)?.name ?? '';
  const isDue = claims.includes(shown)
    ? withoutMemberScreens.some((one) => one === handler)
    : isSignedInAppOpen && !forcedUpdates.includes(shown);
  // "app" asks for a start. Held over the one that is under way, it would cause a second.
  if (isDue || handler === app) store.dispatch(setUserInitialUrl(null));
  return isDue;
}
