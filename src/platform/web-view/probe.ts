import type { WebViewError } from './types';

const timeoutMs = 15_000;

/** Requests the address, because a frame doesn't report that it could not be loaded. */
export async function probe(
  url: string,
  signal?: AbortSignal,
  toError = ({ status }: Response) =>
    status >= 500 ? { code: status, description: 'The server failed', url } : undefined,
): Promise<WebViewError | undefined> {
  if (!navigator.onLine) {
    return { code: -1009, description: 'The device is offline', url };
  }
  if (!/^https?:/i.test(url)) {
    return { code: -2, description: 'The address is not that of a web page', url };
  }
  const timeout = AbortSignal.timeout(timeoutMs);
  const request = new AbortController();
  for (const end of [signal, timeout]) end?.addEventListener('abort', () => request.abort());
  try {
    const isOwn = new URL(url, window.location.href).origin === window.location.origin;
    const answer = await fetch(url, {
      method: 'HEAD',
      mode: isOwn ? 'same-origin' : 'no-cors',
      // A redirect to another origin counts as a success; the frame then follows it.
      redirect: isOwn ? 'manual' : 'follow',
      signal: request.signal,
    });
    return toError(answer);
  } catch {
    if (timeout.aborted) return { code: -1001, description: 'The page took too long', url };
    return { code: -2, description: 'The address could not be reached', url };
  }
}
