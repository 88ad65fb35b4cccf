/*
 * Measures how soon a page is drawn and usable from an empty browser cache on a slowed processor,
 * for the bare framework, the app of a new visitor and the app with a stored session. startOnce
 * makes one start in a context of its own: markDrawing leaves time marks inside the page, and
 * watchLoads adds up what was requested until the element was there. measureStart repeats this in
 * rounds and prints medians with their ratios to the empty app. The press measurement shares the
 * median, the slowdown and the empty start.
 */
import { join } from 'node:path';
import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';
import { createBackend } from '../../backend';
import { BUILD, bundle, WEB_ROOT, whenChanged } from '../../scripts/lib';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { CENTRE, PHONE } from '../support/device';

const ROUNDS = 7;
/**
 * The press measurement uses the same rate, because it divides its times by those of the empty app
 * started here.
 */
export const SLOWED = 4;

/** Test ids of the elements that show that a page is usable. */
const firstScreens = { empty: 'usable', app: 'walkthrough-next', tab: 'button-partner' };

type Subject = keyof typeof firstScreens;

interface Figures {
  'first paint, ms': number;
  /**
   * Measured inside the page. "usable" is measured by the test driver, which only looks at
   * intervals.
   */
  'drawn, ms': number;
  'usable, ms': number;
  'loaded, kB': number;
  'scripts, kB': number;
  'memory, MB': number;
}

export function median(values: readonly number[]): number {
  // Sorts a copy, since the caller's list is readonly. With an even count the upper of the two
  // middle values is taken, so 1, 2, 3, 4 gives 3, and an empty list gives NaN.
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

/** Signs in once, so that the following starts have a stored session. */
async function signIn(context: BrowserContext, origin: string) {
  const backend = controlOf(origin);
  await backend.reset({ showcase: true });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(CENTRE);
  const page = await context.newPage();
  const app = driveApp(page, backend);
  await app.signIn('sub');
  await app.see(firstScreens.tab).waitFor();
  // Closing the page keeps the session, the permission and the location, which belong to the
  // context.
  await page.close();
}

/** Notes the end of the first frame that shows this element. */
const markDrawing = (page: Page, testId: string) =>
  page.addInitScript((id) => {
    // Watches the whole document, because the script runs before the page has any elements.
    new MutationObserver((_, observer) => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return;
      // Stops at the first sight of the element, so that the marks are set once.
      observer.disconnect();
      performance.mark('there');
      // The frame callback runs before painting and the timeout set in it runs later, so the mark
      // falls after the frame's drawing work.
      requestAnimationFrame(() => setTimeout(() => performance.mark('drawn')));
    }).observe(document, { childList: true, subtree: true });
  }, testId);

/**
 * Returns a function that tells how many kilobytes were loaded until a time, and how many of them
 * are scripts.
 */
function watchLoads(devTools: CDPSession) {
  const loads = new Map<string, { askedAt: number; isScript: boolean; bytes: number }>();
  devTools.on('Network.requestWillBeSent', ({ requestId, wallTime, type }) => {
    // The protocol gives seconds since 1970. Milliseconds make them comparable with
    // performance.timeOrigin.
    loads.set(requestId, { askedAt: wallTime * 1000, isScript: type === 'Script', bytes: 0 });
  });
  // Counts the bytes as they were transferred, so compressed files count with their compressed
  // size. A request that hasn't finished stays at 0.
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const load = loads.get(requestId);
    if (load) load.bytes = encodedDataLength;
  });
  return (until: number) => {
    // The time of asking decides, not the time of arrival: a file asked for before the limit
    // counts in full even if it finished after it.
    const asked = [...loads.values()].filter(({ askedAt }) => askedAt <= until);
    const sum = (some: typeof asked) => some.reduce((all, { bytes }) => all + bytes, 0) / 1000;
    return { 'loaded, kB': sum(asked), 'scripts, kB': sum(asked.filter((load) => load.isScript)) };
  };
}

async function startOnce(browser: Browser, origin: string, subject: Subject): Promise<Figures> {
  const context = await browser.newContext(PHONE);
  // Signs in before the slowdown and the watching begin, so that this preparation isn't measured.
  if (subject === 'tab') await signIn(context, origin);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await devTools.send('Network.enable');
  await devTools.send('Network.clearBrowserCache');
  const loadedUntil = watchLoads(devTools);
  // The slowdown, the empty cache, the watcher and the marks must all be ready before the page is
  // opened.
  await markDrawing(page, firstScreens[subject]);
  // Returns as soon as the navigation has begun to deliver the page, so that the wait for the
  // element starts early.
  await page.goto(origin, { waitUntil: 'commit' });
  await page.locator(`[data-testid="${firstScreens[subject]}"]:visible`).first().waitFor();
  const usable = await page.evaluate(() => performance.now());
  // No collection comes before this, so garbage that hasn't been freed yet is included.
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  // The element can be visible to the driver before the frame's mark is set, and the mark is read
  // next.
  await page.waitForFunction(() => performance.getEntriesByName('drawn').length > 0);
  // timeOrigin is in milliseconds since 1970 and the marks count from it. Their sum is the limit
  // for the loads: an origin of 1,000,000 and a mark at 850 give 1,000,850.
  const [began, firstText, there, drawn] = await page.evaluate(() => [
    performance.timeOrigin,
    ...['first-contentful-paint', 'there', 'drawn'].map(
      (name) => performance.getEntriesByName(name)[0]?.startTime,
    ),
  ]);
  await context.close();
  return {
    'first paint, ms': firstText ?? Number.NaN,
    'drawn, ms': drawn ?? Number.NaN,
    'usable, ms': usable,
    ...loadedUntil(Number(began) + Number(there)),
    'memory, MB': usedSize / 1e6,
  };
}

/** Builds the page with only the framework, and returns its folder. */
async function buildEmptyApp(): Promise<string> {
  const webRoot = join(BUILD, 'bench-empty');
  await whenChanged('bench-empty', ['e2e/bench/empty.tsx', 'package-lock.json'], () =>
    bundle('web', webRoot, 'e2e/bench/empty.tsx'),
  );
  return webRoot;
}

/** One start of the empty app, with which other times are compared too. */
export async function timeEmptyApp(browser: Browser): Promise<number> {
  const backend = createBackend({ webRoot: await buildEmptyApp() });
  const figures = await startOnce(browser, await backend.listen(), 'empty');
  await backend.close();
  return figures['usable, ms'];
}

export async function measureStart(browser: Browser) {
  // The last two subjects use the same build and differ in the stored session and in the element
  // that is awaited.
  const roots: readonly [Subject, string][] = [
    ['empty', await buildEmptyApp()],
    ['app', WEB_ROOT],
    ['tab', WEB_ROOT],
  ];
  const runs: Record<Subject, Figures[]> = { empty: [], app: [], tab: [] };
  // Runs from 0 to ROUNDS inclusive, so eight rounds leave seven figures for each subject.
  for (let round = 0; round <= ROUNDS; round += 1) {
    for (const [subject, webRoot] of roots) {
      const backend = createBackend({ webRoot });
      const figures = await startOnce(browser, await backend.listen(), subject);
      await backend.close();
      // The first round isn't counted, because the disk and the browser are still cold.
      if (round > 0) runs[subject].push(figures);
    }
  }
  const names: readonly (keyof Figures)[] = [
    'first paint, ms',
    'drawn, ms',
    'usable, ms',
    'loaded, kB',
    'scripts, kB',
    'memory, MB',
  ];
  // Ratios come from the unrounded medians: 900 ms against 300 ms gives 3.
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
