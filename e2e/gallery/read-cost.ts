import type { Page } from '@playwright/test';
import type { Cost } from './Cost';

/** Opens the page and reads its measurement of a thousand components. */
export async function readCost(page: Page, address: string): Promise<Cost> {
  await page.goto(`${address}/?cost`);
  const cost = await page.waitForFunction(() => window.__COST__, undefined, { timeout: 60_000 });
  return cost.jsonValue().then((known) => known ?? Promise.reject(new Error('No figures')));
}
