import { toUrlAlphabet } from './to-url-alphabet';
import type { Digest } from './types';

export type * from './types';

/** Undefined on pages without a secure address, where browsers don't offer digests. */
export const digest: Digest = async (text) => {
  if (!globalThis.crypto.subtle) return undefined;
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return toUrlAlphabet(btoa(String.fromCharCode(...new Uint8Array(hash))));
};
