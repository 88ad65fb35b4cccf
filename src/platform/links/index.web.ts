import { arrive } from '../press-guard';
import { randomUuid } from '../random';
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

/** Outlasts a reload; each window of a browser has its own. */
function ownName(): string {
  const key = 'window-name';
  try {
    const name = window.sessionStorage.getItem(key) ?? randomUuid();
    window.sessionStorage.setItem(key, name);
    return name;
  } catch {
    return randomUuid();
  }
}

const windowName = ownName();

/** A page of the service leads back to the window that it is told, and moves no other. */
function withWayBack(url: string): string {
  const page = new URL(url);
  if (page.origin === window.location.origin && !page.hash) page.hash = `app=${windowName}`;
  return page.href;
}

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
      const { url, app } = Object(data);
      if (app !== windowName || typeof url !== 'string' || !isAppAddress(url)) return;
      otherTabs.postMessage({ isTaken: url });
      listener(url);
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
    window.open(withWayBack(url), '_blank', 'noopener,noreferrer');
  },
  /** A browser keeps its permissions beside the address and opens them for nobody. */
  openSettings: async () => {},
};
