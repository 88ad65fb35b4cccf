import type { Browser } from '@playwright/test';
import { createBackend } from '../../backend';
import { seededChallenges } from '../../backend/world/seed/challenges';
import { scrollThrough } from '../gallery/scrolling';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { PHONE } from '../support/device';

/** Swipes through a leaderboard of a thousand participants, whose pages load during the swipe. */
export async function measureLeaderboard(browser: Browser, webRoot: string) {
  const server = createBackend({ webRoot });
  const backend = controlOf(await server.listen());
  await backend.reset({ showcase: true });
  const page = await browser.newPage(PHONE);
  const app = driveApp(page, backend);
  await app.signIn('own', `vantora://challenge?id=${seededChallenges.thousand}`);
  await app.press('See everyone');
  await app.seeText('1,000 participants').waitFor();
  const { late, frames } = await scrollThrough(page, app.see('leaderboardCompleteList'));
  console.log(`Leaderboard of 1,000, scrolled: ${late} of ${frames} frames over 20 ms`);
  await page.close();
  await server.close();
}
