import type { Route } from '@playwright/test';
import { type App, expect, test } from '../../support';
import { chooseOldTown, EXPLORE, expectSearch, searches } from './steps';

const HERE = [40.4168, -3.7038];
const SOME_PLACE = [expect.any(Number), expect.any(Number)];

async function chooseCurrentLocation(app: App) {
  await app.see('explore.locationBar').click();
  await app.press('Use my current location');
}

test('A member searches around another place, and comes back', async ({ app, backend }) => {
  await app.signIn('sub', EXPLORE);
  await chooseOldTown(app);
  await expect(app.see('explore.locationBar')).toContainText('Old Town');
  await expectSearch(app, { searchLocation: SOME_PLACE });
  expect(await backend.event('search_refined')).toMatchObject({
    location_searched: 'old town',
    location_type: 'searched_location',
  });

  await chooseCurrentLocation(app);
  await expectSearch(app, { searchLocation: HERE });
  await expect(app.see('explore.locationBar')).toContainText('Current location');

  // Now the answer is cached, but the radius must show again all the same.
  await chooseCurrentLocation(app);
  await expect(app.see('location-search')).toBeHidden();
  await expect(app.see('explore.locationBar')).toContainText('10 km radius');
});

test('A failed look-up ends the loading and keeps the search', async ({ app, backend, page }) => {
  await app.signIn('sub', EXPLORE);
  await expect(app.see('widgets-list')).toBeVisible();
  await app.see('explore.locationBar').click();
  await app.see('location-search').fill('old town');
  const place = page
    .getByRole('dialog')
    .getByRole('button', { name: /^Old Town/ })
    .first();
  await place.waitFor();
  await backend.fault({ match: '/places', status: 500 });
  await place.click();
  await expect(app.see('location-search')).toBeHidden();
  await expect(app.see('widgets-list')).toBeVisible();
  expect((await searches(app)).at(-1)).toMatchObject({ searchLocation: [] });
});

test('A search for places that fails is not taken for one without results', async ({
  app,
  backend,
}) => {
  await backend.fault({ match: '/places', status: 500, times: 0 });
  await app.signIn('sub', EXPLORE);
  await app.see('explore.locationBar').click();
  await app.see('location-search').fill('old tow');
  await expect(app.seeText('Something went wrong. Please try again.')).toBeVisible();
  await backend.clearFaults();
  await app.see('location-search').fill('old town');
  const places = app.page.getByRole('dialog').getByRole('button', { name: /^Old Town/ });
  await expect(places.first()).toBeVisible();
});

test('Slow predictions do not replace those of a newer text', async ({ app, page }) => {
  await app.signIn('sub', EXPLORE);
  await app.see('explore.locationBar').click();
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/\/places/, (route) => released.then(() => route.continue()), { times: 1 });
  const asked = page.waitForRequest(/\/places/);
  await app.see('location-search').fill('old town');
  const slow = await asked;
  await app.see('location-search').fill('Foundry Lane');
  const newer = page.getByRole('dialog').getByText('Foundry Lane').first();
  await expect(newer).toBeVisible();

  release();
  await (await slow.response())?.finished();
  await newer.click();
  await expect(app.see('explore.locationBar')).toContainText('Foundry Lane');
});

test('A slow look-up does not undo a later choice', async ({ app, page }) => {
  await app.signIn('sub', EXPLORE);
  const lookUp = /\/places\/[^/]+$/;
  const held = new Promise<Route>((hold) => page.route(lookUp, hold, { times: 1 }));
  await chooseOldTown(app);
  await chooseCurrentLocation(app);
  await expectSearch(app, { searchLocation: HERE });

  const answered = page.waitForResponse(lookUp);
  await (await held).continue();
  await (await answered).finished();
  await app.see('filter-facility').click();
  await expectSearch(app, { entityType: 'facility', searchLocation: HERE });
  await expect(app.see('explore.locationBar')).toContainText('Current location');
});

test('The bar asks for no place while the browser still looks up the permission', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const { permissions } = navigator;
    const query = permissions.query.bind(permissions);
    const released = new Promise((release) => window.addEventListener('release', release));
    permissions.query = (wanted) => released.then(() => query(wanted));
  });
  await app.signIn('sub', EXPLORE);
  const bar = app.see('explore.locationBar');
  await expect(bar).toHaveText('Location');
  await page.evaluate(() => window.dispatchEvent(new Event('release')));
  await expect(bar).toContainText('Current location');
});

test.describe('Without the permission', () => {
  test.use({ permissions: [] });

  test('the row asks for it and says what to do, and a place still works', async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn('sub', EXPLORE);
    await app.see('explore.locationBar').click();
    await app.seeText('Use my current location').click();
    await expect(app.seeText('Location access is off')).toBeVisible();
    await expect
      .poll(() => backend.events('permission_denied'))
      .toContainEqual(expect.objectContaining({ label: 'search_location' }));

    await page.getByRole('dialog').getByRole('searchbox').fill('old town');
    await app.press(/^Old Town/);
    await expectSearch(app, { searchLocation: SOME_PLACE });
  });
});

test.describe('Without a plan, looking at all plans', () => {
  test.use({ flags: { explore_all_plans: 'all_plans' } });

  test('the back key leads out of explore', async ({ app, backend, page }) => {
    await app.signIn('mem', EXPLORE);
    await expect(app.see('filter-plans')).toHaveText('Plans');
    await page.goBack();
    await backend.screen('FindAPlan');
  });
});

test('A sheet that is pulled at its head while it closes still goes', async ({ app, page }) => {
  await app.signIn('sub', EXPLORE);
  await app.see('explore.locationBar').click();
  const sheet = page.getByRole('dialog');
  const head = page.getByText('Location', { exact: true });
  await head.click({ trial: true });
  await app.calm();
  const box = await head.boundingBox();
  if (!box) throw new Error('The sheet has no head.');

  await page.mouse.click(box.x, box.y / 2);
  await page.mouse.move(box.x, box.y);
  await page.mouse.down();
  await page.mouse.move(box.x, box.y + 40, { steps: 4 });
  await page.mouse.up();
  await expect(sheet).toHaveCount(0);
});
