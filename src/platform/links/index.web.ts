import { arrive } from '../press-guard';
import { appScheme, schemeOf } from './schemes';
import type { Links } from './types';

export { isRefused } from './schemes';
export type * from './types';

const openedByBrowser = ['http', 'https', 'mailto', 'tel'];

const isAppAddress = (url: string) => schemeOf(url) === appScheme;

/**
 * The page is opened with the address as `?open=`. It leaves the page's own address at once, so that
 * a reload starts the app as its icon does.
 */
function takeLaunchUrl(): string | null {
  const page = new URL(window.location.href);
  const url = page.searchParams.get('open');
  if (url === null) return null;
  page.searchParams.delete('open');
  window.history.replaceState(window.history.state, '', page);
  return url;
}

const launchUrl = takeLaunchUrl();

export const links: Links = {
  getInitialUrl: async () => launchUrl,
  onUrl(listener) {
    const report = (event: Event) => {
      if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail);
    };
    window.addEventListener('open-url', report);
    // The service's pages that were opened in a tab of their own; the answer lets them close.
    const otherTabs = new BroadcastChannel('kestova-links');
    otherTabs.onmessage = ({ data }) => {
      if (typeof data !== 'string' || !isAppAddress(data)) return;
      otherTabs.postMessage(true);
      listener(data);
    };
    return () => {
      window.removeEventListener('open-url', report);
      otherTabs.close();
    };
  },
  canOpen: async (url) => isAppAddress(url) || openedByBrowser.includes(schemeOf(url) ?? ''),
  async open(url) {
    if (isAppAddress(url)) {
      window.dispatchEvent(new CustomEvent('open-url', { detail: url }));
      return;
    }
    if (!openedByBrowser.includes(schemeOf(url) ?? '')) {
      throw new Error('The browser does not open addresses of this kind');
    }
    arrive();
    window.open(url, '_blank', 'noopener,noreferrer');
  },
  /** A browser keeps its permissions beside the address and opens them for nobody. */
  openSettings: async () => {},
};
