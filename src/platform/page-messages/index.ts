import type { WebViewState } from '../web-view';

/** What the service's own pages say through the helper script that they bring. */
export type PageMessage =
  | { type: 'message'; data: string }
  | ({ type: 'state' } & WebViewState)
  | { type: 'navigate'; url: string };

function toPageMessage(value: unknown): PageMessage | undefined {
  if (typeof value !== 'object' || value === null || !('type' in value)) return undefined;
  const { type } = value;
  const data = 'data' in value ? value.data : undefined;
  const url = 'url' in value ? value.url : undefined;
  if (type === 'message') return typeof data === 'string' ? { type, data } : undefined;
  if (typeof url !== 'string') return undefined;
  if (type === 'navigate') return { type, url };
  if (type !== 'state') return undefined;
  return {
    type,
    url,
    title: 'title' in value && typeof value.title === 'string' ? value.title : '',
    loading: 'loading' in value && value.loading === true,
    canGoBack: 'canGoBack' in value && value.canGoBack === true,
  };
}

/** All that a page in a frame needs, but for leading the whole app away to another address. */
export const frameRights = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-same-origin',
  'allow-scripts',
].join(' ');

/** Absent when the text is no address. */
export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

function isAllowed(message: PageMessage, origin: string): boolean {
  // An address of the app may carry a sign-in code, so only the app's own origin hands one over.
  if (message.type === 'navigate') return origin === window.location.origin;
  return message.type !== 'state' || originOf(message.url) === origin;
}

/**
 * Listens to one frame or window and tells which origin it showed when it spoke, as the browser
 * knows it: a foreign page says what it likes, and its listener has to judge by that. Returns the
 * way to stop.
 */
export function listenToPage(
  getPage: () => Window | null | undefined,
  onMessage: (message: PageMessage, origin: string) => void,
): () => void {
  const receive = ({ source, origin, data }: MessageEvent<unknown>) => {
    if (!source || source !== getPage()) return;
    const message = toPageMessage(data);
    if (message && isAllowed(message, origin)) onMessage(message, origin);
  };
  window.addEventListener('message', receive);
  return () => window.removeEventListener('message', receive);
}
