/*
 * Reads one file from disk and chooses how its body is sent: a ready brotli copy if the client
 * accepts it, else gzip made for this request, else the plain bytes. The content type comes from
 * the extension and also decides whether compression is tried.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const toGzip = promisify(gzip);

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/**
 * Matches from the start of the type: "image/svg+xml" passes, while "image/png" and "font/woff2",
 * compressed by their format, do not.
 */
const compressible = /^(text|application|image\/svg|font\/ttf)/;

interface ServedFile {
  type: string;
  content: Buffer;
  encoding?: 'br' | 'gzip';
}

export async function readServedFile(path: string, accepted: string): Promise<ServedFile | null> {
  const found = await stat(path).catch(() => null);
  // A missing path and a folder both give null, which lets the caller try another answer.
  if (!found?.isFile()) return null;
  const type = types[extname(path)] ?? 'application/octet-stream';
  const content = await readFile(path);
  if (!compressible.test(type) || content.length < 1000) return { type, content };
  // The build writes a compressed copy of each script beside it.
  const small = /\bbr\b/.test(accepted) && (await readFile(`${path}.br`).catch(() => null));
  // A missing copy is no error; the file then falls back to gzip.
  if (small) return { type, content: small, encoding: 'br' };
  if (/\bgzip\b/.test(accepted)) return { type, content: await toGzip(content), encoding: 'gzip' };
  return { type, content };
}
