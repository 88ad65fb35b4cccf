/*
 * Scrolls one partner's page down and up five times on a phone-sized page and returns what
 * watchFrames gathered between its start and the call of countFrames.
 */
import type { Browser } from '@playwright/test';
import { createBackend } from '../../backend';
import { type Scrolling, watchFrames } from '../gallery/scrolling';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { PHONE } from '../support/device';
import { swipe } from '../support/finger';

const ROUNDS = 5;
/**
 * The finger moves 400 pixels straight up from LOW to HIGH, which scrolls the page down.
 */
const LOW = { x: 195, y: 650 };
const HIGH = { x: 195, y: 250 };

/** Swipes an exclusive partner's page down and up again. */
export async function readPartnerScrolling(browser: Browser, webRoot: string): Promise<Scrolling> {
  const server = createBackend({ webRoot });
  const backend = controlOf(await server.listen());
  await backend.reset({ showcase: true });
  const page = await browser.newPage(PHONE);
  const app = driveApp(page, backend);
  await app.signIn('sub', 'vantora://partners/linden-yoga-loft');
  await app.seeText('Activities').waitFor();
  // What is still drawn during these two seconds stays out of the figures, because the watching
  // starts afterwards.
  await page.waitForTimeout(2000);

  const countFrames = await watchFrames(page);
  for (let round = 0; round < ROUNDS; round += 1) {
    await swipe(page, LOW, HIGH);
    await page.waitForTimeout(800);
    // Has to be read before the swipe back, which returns the page towards the top.
    const way = await app.see('PartnerPage_ScrollView').evaluate((view) => view.scrollTop);
    // Without movement no frame is late, so the measurement would be worthless.
    if (way < 300) throw new Error(`The page moved by ${way} only`);
    await swipe(page, HIGH, LOW);
    await page.waitForTimeout(800);
  }
  const scrolling = await countFrames();

  await page.close();
  await server.close();
  return scrolling;
}
