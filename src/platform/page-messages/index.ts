import type { WebViewState } from '../web-view';

/** Messages that the service's own pages send with their helper script. */
export type PageMessage =
  | { type: 'message'; data: string }
  | ({ type: 'state' } & Omit<WebViewState, 'canGoBack'>)
  | { type: 'navigate'; url: string }
  /**
   * The page makes way for the one at this address. If the member can come back to it, it tells how
   * far it is scrolled.
   */
  | { type: 'follow'; url: string; top?: number }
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
  if (type === 'navigate' || type === 'back') return { type, url };
  if (type === 'follow')
    return {
      type,
      url,
      ...('top' in value && typeof value.top === 'number' && { top: value.top }),
    };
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
  // A script in place of an address would run with the rights of the app.
  if (message.type === 'follow' || message.type === 'back') return /^https?:/i.test(message.url);
  return message.type !== 'state' || originOf(message.url) === origin;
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
