import { join } from 'node:path';
import { type Browser, type BrowserContext, chromium } from '@playwright/test';
import { createBackend } from '../backend';
import { measureMarkers } from '../e2e/bench/explore-map';
import { measureResultList, measureSearch } from '../e2e/bench/explore-results';
import { measureLeaderboard } from '../e2e/bench/leaderboard';
import { readPartnerScrolling } from '../e2e/bench/partner-page';
import { readCost } from '../e2e/gallery/read-cost';
import { readScrolling } from '../e2e/gallery/scrolling';
import { driveApp } from '../e2e/support/app';
import { controlOf } from '../e2e/support/control';
import { CENTRE, PHONE } from '../e2e/support/device';
import { pages } from '../e2e/support/pages';
import { findChromium } from './chromium';
import { BUILD, buildWebApp, bundle, explain, WEB_ROOT, whenChanged } from './lib';

const ROUNDS = 7;
const SLOWED = 4;

/** A page is usable when this shows. */
const firstScreens = { empty: 'usable', app: 'walkthrough-next', tab: 'button-partner' };

type Subject = keyof typeof firstScreens;

interface Figures {
  'first paint, ms': number;
  'usable, ms': number;
  'loaded, kB': number;
  'scripts, kB': number;
  'memory, MB': number;
}

function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

/** Leaves a subscriber's session behind, as yesterday's visit would have. */
async function signIn(context: BrowserContext, origin: string) {
  const backend = controlOf(origin);
  await backend.reset({ showcase: true });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(CENTRE);
  const page = await context.newPage();
  const app = driveApp(page, backend);
  await app.signIn('sub');
  await app.see(firstScreens.tab).waitFor();
  await page.close();
}

async function startOnce(browser: Browser, origin: string, subject: Subject): Promise<Figures> {
  const context = await browser.newContext(PHONE);
  if (subject === 'tab') await signIn(context, origin);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await devTools.send('Network.enable');
  await devTools.send('Network.clearBrowserCache');
  let bytes = 0;
  let scriptBytes = 0;
  const scripts = new Set<string>();
  devTools.on('Network.responseReceived', ({ requestId, response }) => {
    if (response.mimeType.includes('javascript')) scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength;
    bytes += encodedDataLength;
  });
  await page.goto(origin, { waitUntil: 'commit' });
  await page.locator(`[data-testid="${firstScreens[subject]}"]:visible`).first().waitFor();
  const loaded = { 'loaded, kB': bytes / 1000, 'scripts, kB': scriptBytes / 1000 };
  const [usable, firstText] = await page.evaluate(() => [
    performance.now(),
    performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
  ]);
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await context.close();
  return {
    'first paint, ms': firstText ?? Number.NaN,
    'usable, ms': usable ?? Number.NaN,
    ...loaded,
    'memory, MB': usedSize / 1e6,
  };
}

async function measureStart(browser: Browser, emptyRoot: string) {
  const roots: readonly [Subject, string][] = [
    ['empty', emptyRoot],
    ['app', WEB_ROOT],
    ['tab', WEB_ROOT],
  ];
  const runs: Record<Subject, Figures[]> = { empty: [], app: [], tab: [] };
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [subject, webRoot] of roots) {
      const backend = createBackend({ webRoot });
      const figures = await startOnce(browser, await backend.listen(), subject);
      await backend.close();
      // The first round warms the disk and the browser.
      if (round > 0) runs[subject].push(figures);
    }
  }
  const names: readonly (keyof Figures)[] = [
    'first paint, ms',
    'usable, ms',
    'loaded, kB',
    'scripts, kB',
    'memory, MB',
  ];
  const rows = names.map((name) => {
    const empty = median(runs.empty.map((run) => run[name]));
    const app = median(runs.app.map((run) => run[name]));
    const tab = median(runs.tab.map((run) => run[name]));
    return [
      name,
      {
        empty: Math.round(empty),
        app: Math.round(app),
        ratio: +(app / empty).toFixed(2),
        'signed in': Math.round(tab),
        'its ratio': +(tab / empty).toFixed(2),
      },
    ];
  });
  console.log(`\nStart, processor slowed ${SLOWED} times, medians of ${ROUNDS}:`);
  console.table(Object.fromEntries(rows));
}

async function measureBackEnd() {
  const backend = createBackend();
  const origin = await backend.listen();
  const lasts = 3000;
  const end = Date.now() + lasts;
  let answers = 0;
  const ask = async () => {
    while (Date.now() < end) {
      await (await fetch(`${origin}/remote-config`)).arrayBuffer();
      answers += 1;
    }
  };
  await Promise.all(Array.from({ length: 16 }, ask));
  await backend.close();
  console.log(`Back end: ${Math.round(answers / (lasts / 1000))} answers a second`);
}

async function measureKit(browser: Browser) {
  await pages.gallery.build();
  const backend = createBackend({ webRoot: pages.gallery.webRoot });
  const address = await backend.listen();
  const page = await browser.newPage({ ...PHONE, reducedMotion: 'reduce' });
  const { box, text } = await readCost(page, address);
  console.log(`1,000 Box: ${box.toFixed(2)} times the bare view`);
  console.log(`1,000 Text: ${text.toFixed(2)} times the bare text`);
  const bare = await readScrolling(page, address, 'bare');
  const { late, frames } = await readScrolling(page, address, 'kit');
  console.log(
    `1,000 rows, scrolled: ${late} of ${frames} frames over 20 ms (bare rows: ${bare.late})`,
  );
  await backend.close();
}

async function measurePartnerPage(browser: Browser) {
  const { late, frames } = await readPartnerScrolling(browser, WEB_ROOT);
  console.log(`Partner page, scrolled: ${late} of ${frames} frames over 20 ms`);
}

async function bench() {
  const executablePath = await findChromium(console.log);
  await buildWebApp(console.log);
  const emptyRoot = join(BUILD, 'bench-empty');
  await whenChanged('bench-empty', ['e2e/bench', 'package-lock.json'], () =>
    bundle('web', emptyRoot, 'e2e/bench/empty.tsx'),
  );
  const browser = await chromium.launch({ executablePath });
  await measureStart(browser, emptyRoot);
  await measureKit(browser);
  await measureResultList(browser);
  await measureMarkers(browser);
  await measureLeaderboard(browser, WEB_ROOT);
  await measurePartnerPage(browser);
  await browser.close();
  await measureBackEnd();
  await measureSearch();
}

bench().catch((error) => {
  console.error(explain(error));
  process.exitCode = 1;
});
