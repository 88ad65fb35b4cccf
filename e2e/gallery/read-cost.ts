import type { Page } from '@playwright/test';
import type { Cost } from './Cost';

/** Milliseconds to show a thousand pieces of the kit, and of the framework. */
export async function readCost(page: Page, address: string): Promise<Cost> {
  await page.goto(`${address}/?cost`);
  const cost = await page.waitForFunction(() => window.__COST__, undefined, { timeout: 60_000 });
  return cost.jsonValue().then((known) => known ?? Promise.reject(new Error('No figures')));
}
