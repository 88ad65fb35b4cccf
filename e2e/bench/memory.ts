/*
 * Lets one signed-in member live through many days in the same page and compares the heap after
 * two of them, so that growth shows what the page holds on to. measureMemory starts the backend,
 * hooks the counting of streams into its server and the counting of timers into the page, then
 * repeats walk with a rising day number. After the rounds in READ_AFTER, readMemory rests,
 * collects garbage and takes the figures. The hooks have to be in place before the sign-in, or
 * whatever starts earlier goes uncounted.
 */
import type { Server } from 'node:http';
import type { Browser, CDPSession } from '@playwright/test';
import { createBackend } from '../../backend';
import { prefixes } from '../../backend/addresses';
import { findPartner } from '../../backend/world/catalogue/partners';
import { slotsOf } from '../../backend/world/catalogue/slots';
import { WEB_ROOT } from '../../scripts/lib';
import { MORNING } from '../journeys/booking/classes';
import { type App, driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { PHONE } from '../support/device';
import { allowInnerFunctions, stops } from './main-screens';

/**
 * Rounds after which memory is read. The loop ends when there are as many readings as entries
 * here, so the entries must be distinct whole numbers from 1 up, or it would run forever.
 */
const READ_AFTER = [5, 50];
/** How long to wait until banners have closed and events are sent. */
const REST_MS = 6000;
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

declare global {
  var liveTimers: Set<unknown>;
}

/** Runs in the page: keeps the ids of timers that are still running. */
function noteTimers() {
  // Takes the native functions before they are replaced below, so that the wrappers call them and
  // not themselves.
  const { setTimeout, setInterval, clearTimeout } = window;
  const live = new Set<unknown>();
  const note = (id: number) => {
    live.add(id);
    return id;
  };
  // Serves timeouts and intervals alike, because browsers keep both in one list of ids.
  const clear = (id?: number) => {
    live.delete(id);
    clearTimeout(id);
  };
  Object.assign(window, {
    liveTimers: live,
    setTimeout(work: (...given: unknown[]) => void, delay?: number, ...given: unknown[]) {
      // The id goes before the work runs, so a timeout whose work throws isn't counted as live.
      const id = setTimeout(() => {
        live.delete(id);
        work(...given);
      }, delay);
      return note(id);
    },
    // An interval has no last run, so it stays in the set until it is cleared.
    setInterval: (...given: Parameters<Window['setInterval']>) => note(setInterval(...given)),
    clearTimeout: clear,
    clearInterval: clear,
  });
}

/**
 * The returned object is live: "opened" only grows, while "open" falls again when a response
 * closes, whether it was finished or broken off.
 */
function watchStreams(server: Server) {
  const streams = { opened: 0, open: 0 };
  server.on('request', ({ url }, response) => {
    if (!url?.startsWith(prefixes.streams)) return;
    streams.opened += 1;
    streams.open += 1;
    response.on('close', () => {
      streams.open -= 1;
    });
  });
  return streams;
}

function classOn(day: number) {
  const now = MORNING.getTime() + day * DAY_MS;
  const gym = findPartner('ironworks-gym');
  // An unknown gym gives an empty list and so ends in the same error as a day without a free
  // class.
  const slots = gym ? slotsOf(gym, { now, timeZone: PHONE.timezoneId }) : [];
  const slot = slots.find(({ startsAt, taken, capacity }) => startsAt > now && taken < capacity);
  if (!slot) throw new Error(`The gym has no class on day ${day}`);
  return slot;
}

/** One day of a member, who finds a class, books it, checks in and opens her profile. */
async function walk(app: App, day: number) {
  const { page } = app;
  const { id, startsAt } = classOn(day);
  await app.setTime(new Date(startsAt - 20 * MINUTE_MS));
  for (const stop of [stops.Explore, stops['partner page'], stops.schedule]) {
    await stop.control(page).click();
  }
  await app.see(`result-item-${id}`).click();
  await app.press('Book class');
  await app.press('Check in');
  await app.see('check-in-steps-PENDING').waitFor();
  await app.passMinutes(6);
  await app.see('check-in-steps-CONFIRMED').waitFor();
  await app.see('check-in-steps-close').click();
  await stops.profile.control(page).click();
  await app.see('profile-check-in-count').waitFor();
  // Ends on the first tab, where the next round sets out and where the readings are taken.
  await app.see('TabItem0').click();
  await app.see('button-partner').waitFor();
}

async function readMemory({ page }: App, devTools: CDPSession) {
  await page.waitForTimeout(REST_MS);
  // Several times, because what one collection frees may hold further objects.
  for (let pass = 0; pass < 3; pass += 1) await devTools.send('HeapProfiler.collectGarbage');
  // Bytes become megabytes below: 48,236,000 is shown as 48.24.
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners } = await devTools.send('Memory.getDOMCounters');
  return {
    'heap, MB': +(usedSize / 1e6).toFixed(2),
    nodes,
    listeners: jsEventListeners,
    timers: await page.evaluate(() => liveTimers.size),
  };
}

export async function measureMemory(browser: Browser) {
  const service = createBackend({ webRoot: WEB_ROOT });
  // Listens before the server does, so that no stream is missed.
  const streams = watchStreams(service.server);
  const backend = controlOf(await service.listen());
  await backend.reset({ showcase: true });
  await backend.member('sub', { inAppMessages: [], streamSeconds: { checkin: 300 } });
  const page = await browser.newPage(PHONE);
  const devTools = await page.context().newCDPSession(page);
  const app = driveApp(page, backend);
  await app.setTime(MORNING);
  await allowInnerFunctions(page);
  // Runs in every new document before the page's own scripts, so the app gets the wrapped timers.
  await page.addInitScript(noteTimers);
  await app.signIn('sub');
  // Closes prompts, which follow a visit on some days.
  const notNow = page.getByRole('button', { name: /^(Close|Close rating|Maybe later)$/ }).last();
  // Clicked by a script, because a prompt may close or be covered before a real click reaches it.
  async function dismiss() {
    await app.calm();
    // When the prompt has gone the list is empty, the button is undefined and nothing is clicked.
    await notNow.evaluateAll(([button]) => button instanceof HTMLElement && button.click());
  }
  // Without noWaitAfter, Playwright would wait for the prompt to disappear before it went on.
  await page.addLocatorHandler(notNow, dismiss, { noWaitAfter: true });

  const readings: Record<string, number>[] = [];
  for (let round = 1; readings.length < READ_AFTER.length; round += 1) {
    await walk(app, round);
    if (!READ_AFTER.includes(round)) continue;
    const memory = await readMemory(app, devTools);
    readings.push({
      round,
      ...memory,
      'streams opened': streams.opened,
      'still open': streams.open,
    });
  }
  await page.close();
  await service.close();

  // The loop has left two readings, so the zeros are never used. A heap of 40 MB that grew to 44
  // MB prints 1.10 times.
  const [early = 0, late = 0] = readings.map((reading) => reading['heap, MB']);
  console.log(
    `\nMemory after ${READ_AFTER[1]} days, compared with ${READ_AFTER[0]}: ${(late / early).toFixed(2)} times`,
  );
  console.table(readings);
}
