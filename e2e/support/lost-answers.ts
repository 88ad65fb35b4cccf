import type { Page, Route } from '@playwright/test';

/**
 * Lets the service carry out an operation, but not answer, until the returned function is called.
 */
export async function loseAnswers(page: Page, operation: string) {
  async function lose(route: Route) {
    if (!route.request().postData()?.includes(`"${operation}"`)) return route.fallback();
    await route.fetch();
    await route.abort();
  }
  await page.route('**/frontdoor', lose);
  return () => page.unroute('**/frontdoor', lose);
}

/**
 * Lets the service carry out an operation, but keeps its first answer back until `release` is
 * called. `held` resolves when there is one.
 */
export function holdAnswer(page: Page, operation: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const held = new Promise<void>((resolve) => {
    let isFirst = true;
    void page.route('**/frontdoor', async (route) => {
      const isMeant = route.request().postData()?.includes(`"${operation}"`);
      if (!isFirst || !isMeant) return route.fallback();
      isFirst = false;
      const response = await route.fetch();
      resolve();
      await released;
      await route.fulfill({ response });
    });
  });
  return { held, release };
}
