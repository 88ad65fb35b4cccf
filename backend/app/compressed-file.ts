import { readFile, stat } from 'node:fs/promises';
import { extname } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const toBrotli = promisify(brotliCompress);
const toGzip = promisify(gzip);

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const compressible = /^(text|application|image\/svg|font\/ttf)/;

export interface ServedFile {
  type: string;
  content: Buffer;
  encoding?: 'br' | 'gzip';
}

interface Kept {
  modified: number;
  brotli: Buffer;
}

/** Small and large files alike are squeezed once; until the best result is there, a quick one goes out. */
const kept = new Map<string, Kept>();

function brotli(content: Buffer, quality: number): Promise<Buffer> {
  return toBrotli(content, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } });
}

async function brotliOf(path: string, modified: number, content: Buffer): Promise<Buffer> {
  const known = kept.get(path);
  if (known?.modified === modified) return known.brotli;
  const quick = await brotli(content, 5);
  kept.set(path, { modified, brotli: quick });
  void brotli(content, 11).then((best) => kept.set(path, { modified, brotli: best }));
  return quick;
}

export async function readServedFile(path: string, accepted: string): Promise<ServedFile | null> {
  const found = await stat(path).catch(() => null);
  if (!found?.isFile()) return null;
  const type = types[extname(path)] ?? 'application/octet-stream';
  const content = await readFile(path);
  if (!compressible.test(type) || content.length < 1000) return { type, content };
  if (/\bbr\b/.test(accepted)) {
    return { type, content: await brotliOf(path, found.mtimeMs, content), encoding: 'br' };
  }
  if (/\bgzip\b/.test(accepted)) return { type, content: await toGzip(content), encoding: 'gzip' };
  return { type, content };
}
