import type { Page, Route } from '@playwright/test';

/** Until the returned function is called, the service does what is asked and nobody hears of it. */
export async function loseAnswers(page: Page, operation: string) {
  async function lose(route: Route) {
    if (!route.request().postData()?.includes(`"${operation}"`)) return route.fallback();
    await route.fetch();
    await route.abort();
  }
  await page.route('**/frontdoor', lose);
  return () => page.unroute('**/frontdoor', lose);
}
