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

/**
 * Listens to one frame or window, and only while it shows a page of the app's own origin: a foreign
 * page that it was led to must not steer the app. Returns the way to stop.
 */
export function listenToPage(
  getPage: () => Window | null | undefined,
  onMessage: (message: PageMessage) => void,
): () => void {
  const receive = ({ source, origin, data }: MessageEvent<unknown>) => {
    if (!source || source !== getPage() || origin !== window.location.origin) return;
    const message = toPageMessage(data);
    if (message) onMessage(message);
  };
  window.addEventListener('message', receive);
  return () => window.removeEventListener('message', receive);
}
