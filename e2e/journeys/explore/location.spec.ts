import { type App, expect, test } from '../../support';
import { EXPLORE, expectSearch, searches } from './steps';

const SOME_PLACE = [expect.any(Number), expect.any(Number)];

async function chooseOldTown(app: App) {
  await app.see('explore.locationBar').click();
  await app.see('location-search').fill('old town');
  await app.page
    .getByRole('dialog')
    .getByRole('button', { name: /^Old Town/ })
    .first()
    .click();
  await expect(app.see('location-search')).toBeHidden();
}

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
  await expectSearch(app, { searchLocation: [40.4168, -3.7038] });
  await expect(app.see('explore.locationBar')).toContainText('Current location');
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
