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
