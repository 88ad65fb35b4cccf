import { UTM_MEDIUM, UTM_SOURCE } from '@/session/network';
import urlConfig, { type WebPage } from '@/shell/config';
import { getCurrentLanguage } from '@/shell/i18n';
import { getDeviceCountry } from '@/shell/legacy-texts';
import { NavigationService } from '@/shell/navigation-service';
import { toSiteCountry } from './site-country';

type Experiment = Pick<WebPage, 'anonymousUserId' | 'experimentName' | 'experimentVariation'>;

/** Shows the service's sign-up page inside the app. */
export function openSignupWebview(experiment: Experiment = {}) {
  NavigationService.navigate({
    name: 'Webview',
    params: {
      url: urlConfig.enduser.webviewRedirect({
        country: toSiteCountry(getDeviceCountry()),
        path: 'sign_up',
        utmSource: UTM_SOURCE,
        utmMedium: UTM_MEDIUM,
        ...experiment,
      }),
      isSignup: true,
      user_language: getCurrentLanguage(),
    },
  });
}
