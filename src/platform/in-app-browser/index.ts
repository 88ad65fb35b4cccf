import { os } from '../os';
import type { InAppBrowser } from './types';

export type * from './types';

const loadKit = () => import('expo-web-browser');

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    if (os === 'ios') return true;
    const { getCustomTabsSupportingBrowsersAsync } = await loadKit();
    return (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  },
  async open(url) {
    const { openBrowserAsync } = await loadKit();
    await openBrowserAsync(url);
  },
  async openAuth(url, redirectUrl, colours) {
    const { openAuthSessionAsync, WebBrowserPresentationStyle } = await loadKit();
    const result = await openAuthSessionAsync(url, redirectUrl, {
      preferEphemeralSession: true,
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      dismissButtonStyle: 'close',
      showTitle: true,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
      showInRecents: true,
      readerMode: false,
      toolbarColor: colours?.toolbar,
      secondaryToolbarColor: colours?.secondaryToolbar,
      controlsColor: colours?.controls,
    });
    return result.type === 'success' && 'url' in result
      ? { type: 'success', url: result.url }
      : { type: 'cancel' };
  },
  close() {
    const dismiss = async () => {
      const { dismissAuthSession, dismissBrowser } = await loadKit();
      // Android closes its browser by itself when the page leads back into the app.
      if (os !== 'ios') return;
      dismissAuthSession();
      await dismissBrowser();
    };
    void dismiss().catch(() => undefined);
  },
};
