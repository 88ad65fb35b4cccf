import type { WebViewState } from '../web-view';

/** Messages that the service's own pages send with their helper script. */
export type PageMessage =
  | { type: 'message'; data: string }
  | ({ type: 'state' } & Omit<WebViewState, 'canGoBack'>)
  | { type: 'navigate'; url: string }
  /** The member wants to see the page at this address. */
  | { type: 'follow'; url: string }
  /**
   * What the member has sent leads to the page at this address. Nobody comes back to the one that sent
   * it, and those before may show something else now.
   */
  | { type: 'replace'; url: string }
  /** The member wants to go back; to this address, if the app knows of no page before. */
  | { type: 'back'; url: string }
  /** The member has pressed something in the page. */
  | { type: 'press' }
  /** The member has pressed Escape in the page. */
  | { type: 'escape' };

function toPageMessage(value: unknown): PageMessage | undefined {
  if (typeof value !== 'object' || value === null || !('type' in value)) return undefined;
  const { type } = value;
  const data = 'data' in value ? value.data : undefined;
  const url = 'url' in value ? value.url : undefined;
  if (type === 'message') return typeof data === 'string' ? { type, data } : undefined;
  if (type === 'escape' || type === 'press') return { type };
  if (typeof url !== 'string') return undefined;
  if (type === 'navigate' || type === 'follow' || type === 'replace' || type === 'back')
    return { type, url };
  if (type !== 'state') return undefined;
  return {
    type,
    url,
    title: 'title' in value && typeof value.title === 'string' ? value.title : '',
    loading: 'loading' in value && value.loading === true,
  };
}

/**
 * The `sandbox` permissions of a framed page: everything but leading the whole app to another
 * address.
 */
export const frameRights = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-same-origin',
  'allow-scripts',
].join(' ');

/** The origin of an address; undefined when the text is none. */
export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

function isAllowed(message: PageMessage, origin: string): boolean {
  // An address of the app may contain a login code, so it is accepted only from the app's own
  // origin.
  if (message.type === 'navigate') return origin === window.location.origin;
  if (message.type === 'state') return originOf(message.url) === origin;
  // A script in place of an address would run with the rights of the app.
  return !('url' in message) || /^https?:/i.test(message.url);
}

/**
 * Listens to the messages of a frame or window. With each one it tells the page's origin as the
 * browser reports it, by which the caller must judge the message. Returns a function that stops it.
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
