import type { Page, Route } from '@playwright/test';

/**
 * Changes how a lazy script is loaded. These files have no fixed names, so it is recognised by a
 * text that it contains.
 */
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
