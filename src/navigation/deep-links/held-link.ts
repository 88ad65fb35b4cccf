import { setUserInitialUrl } from '@/session/user';
import { NavigationService } from '@/shell/navigation-service';
import { store } from '@/store';
import { app } from './home-links';
import { urlIdWithActionToken } from './identity-link';
import type { PathHandler } from './types';

const claims = ['ClaimFeedback', 'ClaimTerms'];
const forcedUpdates = ['DeprecateAppVersion', 'DeprecateOSVersion'];

/** Links that open no screen of the signed-in app. */
const withoutMemberScreens: readonly PathHandler[] = [app, urlIdWithActionToken];

let isSignedInAppOpen = false;

export function setSignedInAppOpen(isOpen: boolean) {
  isSignedInAppOpen = isOpen;
}

/**
 * Whether a member's link can be followed now. If the signed-in app is not open yet, the link is
 * kept in the store, and followed when it is: earlier the link would open its screen twice, lose it
 * at the end of the start, or skip a forced update.
 */
export function release(url: string, handler: PathHandler | undefined): boolean {
  if (store.getState().user.initialUrl !== url) return true;
  const shown = NavigationService.getRef()?.getRootState()?.routes.at(-1)?.name ?? '';
  const isDue = claims.includes(shown)
    ? withoutMemberScreens.some((one) => one === handler)
    : isSignedInAppOpen && !forcedUpdates.includes(shown);
  // "app" starts the app. Kept during a start, it would cause a second one.
  if (isDue || handler === app) store.dispatch(setUserInitialUrl(null));
  return isDue;
}
