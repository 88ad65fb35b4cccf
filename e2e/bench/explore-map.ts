import type { Browser } from '@playwright/test';
import { isRecord } from '../../backend/json';
import { startBackend } from '../../backend/testing';
import { WEB_ROOT } from '../../scripts/lib';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { CENTRE, PHONE } from '../support/device';

const MARKERS = 500;

/** Repeats the first partner on a grid, because the town has too few for this measurement. */
function crowd(key: string, value: unknown) {
  if (key !== 'widgetItems' || !Array.isArray(value) || !isRecord(value[0])) return value;
  const [first] = value;
  return Array.from({ length: MARKERS }, (_, index) => ({
    ...first,
    id: `crowd-${index}`,
    location: {
      lat: CENTRE.latitude + (Math.floor(index / 20) - 12) / 700,
      lon: CENTRE.longitude + ((index % 20) - 10) / 700,
    },
  }));
}

/** Measures from the request until the last marker is on the open map. */
export async function measureMarkers(browser: Browser) {
  const backend = await startBackend({ webRoot: WEB_ROOT, showcase: true });
  const page = await browser.newPage({
    ...PHONE,
    geolocation: CENTRE,
    permissions: ['geolocation'],
  });
  const app = driveApp(page, controlOf(backend.address));
  await app.signIn('sub', 'vantora://explore');
  await app.press('Toggle map view');
  await app.see('marker-item').waitFor();
  await app.backend.trace('explore_load_map_by_icon_v2');

  await page.route('**/frontdoor', async (route) => {
    const answer = await (await route.fetch()).text();
    await route.fulfill({ json: JSON.parse(answer, crowd) });
  });
  const watched = await page.evaluateHandle(() => {
    const seen = { tasks: [] as { end: number; duration: number }[], firstMarker: Infinity };
    new PerformanceObserver((list) => {
      for (const { startTime, duration } of list.getEntries()) {
        seen.tasks.push({ end: startTime + duration, duration });
      }
    }).observe({ type: 'longtask' });
    new MutationObserver((changes) => {
      if (!changes.some(({ addedNodes }) => addedNodes.length > 0)) return;
      seen.firstMarker = Math.min(seen.firstMarker, performance.now());
    }).observe(document.querySelector('.map-markers') ?? document, { childList: true });
    return seen;
  });
  await app.see('back-to-location').click();
  await page.waitForFunction(
    (count) => document.querySelectorAll('[data-testid="marker-item"]').length >= count,
    MARKERS,
  );
  const { tasks, firstMarker } = await watched.jsonValue();
  const longest = (some: typeof tasks) =>
    Math.round(Math.max(0, ...some.map(({ duration }) => duration))) || 'under 50';
  const placing = longest(tasks.filter(({ end }) => end >= firstMarker));
  console.log(
    `${MARKERS} markers placed: longest task ${placing} ms (${longest(tasks)} ms with taking in the answer)`,
  );
  await page.close();
  await backend.close();
}
