import type { Page, Route } from '@playwright/test';

/** Lazy files have no names to go by, so the one in question is known by what it holds. */
export function onFileWith(
  page: Page,
  text: string,
  handle: (route: Route, body: string) => unknown,
) {
  return page.route('**/static/js/async/*.js', async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await (body.includes(text) ? handle(route, body) : route.fulfill({ response, body }));
  });
}
