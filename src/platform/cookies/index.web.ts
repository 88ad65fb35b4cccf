import { buildConstants } from '../build-constants';
import { request } from '../http';
import type { CookieStore } from './types';

export type * from './types';

const timeoutMs = 10_000;

const helper = () => buildConstants.COOKIES_URL ?? '/cookies';

async function call(address: string, init: RequestInit): Promise<string> {
  const response = await request(address, { ...init, signal: AbortSignal.timeout(timeoutMs) });
  // Read to the end, since browsers keep an uncacheable answer open until then.
  const body = await response.text();
  if (!response.ok) throw new Error(`The cookie helper answered ${response.status}`);
  return body;
}

const isTextRecord = (value: unknown): value is Record<string, string> =>
  typeof value === 'object' &&
  value !== null &&
  Object.values(value).every((text) => typeof text === 'string');

/**
 * Cookies by way of the server, because scripts can't access HttpOnly ones. It knows only its own,
 * not those of other sites.
 */
export const cookies: CookieStore = {
  async setFromResponse(url, header) {
    await call(helper(), {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ url, header }),
    });
    return true;
  },
  async get(url) {
    const body = await call(`${helper()}?url=${encodeURIComponent(url)}`, {
      cache: 'no-store',
    });
    const found: unknown = JSON.parse(body);
    if (!isTextRecord(found)) throw new Error('The cookie helper did not answer a record');
    return found;
  },
  async clearAll() {
    await call(helper(), { method: 'DELETE' });
  },
};
