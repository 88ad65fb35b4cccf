import { palette } from '@/design-system/assets';
import { device } from '@/platform/device';
import { errorReports } from '@/platform/error-reports';
import { inAppBrowser } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import urlConfig from '@/shell/config';
import { wait } from '@/shell/helpers';
import { t } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { formBody } from './requests';
import { endSignIn, startSignIn } from './sign-in';

const { identityRedirectUrl } = urlConfig.keycloak;

/** Shows the login page in the app's own web view. */
export async function openLoginWebview(): Promise<void> {
  // A link that leads here may have started the app, and the first screen would take the page's place.
  while (NavigationService.getCurrentRoute()?.name === 'AuthLoading') await wait(100);
  const url = await startSignIn();
  if (!url) return;
  NavigationService.navigate({
    name: 'Webview',
    params: { url, transition: 'modal', isLogin: true },
  });
}

/** Shows the login page in a private browser session, or in the web view where that is not to be had. */
export async function openLoginInAppBrowser(): Promise<void> {
  try {
    const { facts } = device;
    const askingDevice = formBody({
      deviceId: await device.getDeviceId(),
      deviceOs: `${facts.systemName} ${facts.systemVersion}`,
      deviceModel: facts.model,
      appVersion: facts.version,
    });
    if (!(await inAppBrowser.isAvailable())) {
      await openLoginWebview();
      return;
    }
    const page = await startSignIn();
    if (!page) return;
    const result = await inAppBrowser.openAuth(`${page}&${askingDevice}`, identityRedirectUrl, {
      toolbar: palette.upliftNew,
      secondaryToolbar: palette.staminaNew,
      controls: 'white',
      closeLabel: t('accessibility.control.close'),
    });
    if (result.type !== 'success' || !result.url) {
      endSignIn(page);
      NavigationService.goBack();
      return;
    }
    await links.open(result.url);
  } catch (error) {
    errorReports.captureException(error);
    await openLoginWebview();
  }
}
