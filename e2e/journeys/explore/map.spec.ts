import { type App, expect, swipe, test } from '../../support';
import { chooseOldTown, EXPLORE, expectSearch } from './steps';

// The first drawing of a map is slow without a graphics card.
test.slow();
const DRAWN = { timeout: 40_000 };

const marker = (app: App, name: string) =>
  app.page.getByTestId('marker-item').and(app.page.getByRole('button', { name }));
const selected = (app: App) =>
  app.page.getByTestId('marker-item').filter({ has: app.page.locator('[fill="#DCFF79"]') });

async function openMap(app: App) {
  await app.signIn('sub', EXPLORE);
  await app.press('Toggle map view');
}

test.describe('On a tall screen', () => {
  test.use({ viewport: { width: 390, height: 1200 } });

  test('the map opens with pins, and cards and markers follow each other', async ({
    app,
    backend,
    page,
  }) => {
    await openMap(app);
    await expectSearch(app, { origin: 'MAP', entityType: 'facility' });
    await expect(marker(app, 'Casa Lúa')).toBeVisible(DRAWN);
    await backend.event('map_interacted');
    await marker(app, 'Casa Lúa').press('Enter');
    expect(await backend.event('explore_search_map_marker_clicked')).toMatchObject({
      isZoomOut: false,
    });
    const carousel = app.see('carousel-map');
    await expect(carousel.getByText('Casa Lúa')).toBeInViewport();
    await expect(carousel.locator(':focus')).toContainText('Casa Lúa');

    await expect(carousel).toHaveAttribute('data-scrolling', 'ready');
    const y = ((await carousel.boundingBox())?.y ?? 0) + 50;
    await swipe(page, { x: 340, y }, { x: 90, y });
    await expect(selected(app)).toHaveAccessibleName('Jubilee Lido');
    await backend.event('map_carousel_scrolled');

    await carousel.getByText('Jubilee Lido').click();
    await backend.screen('PartnerPage');
    await page.goBack();
    await expect(selected(app)).toBeVisible();
    await page.goBack();
    await expect(app.seeText('Near you')).toBeVisible();
    await expect(app.see('map-view-search-map')).toHaveCount(0);
  });
});

test('The card belongs to the chosen pin, also after a filter is lifted', async ({ app, page }) => {
  await app.setTime('2031-03-10T18:10:00+01:00');
  await openMap(app);
  await expect(app.see('marker-item')).toBeVisible(DRAWN);
  const pins = page.getByTestId('marker-item');
  // They are drawn a few at a time.
  let all = 0;
  await expect(async () => {
    const before = all;
    all = await pins.count();
    expect(all).toBe(before);
  }).toPass({ intervals: [500] });
  await app.see('filter-open_now').click();
  await expect.poll(() => pins.count()).toBeLessThan(all);
  // Of the pins in sight, as those beside the map can't be pressed, and more may still come there.
  const name = await pins.evaluateAll((drawn) => {
    const inSight = drawn.filter((one) => {
      const { left, right, top, bottom } = one.getBoundingClientRect();
      return left > 0 && right < window.innerWidth && top > 200 && bottom < 600;
    });
    return inSight.at(-1)?.getAttribute('aria-label') ?? '';
  });
  const card = app.see('carousel-map').getByText(name);
  // Tried until it passes, because a pin that has just come can't be pressed for a moment.
  await expect(async () => {
    await marker(app, name).press('Enter');
    await expect(card).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  await app.see('filter-open_now').click();
  await expect(selected(app)).toHaveAccessibleName(name);
  await expect(card).toBeInViewport({ ratio: 1 });
});

test('Back closes the search panel first, and the map after it', async ({ app, page }) => {
  await openMap(app);
  await expect(page.locator(':focus')).toHaveAccessibleName('Map of gyms and studios', DRAWN);
  await app.see('search-bar-container').locator('input').click();
  await expect(app.seeText('Recent searches')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Recent searches')).toHaveCount(0);
  await expect(app.see('map-view-search-map')).toBeVisible();
  await page.goBack();
  await expect(app.see('map-view-search-map')).toHaveCount(0);
  await expect(app.seeText('Near you')).toBeVisible();
});

test('"Search this area" recovers from a failure, and a button returns to the own position', async ({
  app,
  backend,
  page,
}) => {
  await openMap(app);
  await expect(app.see('marker-item')).toBeVisible(DRAWN);
  await swipe(page, { x: 20, y: 260 }, { x: 200, y: 500 });
  await backend.fault({ match: 'exploreWidgetsV2', errors: [{ message: 'Busy' }] });
  await app.press('Search this area');
  await expect(app.seeText('Something went wrong. Please try again.')).toBeVisible();
  await app.press('Try again');
  await expect(app.see('marker-item')).toBeVisible();
  await expectSearch(app, { visibleMapBounds: Array(4).fill(expect.any(String)) });
  await expect(app.see('explore.locationBar')).toHaveText('Map area');

  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const lookUp = /\/places\/[^/]+$/;
  await page.route(lookUp, (route) => released.then(() => route.continue()), { times: 1 });
  await chooseOldTown(app);
  await app.see('back-to-location').click();
  await expectSearch(app, { searchLocation: [40.4168, -3.7038] });
  await expect(app.see('explore.locationBar')).toContainText('Current location');
  const answered = page.waitForResponse(lookUp);
  release();
  await (await answered).finished();
  await app.follow(`${EXPLORE}?query=zzz&entity=facility`);
  await expect(app.seeText('Not much to see around here')).toBeVisible();
  await expectSearch(app, { searchLocation: [40.4168, -3.7038] });
});

test('If the position can’t be determined, the map still shows the results', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const unavailable = {
      code: 2,
      message: '',
      PERMISSION_DENIED: 1,
      POSITION_UNAVAILABLE: 2,
      TIMEOUT: 3,
    } as const;
    navigator.geolocation.getCurrentPosition = (_, fail) => fail?.(unavailable);
  });
  await openMap(app);
  await expect(marker(app, 'Ironworks Gym')).toBeInViewport(DRAWN);
  await app.press('Toggle list view');
  await expect(app.see('widgets-list')).toBeVisible();
});

test('A map that could not load without a connection loads when it is back', async ({
  app,
  context,
}) => {
  await app.signIn('sub', EXPLORE);
  await expect(app.see('widgets-list')).toBeVisible();
  await context.setOffline(true);
  await app.press('Toggle map view');
  await expect(app.seeText('The map can’t be shown')).toBeVisible(DRAWN);
  await context.setOffline(false);
  await expect(marker(app, 'Ironworks Gym')).toBeVisible(DRAWN);
});

test('If the browser can’t draw maps, a message says so and leads back to the list', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await openMap(app);
  await expect(app.seeText('This browser can’t draw maps')).toBeVisible();
  await app.press('Back to the list');
  await expect(app.see('widgets-list')).toBeVisible();
});

test.describe('With the position refused', () => {
  test.use({ permissions: [] });

  test('the map first asks for a place', async ({ app, backend, page }) => {
    await openMap(app);
    await app.press('Not now');
    expect(await backend.event('search_map_share_location')).toMatchObject({
      item_selected: 'Cancel',
    });
    await expect(app.see('explore.locationBar')).toContainText('Choose a location');

    await app.press('Toggle map view');
    await app.press('Choose a place');
    await page.locator('input:visible').last().fill('Foundry Lane');
    await app.seeText(/^Foundry Lane/).click();
    await expect(app.see('explore.locationBar')).toContainText('Foundry Lane');
    await expectSearch(app, { searchLocation: [expect.any(Number), expect.any(Number)] });
    await app.press('Toggle map view');
    await expect(app.see('map-view-search-map')).toBeVisible();
  });

  test('whoever asks to be found reads that it is off, and names a place', async ({
    app,
    page,
  }) => {
    const sheet = page.getByRole('dialog');
    await openMap(app);
    await app.press('Turn on location');
    await expect(sheet.getByText('Location access is off')).toBeVisible();
    await sheet.getByRole('searchbox').fill('Foundry Lane');
    await sheet.getByText(/^Foundry Lane/).click();
    await expect(app.see('explore.locationBar')).toContainText('Foundry Lane');

    await app.press('Toggle map view');
    await app.see('back-to-location').click();
    await expect(sheet.getByText('Location access is off')).toBeVisible();
  });

  test('allowing it later brings it into the search and opens the map', async ({ app }) => {
    await openMap(app);
    await app.standAt({ metresNorth: 0 });
    await app.press('Turn on location');
    await expectSearch(app, { deviceLocation: { type: 'shared' } });
    await app.press('Toggle map view');
    await expect(app.see('map-view-search-map')).toBeVisible();
  });
});
