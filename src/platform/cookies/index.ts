import { requireNativeModule } from 'expo';
import type { CookieStore } from './types';

export type * from './types';

interface NativeCookies {
  set(url: string, header: string): Promise<boolean>;
  get(url: string): Promise<Record<string, string>>;
  clearAll(): Promise<void>;
}

const native = () => requireNativeModule<NativeCookies>('KestovaCookies');

export const cookies: CookieStore = {
  setFromResponse: async (url, header) => native().set(url, header),
  get: async (url) => native().get(url),
  clearAll: async () => native().clearAll(),
};
