import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import type { TextRecords } from '../local-records';

const keyLength = 32;
const nonceLength = 24;

// Uses an index because it is much faster than an iterator, and the whole stored state is converted
// at each start.
function toBase64(bytes: Uint8Array) {
  let text = '';
  for (let index = 0; index < bytes.length; index += 1) {
    text += String.fromCharCode(bytes[index] ?? 0);
  }
  return btoa(text);
}

function fromBase64(base64: string) {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return bytes;
}

/**
 * Encrypts each text before it goes into `records`. A text reads as absent if it was changed,
 * written with another key or copied from another entry.
 */
export function sealRecords(records: TextRecords, instance: string, keyText: string): TextRecords {
  const encoder = new TextEncoder();
  const decoder = new TextDecoder();
  const secret = encoder.encode(keyText);
  if (secret.length !== keyLength) {
    throw new Error(`The key of the encrypted store must be ${keyLength} bytes long`);
  }
  const cipher = (key: string, nonce: Uint8Array) =>
    xchacha20poly1305(secret, nonce, encoder.encode(`${instance}/${key}`));

  const seal = (key: string, text: string) => {
    const nonce = crypto.getRandomValues(new Uint8Array(nonceLength));
    const sealed = cipher(key, nonce).encrypt(encoder.encode(text));
    const bytes = new Uint8Array(nonceLength + sealed.length);
    bytes.set(nonce);
    bytes.set(sealed, nonceLength);
    return toBase64(bytes);
  };

  const open = (key: string, sealed: string) => {
    try {
      const bytes = fromBase64(sealed);
      const nonce = bytes.subarray(0, nonceLength);
      return decoder.decode(cipher(key, nonce).decrypt(bytes.subarray(nonceLength)));
    } catch {
      return undefined;
    }
  };

  // Keeps decrypted texts, since the tokens are read with every request.
  const opened = new Map<string, { sealed: string; text: string | undefined }>();

  return {
    get(key) {
      const sealed = records.get(key);
      if (sealed === undefined) return undefined;
      const known = opened.get(key);
      if (known?.sealed === sealed) return known.text;
      const text = open(key, sealed);
      opened.set(key, { sealed, text });
      return text;
    },
    set(key, text) {
      const known = opened.get(key);
      if (known?.text === text && known.sealed === records.get(key)) return;
      const sealed = seal(key, text);
      records.set(key, sealed);
      opened.set(key, { sealed, text });
    },
    delete(key) {
      opened.delete(key);
      records.delete(key);
    },
    keys: records.keys,
  };
}
