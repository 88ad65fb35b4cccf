import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from '@playwright/test';
import { buildSync } from 'esbuild';
import {
  LOGO_COLOURS,
  LOGO_GLYPHS,
  MOTIFS,
  PICTURES_PATH,
  PORTRAITS,
  pictures,
  ROOM_KINDS,
  ROOMS,
} from '../../backend/pictures/names';
import { findChromium } from '../../scripts/chromium';
import { emblemOf } from './motifs';
import type { Order } from './page';
import { logo, portrait } from './squares';

const FILES = join(__dirname, '..', '..', 'backend', 'pictures', 'files');

function* orders(): Generator<[path: string, order: Order]> {
  for (const motif of MOTIFS) {
    for (const kind of ['banner', 'tile', 'badge'] as const) {
      yield [pictures[kind](motif), { kind, emblem: emblemOf(motif) }];
    }
  }
  for (const glyph of LOGO_GLYPHS) {
    for (let n = 0; n < LOGO_COLOURS; n += 1) {
      yield [pictures.logo(glyph, n), { kind: 'square', svg: logo(glyph, n) }];
    }
  }
  for (let n = 0; n < PORTRAITS; n += 1) {
    yield [pictures.portrait(n), { kind: 'square', svg: portrait(n) }];
  }
  for (const room of ROOM_KINDS) {
    for (let n = 0; n < ROOMS[room]; n += 1) {
      yield [pictures.cover(room, n), { kind: 'cover', room, n }];
    }
  }
}

async function draw(wanted: RegExp) {
  const browser = await chromium.launch({ executablePath: await findChromium(console.log) });
  const page = await browser.newPage();
  const entryPoints = [join(__dirname, 'page.ts')];
  const [script] = buildSync({ entryPoints, bundle: true, write: false }).outputFiles;
  await page.addScriptTag({ content: script?.text });
  for (const [path, order] of orders()) {
    if (!wanted.test(path)) continue;
    const address = await page.evaluate((given) => window.draw(given), order);
    const file = join(FILES, path.slice(PICTURES_PATH.length));
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, Buffer.from(address.slice(address.indexOf(',') + 1), 'base64'));
  }
  await browser.close();
}

draw(new RegExp(process.argv[2] ?? ''));
