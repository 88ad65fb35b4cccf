import { type Browser, chromium } from '@playwright/test';
import { createBackend } from '../backend';
import { measureMarkers } from '../e2e/bench/explore-map';
import { measureResultList, measureSearch } from '../e2e/bench/explore-results';
import { measureLeaderboard } from '../e2e/bench/leaderboard';
import { measureMemory } from '../e2e/bench/memory';
import { readPartnerScrolling } from '../e2e/bench/partner-page';
import { measurePresses } from '../e2e/bench/presses';
import { measureStart } from '../e2e/bench/start';
import { readCost } from '../e2e/gallery/read-cost';
import { readScrolling } from '../e2e/gallery/scrolling';
import { PHONE } from '../e2e/support/device';
import { pages } from '../e2e/support/pages';
import { findChromium } from './chromium';
import { command, given } from './command';
import { buildWebApp, WEB_ROOT } from './lib';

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

/** The measurements by the names that `npm run bench -- <name> …` accepts. */
const measurements: Record<string, (browser: Browser) => Promise<void>> = {
  start: measureStart,
  presses: measurePresses,
  memory: measureMemory,
  kit: measureKit,
  results: measureResultList,
  markers: measureMarkers,
  leaderboard: (browser) => measureLeaderboard(browser, WEB_ROOT),
  partner: measurePartnerPage,
  backend: measureBackEnd,
  search: measureSearch,
};

command(async () => {
  const names = Object.keys(measurements);
  const unknown = given.find((name) => !names.includes(name));
  if (unknown)
    throw new Error(`No measurement is named ${unknown}. There are: ${names.join(', ')}.`);

  const executablePath = await findChromium(console.log);
  await buildWebApp(console.log);
  for (const name of given.length > 0 ? given : names) {
    // A browser for each measurement, because a page that one leaves open would slow the next.
    const browser = await chromium.launch({ executablePath });
    await measurements[name]?.(browser).finally(() => browser.close());
  }
  return 0;
});
