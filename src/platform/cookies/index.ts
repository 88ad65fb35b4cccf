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
 * A back end on a developer's machine has neither the service's name nor encryption, and the systems
 * refuse it cookies that ask for them.
 */
const forAddress = (url: string, header: string) =>
  url.startsWith('http:') ? header.replace(/;\s*(secure|domain=[^;]*)(?=;|$)/gi, '') : header;

export const cookies: CookieStore = {
  setFromResponse: async (url, header) => native().set(url, forAddress(url, header)),
  get: async (url) => native().get(url),
  clearAll: async () => native().clearAll(),
};
