import type { Browser } from '@playwright/test';
import { isRecord } from '../../backend/json';
import { startBackend } from '../../backend/testing';
import { WEB_ROOT } from '../../scripts/lib';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { CENTRE, PHONE } from '../support/device';

const MARKERS = 500;

/** The town has too few partners, so the first stands on a grid as often as needed. */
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

/** On the open map, from the asking to the last marker. */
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
  const tasks = await page.evaluateHandle(() => {
    const durations: number[] = [];
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) durations.push(duration);
    }).observe({ type: 'longtask' });
    return durations;
  });
  await app.see('back-to-location').click();
  await page.waitForFunction(
    (count) => document.querySelectorAll('[data-testid="marker-item"]').length >= count,
    MARKERS,
  );
  const longest = Math.round(Math.max(0, ...(await tasks.jsonValue())));
  console.log(`${MARKERS} markers placed: longest task ${longest || 'under 50'} ms`);
  await page.close();
  await backend.close();
}
