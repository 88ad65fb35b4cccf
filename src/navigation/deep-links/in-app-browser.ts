import { COLORS } from '@/components/style-constants';
import { inAppBrowser, type PageOptions } from '@/platform/in-app-browser';
import { links } from '@/platform/links';
import { expectActionToken } from '@/session/identity';
import urlConfig, { type WebPage } from '@/shell/config';
import { messageOf } from '@/shell/helpers';
import { t } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { closeBrowser, openBrowser, store } from '@/store';

interface OpenOptions {
  url?: string | null;
  /** A page of the main web site; used when `url` is empty. */
  page?: WebPage['path'];
  headers?: Record<string, string> | null;
  inAppBrowserOptions?: PageOptions;
}

const look: PageOptions = { toolbar: 'white', controls: COLORS.cornflower_blue };

/**
 * Opens a page of the service over the app, or in the system's browser if there is no in-app
 * browser.
 */
export async function open({ url, page = 'home', headers, inAppBrowserOptions }: OpenOptions) {
  const address = url || urlConfig.enduser.webviewRedirect({ path: page });
  // Called before the browser opens, because on Android `open` resolves at once and not when it
  // closes.
  expectActionToken();
  try {
    if (!(await inAppBrowser.isAvailable())) {
      await links.open(address);
      return;
    }
    store.dispatch(openBrowser());
    await inAppBrowser.open(address, {
      ...look,
      closeLabel: t('accessibility.control.close'),
      ...inAppBrowserOptions,
      ...(headers && { headers }),
    });
    store.dispatch(closeBrowser());
  } catch (error) {
    const type = messageOf(error) ?? String(error);
    trackEvent('in_app_browser_error', { type, path: address });
  }
}
