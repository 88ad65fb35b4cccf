import { palette } from '@/design-system/assets';
import { device } from '@/platform/device';
import { errorReports } from '@/platform/error-reports';
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import urlConfig from '@/shell/config';
import { NavigationService } from '@/shell/navigation-service';
import { expectCallback } from './expected-callback';
import { formBody } from './requests';

const { identityRedirectUrl } = urlConfig.keycloak;

/** Shows the login page in the app's own web view. */
export function openLoginWebview() {
  NavigationService.navigate({
    name: 'Webview',
    params: {
      url: urlConfig.enduser.webviewLogin(identityRedirectUrl),
      transition: 'modal',
      isLogin: true,
    },
  });
}

/** Shows the login page in a private browser session, or in the web view where that is not to be had. */
export async function openLoginInAppBrowser(): Promise<void> {
  try {
    const { facts } = device;
    const page = urlConfig.enduser.webviewLogin(identityRedirectUrl);
    const askingDevice = formBody({
      deviceId: await device.getDeviceId(),
      deviceOs: `${facts.systemName} ${facts.systemVersion}`,
      deviceModel: facts.model,
      appVersion: facts.version,
    });
    if (!(await inAppBrowser.isAvailable())) {
      openLoginWebview();
      return;
    }
    const stopExpecting = expectCallback();
    const result = await inAppBrowser.openAuth(`${page}&${askingDevice}`, identityRedirectUrl, {
      toolbar: palette.upliftNew,
      secondaryToolbar: palette.staminaNew,
      controls: 'white',
    });
    if (result.type !== 'success' || !result.url) {
      stopExpecting();
      NavigationService.goBack();
      return;
    }
    await links.open(result.url);
  } catch (error) {
    errorReports.captureException(error);
    openLoginWebview();
  }
}
