import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { toUrlAlphabet } from './to-url-alphabet';
import type { Digest } from './types';

export type * from './types';

export const digest: Digest = async (text) =>
  toUrlAlphabet(
    await digestStringAsync(CryptoDigestAlgorithm.SHA256, text, {
      encoding: CryptoEncoding.BASE64,
    }),
  );
