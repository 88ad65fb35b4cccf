import { requireNativeModule } from 'expo';
import type { CookieStore } from './types';

export type * from './types';

interface NativeCookies {
  set(url: string, header: string): Promise<boolean>;
  get(url: string): Promise<Record<string, string>>;
  clearAll(): Promise<void>;
}

const native = () => requireNativeModule<NativeCookies>('KestovaCookies');

/**
 * Removes the domain and `secure` from a cookie for an unencrypted back end on a developer's
 * machine, where the system would refuse it.
 */
const forAddress = (url: string, header: string) =>
  url.startsWith('http:') ? header.replace(/;\s*(secure|domain=[^;]*)(?=;|$)/gi, '') : header;

export const cookies: CookieStore = {
  setFromResponse: async (url, header) => native().set(url, forAddress(url, header)),
  get: async (url) => native().get(url),
  clearAll: async () => native().clearAll(),
};
