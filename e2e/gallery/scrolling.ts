import type { Locator, Page } from '@playwright/test';
import { swipe } from '../support/finger';

const SWIPES = 10;
const SWIPE = { from: { x: 195, y: 650 }, to: { x: 195, y: 250 } };
/** A frame that takes longer counts as late. On this machine one takes 16.7 ms. */
const LATE_MS = 20;

declare global {
  interface Window {
    /** The time at which each frame began. */
    __FRAMES__: number[];
  }
}

export interface Scrolling {
  frames: number;
  /** The frames that began too late. */
  late: number;
}

/** Swipes through a list of a thousand rows and counts the late frames. */
export async function readScrolling(
  page: Page,
  address: string,
  rows: 'kit' | 'bare',
): Promise<Scrolling> {
  await page.goto(`${address}/?rows=${rows}`);
  return scrollThrough(page, page.getByTestId('rows'));
}

export async function scrollThrough(page: Page, list: Locator): Promise<Scrolling> {
  await list.waitFor();
  await page.waitForTimeout(1000);
  const countFrames = await watchFrames(page);
  for (let time = 0; time < SWIPES; time += 1) {
    await swipe(page, SWIPE.from, SWIPE.to);
    await page.waitForTimeout(1000);
  }
  const scrolling = await countFrames();
  const way = await list.evaluate((element) => element.scrollTop);
  // Without movement no frame is late, so the measurement would be worthless.
  if (way < 5000) throw new Error(`The list moved by ${way} only`);
  return scrolling;
}

/** Starts to note frames. Returns a function that stops and counts them. */
export async function watchFrames(page: Page): Promise<() => Promise<Scrolling>> {
  // Sent as text, because the script loader would wrap a named function in a helper that the page
  // doesn't have.
  await page.evaluate(`window.__FRAMES__ = [];
    requestAnimationFrame(function note(time) {
      window.__FRAMES__.push(time);
      requestAnimationFrame(note);
    })`);
  return async () => {
    const times = await page.evaluate(() => window.__FRAMES__);
    return {
      frames: times.length - 1,
      late: times.filter((time, index) => time - (times[index - 1] ?? time) > LATE_MS).length,
    };
  };
}
