import { openWindow, showPage } from '../new-window/index.web';
import { arrive } from '../press-guard';
import { randomUuid } from '../random';
import { showSystemAlert } from '../system-alert/index.web';
import { appScheme, schemeOf } from './schemes';
import type { Links, PageWords } from './types';
import { showWaiting } from './waiting-page.web';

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

let words: PageWords | undefined;

const isWebPage = (url: string) => /^https?$/.test(schemeOf(url) ?? '');

const refusal = () => new Error('The browser does not open addresses of this kind');

/** Offers the page's link. Resolves when the member has pressed it, or doesn't want the page. */
async function offer(url: string): Promise<void> {
  if (!words) return;
  const { title, message, open, close } = words.held();
  await new Promise<void>((onPress) => {
    showSystemAlert(title, message, [
      { text: close, style: 'cancel', onPress },
      { text: open, href: url, onPress },
    ]);
  });
}

/** Shows a page in its window, which the browser may have refused. */
async function show(url: string, page: Window | undefined): Promise<void> {
  if (!isWebPage(url)) throw refusal();
  if (!page) return offer(withWayBack(url));
  // A member who has closed the window no longer wants the page.
  if (!page.closed) showPage(page, withWayBack(url));
}

async function showWhenFound(finding: Promise<string | undefined>): Promise<void> {
  const page = openWindow();
  if (page && words) showWaiting(page, words.waiting());
  const close = () => page?.close();
  // Once the app has gone, as at a reload, nobody brings the page.
  window.addEventListener('pagehide', close);
  try {
    const url = await finding;
    if (url === undefined) close();
    else await show(url, page);
  } catch (error) {
    close();
    if (words) {
      const { title, message, close: text } = words.failed(error);
      showSystemAlert(title, message, [{ text, style: 'cancel' }]);
    }
    throw error;
  } finally {
    window.removeEventListener('pagehide', close);
  }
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
  async open(address) {
    if (typeof address !== 'string') {
      arrive();
      return showWhenFound(address);
    }
    if (isAppAddress(address)) {
      window.dispatchEvent(new CustomEvent('open-url', { detail: address }));
      return;
    }
    if (!openedByBrowser.includes(schemeOf(address) ?? '')) throw refusal();
    arrive();
    if (isWebPage(address)) return show(address, openWindow());
    // Another app takes the address, and the browser closes the window by itself.
    window.open(address, '_blank', 'noopener,noreferrer');
  },
  setWords(given) {
    words = given;
  },
  /** Does nothing: a page can't open the browser's permissions. */
  openSettings: async () => {},
};
