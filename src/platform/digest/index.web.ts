import { toUrlAlphabet } from './to-url-alphabet';
import type { Digest } from './types';

export type * from './types';

/** Browsers digest in secure contexts only; a page opened by a host name may not be one. */
export const digest: Digest = async (text) => {
  if (!globalThis.crypto.subtle) return undefined;
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return toUrlAlphabet(btoa(String.fromCharCode(...new Uint8Array(hash))));
};
