import * as kit from 'expo-web-browser';
import { os } from '../os';
import type { InAppBrowser } from './types';

export type * from './types';

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    if (os === 'ios') return true;
    const { browserPackages } = await kit.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  /** `headers` has no effect, because the systems' browsers take none from an app. */
  async open(url, { toolbar, controls, fullScreen } = {}) {
    await kit.openBrowserAsync(url, {
      toolbarColor: toolbar,
      controlsColor: controls,
      dismissButtonStyle: 'cancel',
      presentationStyle: fullScreen ? kit.WebBrowserPresentationStyle.FULL_SCREEN : undefined,
      showTitle: true,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: true,
      readerMode: false,
    });
  },
  async openAuth(url, redirectUrl, look) {
    const result = await kit.openAuthSessionAsync(url, redirectUrl, {
      preferEphemeralSession: true,
      presentationStyle: kit.WebBrowserPresentationStyle.FULL_SCREEN,
      dismissButtonStyle: 'close',
      showTitle: true,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
      showInRecents: true,
      readerMode: false,
      toolbarColor: look?.toolbar,
      secondaryToolbarColor: look?.secondaryToolbar,
      controlsColor: look?.controls,
    });
    return result.type === 'success' && 'url' in result
      ? { type: 'success', url: result.url }
      : { type: 'cancel' };
  },
  close() {
    // Android's browser closes by itself when the page returns to the app.
    if (os === 'android') return;
    kit.dismissAuthSession();
    kit.dismissBrowser().catch(() => undefined);
  },
};
