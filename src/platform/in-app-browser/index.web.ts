import { links } from '../links';
import { openWindow, showPage } from '../new-window/index.web';
import { listenToPage } from '../page-messages';
import { openSheet, type SheetLook } from './sheet';
import type { BrowserSessionResult, InAppBrowser } from './types';

export type * from './types';

/** An open page: in a frame over the app, or in a window of its own if it is another site's. */
export interface OpenPage {
  window(): Window | null;
  isClosed(): boolean;
  close(): void;
}

const size = { width: 420, height: 760 };

function openPopup(url: string): OpenPage | undefined {
  const { width, height } = size;
  const left = Math.max(0, window.screenX + (window.outerWidth - width) / 2);
  const top = Math.max(0, window.screenY + (window.outerHeight - height) / 2);
  const page = openWindow(`popup,width=${width},height=${height},left=${left},top=${top}`);
  if (!page) return undefined;
  showPage(page, url);
  return { window: () => page, isClosed: () => page.closed, close: () => page.close() };
}

function openPage(url: string, look: SheetLook): OpenPage {
  const page = new URL(url, window.location.href);
  if (page.protocol !== 'http:' && page.protocol !== 'https:') {
    throw new Error('The in-app browser shows web pages only');
  }
  const isOwn = page.origin === window.location.origin;
  return (isOwn ? undefined : openPopup(page.href)) ?? openSheet(page.href, look);
}

const lookEveryMs = 300;

let current: OpenPage | undefined;

/**
 * Shows a page. Resolves with the first app address that it leads to and `isEnd` accepts, or with
 * undefined when the page is closed.
 */
async function show(
  url: string,
  look: SheetLook,
  isEnd: (appAddress: string) => boolean,
): Promise<string | undefined> {
  current?.close();
  const page = openPage(url, look);
  current = page;
  return new Promise((resolve) => {
    const end = (result?: string) => {
      stopListening();
      clearInterval(timer);
      page.close();
      if (current === page) current = undefined;
      resolve(result);
    };
    const stopListening = listenToPage(page.window, (message) => {
      if (message.type === 'navigate' && isEnd(message.url)) end(message.url);
    });
    let wasClosed = false;
    // A closed page ends one turn later, so that a last message from it is still heard.
    const timer = setInterval(() => {
      if (wasClosed) end();
      wasClosed = page.isClosed();
    }, lookEveryMs);
  });
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  async open(url, look = {}) {
    const appAddress = await show(url, look, () => true);
    if (appAddress !== undefined) await links.open(appAddress);
  },
  async openAuth(url, redirectUrl, look): Promise<BrowserSessionResult> {
    const isEnd = (appAddress: string) => appAddress.startsWith(redirectUrl);
    const result = await show(url, { ...look, fullScreen: true }, isEnd);
    return result === undefined ? { type: 'cancel' } : { type: 'success', url: result };
  },
  close: () => current?.close(),
};
