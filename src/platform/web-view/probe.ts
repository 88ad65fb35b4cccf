import type { WebViewError } from './types';

const timeoutMs = 15_000;

/** Requests the address, because a frame doesn't report that it could not be loaded. */
export async function probe(
  url: string,
  findFault = (_: Response): WebViewError | undefined => undefined,
): Promise<WebViewError | undefined> {
  if (!navigator.onLine) {
    return { code: -1009, description: 'The device is offline', url };
  }
  if (!/^https?:/i.test(url)) {
    return { code: -2, description: 'The address is not that of a web page', url };
  }
  const signal = AbortSignal.timeout(timeoutMs);
  try {
    const isOwn = new URL(url, window.location.href).origin === window.location.origin;
    const answer = await fetch(url, {
      method: 'HEAD',
      mode: isOwn ? 'same-origin' : 'no-cors',
      // A redirect to another origin counts as a success; the frame then follows it.
      redirect: isOwn ? 'manual' : 'follow',
      signal,
    });
    const { status } = answer;
    return status >= 500
      ? { code: status, description: 'The server failed', url }
      : findFault(answer);
  } catch {
    if (signal.aborted) return { code: -1001, description: 'The page took too long', url };
    return { code: -2, description: 'The address could not be reached', url };
  }
}
