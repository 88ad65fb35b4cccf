/*
 * Measures how long a tap takes to bring up the content of the next screen, on a slowed processor.
 * measurePresses alternates a visit to the app with a start of the empty app, and visit goes
 * through the stops twice with walk, which times them one by one in timePress. The medians are
 * printed in milliseconds and as multiples of the empty app's start, so a slow machine raises both
 * sides of the ratio.
 */
import type { Browser, Page } from '@playwright/test';
import { createBackend } from '../../backend';
import { WEB_ROOT } from '../../scripts/lib';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { PHONE } from '../support/device';
import { allowInnerFunctions, type Content, type Stop, stops } from './main-screens';
import { median, SLOWED, timeEmptyApp } from './start';

const ROUNDS = 5;
/** The pause before each press. */
const PAUSE_MS = 2000;

/**
 * A place in the southern ocean where it is morning now, so that there are classes to come. A fake
 * clock would also control the timers and frames.
 */
function placeOfTheMorning() {
  // Hours that the wanted zone lies behind UTC, from -12 to 11, so that it is past nine there. At
  // 14 UTC this is 41 % 24 - 12 = 5, at 2 UTC it is 29 % 24 - 12 = -7. Names such as Etc/GMT+5
  // count the hours behind UTC as positive, and 15 degrees to the west make one hour.
  const behind = ((new Date().getUTCHours() - 9 + 36) % 24) - 12;
  return {
    timezoneId: `Etc/GMT${behind < 0 ? '' : '+'}${behind}`,
    geolocation: { latitude: -58, longitude: -15 * behind },
  };
}

/**
 * Runs in the page: measures from the end of the touch to the end of the first frame with the
 * content.
 */
function watchPress({ selector, text }: Content) {
  // Text in a hidden screen, or text that is still fully transparent, doesn't count as shown.
  const isContent = (element: Element) =>
    element.textContent.includes(text) &&
    !element.closest('[aria-hidden="true"]') &&
    element.checkVisibility({ opacityProperty: true });
  const time = new Promise<number>((resolve) => {
    const look = (pressedAt: number) =>
      requestAnimationFrame(() => {
        // Looks again in the next frame until the content is there. Nothing here ends the search
        // if it never comes.
        if (![...document.querySelectorAll(selector)].some(isContent)) return look(pressedAt);
        // A frame callback runs before its frame is painted, so the time is taken in a task after
        // it. The high priority keeps other waiting tasks from lengthening it.
        scheduler.postTask(() => resolve(performance.now() - pressedAt), {
          priority: 'user-blocking',
        });
      });
    // Capturing on the window hears the touch before the app's handlers can stop it. The event's
    // time stamp runs on the same clock as performance.now().
    addEventListener('pointerup', ({ timeStamp }) => look(timeStamp), {
      capture: true,
      once: true,
    });
  });
  // Wrapped in an object, because evaluateHandle would await a bare promise, and timePress would
  // never get to its tap.
  return { time };
}

async function timePress(page: Page, { control, content }: Stop): Promise<number> {
  await control(page).scrollIntoViewIfNeeded();
  // Lets the work of the previous screen end, so that it isn't counted with this press.
  await page.waitForTimeout(PAUSE_MS);
  const watch = await page.evaluateHandle(watchPress, content);
  await control(page).tap();
  return watch.evaluate(({ time }) => time);
}

async function walk(page: Page): Promise<Record<string, number>> {
  const times: Record<string, number> = {};
  for (const [name, stop] of Object.entries(stops)) {
    // The class has replaced the schedule, so the tabs are two screens back.
    for (let screens = stop === stops.profile ? 2 : 0; screens > 0; screens -= 1) {
      await page.waitForTimeout(PAUSE_MS / 2);
      await page.goBack();
    }
    times[name] = await timePress(page, stop);
  }
  await page.waitForTimeout(PAUSE_MS / 2);
  // Goes back to the first tab, so that the second walk starts where the first did.
  await page.getByTestId('TabItem0').tap();
  return times;
}

/**
 * Starts with an empty browser cache and a signed-in member, and goes through the screens twice.
 */
async function visit(browser: Browser) {
  const server = createBackend({ webRoot: WEB_ROOT });
  const backend = controlOf(await server.listen());
  await backend.reset({ showcase: true, centre: null });
  await backend.member('sub', { inAppMessages: [] });
  const context = await browser.newContext({ ...PHONE, ...placeOfTheMorning() });
  // This page signs in and loads the app at full speed. The session stays in the context, where
  // the measured page finds it.
  const yesterday = driveApp(await context.newPage(), backend);
  await yesterday.signIn('sub');
  await yesterday.see('button-partner').waitFor();
  await yesterday.page.close();

  const page = await context.newPage();
  await allowInnerFunctions(page);
  const devTools = await context.newCDPSession(page);
  // Drops the files that the first page has loaded, but leaves the stored session.
  await devTools.send('Network.clearBrowserCache');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const app = driveApp(page, backend);
  await app.open();
  await app.see('button-partner').waitFor();
  const first = await walk(page);
  const second = await walk(page);
  await context.close();
  await server.close();
  return { first, second };
}

export async function measurePresses(browser: Browser) {
  const visits: Awaited<ReturnType<typeof visit>>[] = [];
  const starts: number[] = [];
  // Visits and empty starts take turns, so that a busy spell of the machine affects both.
  for (let round = 0; round < ROUNDS; round += 1) {
    visits.push(await visit(browser));
    starts.push(await timeEmptyApp(browser));
  }
  const empty = median(starts);
  const rows = Object.keys(stops).map((name) => {
    const first = median(visits.map((each) => each.first[name] ?? Number.NaN));
    const second = median(visits.map((each) => each.second[name] ?? Number.NaN));
    // A first press of 300 ms against an empty start of 200 ms gives a ratio of 1.5.
    const row = {
      'first, ms': Math.round(first),
      ratio: +(first / empty).toFixed(2),
      'second, ms': Math.round(second),
      'its ratio': +(second / empty).toFixed(2),
    };
    return [name, row];
  });
  console.log(
    `\nPress to content, processor slowed ${SLOWED} times, medians of ${ROUNDS},`,
    `against the empty app's start of ${Math.round(empty)} ms:`,
  );
  console.table(Object.fromEntries(rows));
}
