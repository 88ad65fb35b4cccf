import { arrive } from '../press-guard';
import { randomUuid } from '../random';
import { appScheme, schemeOf } from './schemes';
import type { Links } from './types';

export { isRefused } from './schemes';
export type * from './types';

const openedByBrowser = ['http', 'https', 'mailto', 'tel'];

const isAppAddress = (url: string) => schemeOf(url) === appScheme;

/**
 * The link with which the page was opened, from `?open=` of its address. It is removed from the
 * address, so that a reload doesn't follow it again.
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

/** The name of this browser window, which stays the same after a reload. */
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

/**
 * Tells a page of the service the name of this window, so that its links into the app come back
 * here.
 */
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
    // Listens to pages of the service in other tabs. The answer tells them to close.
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
  /** Does nothing: a page can't open the browser's permissions. */
  openSettings: async () => {},
};
