/*
 * Handles the links around signing up: three open a page of the main site, and one ends the
 * sign-up by opening the login. The pages share one address builder and are shown in the Webview
 * route, except that the plain sign-up link uses the in-app browser when the configuration says
 * so. Signed-in members are ignored, but the family member link signs them out first.
 */
import { inAppBrowser } from '@/platform/in-app-browser';
import { openLoginWebview } from '@/session/identity';
import { isUserLogged } from '@/session/user';
import { currentConfig } from '@/shell/config';
import { getParams } from '@/shell/helpers';
import { NavigationService, trackRouteNavigationStarted } from '@/shell/navigation-service';
import { logger, trackEvent } from '@/shell/reporting';
import { closeBrowser, store } from '@/store';
import { open } from './in-app-browser';
import { signOutInSight } from './signing-out';
import type { PathHandler } from './types';

const type = 'sign-up';

const isSignedIn = () => isUserLogged(store.getState());

/** The address of the sign-up page, with the link's own query and the visitor's origin. */
function signUpPage(page: string, path: string, origin: string) {
  // Stops before a fragment, so that `origin` still lands in the query. '/sign-up/link/?a=1#top'
  // gives '?a=1&origin=mobile_app'; without a query the result ends in '?origin=mobile_app'.
  const query = path.match(/\?[^#]+/)?.[0];
  const address = `${currentConfig.RAILS_URL}/sign-up/${page}`;
  return query ? `${address}${query}&origin=${origin}` : `${address}?origin=${origin}`;
}

function openInWebview(params: object) {
  NavigationService.navigate({ name: 'Webview', params, deeplinkPath: type });
}

export const signUpLink: PathHandler = {
  path: /\/sign-up\/link\//,
  callback({ path }) {
    if (isSignedIn()) return;
    try {
      const url = signUpPage('', path, 'mobile_app');
      if (store.getState().config.signUpAppWebview) {
        openInWebview({
          url,
          transition: 'modal',
          enableNavigation: true,
          enableKeyboardAvoidingView: true,
          shouldEnableOnLoadStart: true,
        });
      } else {
        open({ url, inAppBrowserOptions: { fullScreen: true } });
      }
      trackEvent('mirel_signup_deeplink', getParams(path));
      trackRouteNavigationStarted({ screen: 'SignUp', type });
    } catch (error) {
      logger.error('Signup deeplink service', { error });
    }
  },
};

export const signUpEligibility: PathHandler = {
  path: /\/sign-up\/eligibility(.*)/,
  callback({ path }) {
    if (isSignedIn()) return;
    openInWebview({ url: signUpPage('eligibility', path, 'i2s_deeplink'), isSignup: true });
    trackRouteNavigationStarted({ screen: 'SignUpEligibility', type });
  },
};

export const signUpFamilyMember: PathHandler = {
  path: /\/sign-up\/family-member(.*)/,
  async callback({ path }) {
    try {
      // Awaited so that the page opens only after the sign-out and its pause are over. If signing
      // out fails, the error is logged below and no page opens.
      if (isSignedIn()) await signOutInSight('signup.family-member.deeplink.logout');
      openInWebview({ url: signUpPage('family-member/', path, 'mobile_app'), isSignup: true });
      trackEvent('mirel_signup_deeplink', getParams(path));
      trackRouteNavigationStarted({ screen: 'SignUpFamilyMember', type });
    } catch (error) {
      logger.error('Signup family member deeplink service', { error });
    }
  },
};

export const signUpEnd: PathHandler = {
  path: /\/mirel_sign_up_end/,
  callback() {
    if (isSignedIn()) return;
    try {
      const { config, browser } = store.getState();
      // The same setting decided in `signUpLink` how the page was shown, so it tells here what to
      // undo: step back from the Webview route, or close the browser and record that in the store.
      // With no browser open, the login simply follows.
      if (config.signUpAppWebview) {
        NavigationService.goBack();
      } else if (browser.open) {
        inAppBrowser.close();
        store.dispatch(closeBrowser());
      }
      openLoginWebview();
      trackRouteNavigationStarted({ screen: 'MirelSignUpEnd', type: 'mirel_sign_up_end' });
    } catch (error) {
      logger.error('Mirel SignUp End', { error });
    }
  },
};
