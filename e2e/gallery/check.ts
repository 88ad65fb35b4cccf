/*
 * Builds the gallery, opens it in Chromium and checks it with an accessibility scan and with
 * journeys. openGallery owns the browser and the stage and lends the page to a callback, which
 * checkGallery uses for the scan and readCost's callers can use for the figures.
 */
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import type { Result } from '../../scripts/checks';
import { findChromium } from '../../scripts/chromium';
import { BUILD, bundle } from '../../scripts/lib';
import { playAll } from '../run';
import { setStage } from '../stage';
import type { Cost } from './Cost';
import journeys from './journeys';
import { scan } from './scan';

const WEB_ROOT = join(BUILD, 'gallery');

/** Builds the page of all components and opens it as a phone would. */
export async function openGallery<T>(use: (page: Page, address: string) => Promise<T>): Promise<T> {
  await bundle('web', WEB_ROOT, 'e2e/gallery/index.ts');
  const browser = await chromium.launch({ executablePath: await findChromium(console.log) });
  try {
    const { stage, strike } = await setStage(browser, WEB_ROOT, {
      context: { reducedMotion: 'reduce' },
    });
    // The stage is struck before the browser closes, even if the callback fails. The page must not
    // be used after the callback has ended.
    return await use(stage.page, stage.origin).finally(strike);
  } finally {
    await browser.close();
  }
}

/** Milliseconds to show a thousand pieces of the kit, and of the framework. */
export async function readCost(page: Page, address: string): Promise<Cost> {
  await page.goto(`${address}/?cost`);
  // Waits until the page has written its figures, which takes 60 measured renders of a thousand
  // rows.
  const cost = await page.waitForFunction(() => window.__COST__, undefined, { timeout: 60_000 });
  return cost.jsonValue().then((known) => known ?? Promise.reject(new Error('No figures')));
}

export async function checkGallery(): Promise<Result> {
  const faults = await openGallery(async (page, address) => {
    await page.goto(address);
    await page.getByRole('main').waitFor();
    await page.evaluate(() => document.fonts.ready);
    // Photos are drawn last, once their screen has opened.
    await page.getByText('1/7').first().waitFor();
    return scan(page);
  });
  // Has to follow openGallery, which builds the folder that the journeys are played on.
  const played = await playAll(journeys, WEB_ROOT, { chromium: await findChromium(console.log) });
  // A scan without faults counts as one passed check, but every fault counts as a failure. Ten
  // passed journeys give 11 passed, or 10 passed and 3 failed if the scan finds three faults.
  return {
    passed: played.passed + (faults.length ? 0 : 1),
    failed: played.failed + faults.length,
    details: [...faults, played.details].join('\n').trim(),
  };
}
