/*
 * Opens the map in the page and checks what it loads, reports and draws. The scene comes with a
 * growing `heard` list, and the tests wait for an entry in it before they go on, because the map
 * works asynchronously. Where a test clears that list, the next comparison covers only what
 * happened since.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support';

const centre = { latitude: 40.4168, longitude: -3.7038 };

async function showMap(page: Page) {
  const scene = await page.evaluateHandle((at) => window.adapters.showMap(at), centre);
  const heard = () => scene.evaluate(({ heard }) => heard);
  // The first drawing is slow without a graphics card.
  const hear = (event: string) => expect.poll(heard, { timeout: 40_000 }).toContain(event);
  return { scene, heard, hear };
}

test('The map is loaded when it is opened, only from our server, and reports who moved it', async ({
  app,
  page,
}) => {
  test.slow();
  const asked: string[] = [];
  page.context().on('request', (request) => asked.push(request.url()));
  await app.open();
  expect(asked.join()).not.toMatch(/maplibre|\/map\//);
  const { scene, heard, hear } = await showMap(page);
  await hear('ready');
  expect(asked.join()).toMatch(/\/map\/style\.json/);
  expect(new Set(asked.map((url) => new URL(url).origin)).size).toBe(1);

  // Zoom 14 divides the 360 degrees into 2 ** 14 = 16384 tiles, so half a tile is about 0.011
  // degrees, or 128 points on the screen. `farEast`, a whole degree away, is some 45 tiles off and
  // out of sight.
  const east = { ...centre, longitude: centre.longitude + 360 / 2 ** 14 / 2 };
  const farEast = { ...centre, longitude: centre.longitude + 1 };
  await scene.evaluate(
    ({ map, showMarkers, heard }, [center, ...others]) => {
      // Empties the array in place; the map's callbacks hold the same array and would go on
      // filling the old one if it were replaced.
      heard.length = 0;
      map.current?.setCamera({ center, zoom: 14 });
      showMarkers([center, ...others]);
    },
    [centre, east, farEast] as const,
  );
  await hear('laid out');
  const marker = page.getByRole('button', { name: 'Gym 1' });
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const box = await marker.boundingBox();
  // `x` is the left edge, hence 14 less, half the pin. A precision of -0.5 allows a difference of
  // about 1.6 points (10 ** 0.5 / 2).
  expect(box?.x, 'half a tile east is 128 points').toBeCloseTo(width / 2 + 128 - 14, -0.5);
  expect(box?.y).toBeCloseTo(height / 2 - 14, -0.5);

  await expect(page.locator('.map-markers > [inert]'), 'out of sight').toHaveCount(1);

  await marker.click();
  await page.mouse.click(60, 60);
  await page.mouse.move(100, 200);
  await page.mouse.down();
  await page.mouse.move(160, 260, { steps: 4 });
  await page.mouse.up();
  await hear('dragged');
  // The click on the marker gives no `press` of its own; the one here is from the empty spot at
  // 60, 60.
  expect(await heard()).toEqual(['moved', 'laid out', 'marker 1', 'press', 'dragged']);

  await scene.evaluate(({ map, heard }, center) => {
    heard.length = 0;
    map.current?.animateCamera({ center }, { duration: 100 });
  }, east);
  await hear('moved');
  const camera = await scene.evaluate(({ map }) => map.current?.getCamera());
  // Only the centre was given to the animation, so the zoom of 14 has to stay.
  expect(camera?.zoom).toBeCloseTo(14);
  expect(camera?.center.longitude).toBeCloseTo(east.longitude, 5);
});

test('Many markers come a few at a time, and all go', async ({ app, page }) => {
  test.slow();
  await app.open();
  const { scene, hear } = await showMap(page);
  await hear('ready');
  const most = await scene.evaluate(async ({ showMarkers }, { latitude, longitude }) => {
    const places = Array.from({ length: 500 }, (_, index) => ({
      latitude: latitude + (Math.floor(index / 20) - 12) / 500,
      longitude: longitude + ((index % 20) - 10) / 700,
    }));
    const added: number[] = [];
    const options = { childList: true };
    const holder = document.querySelector('.map-markers') ?? document;
    await new Promise<void>((done) => {
      // Each call brings the changes of one batch, with one record per marker when they are added
      // singly. Observing before `showMarkers` runs catches the first batch too, and the largest
      // one is what counts.
      new MutationObserver(({ length }) => {
        added.push(length);
        if (added.reduce((sum, count) => sum + count) >= places.length) done();
      }).observe(holder, options);
      showMarkers(places);
    });
    return Math.max(...added);
  }, centre);
  expect(most).toBeLessThan(50);
  await expect(page.getByTestId('marker')).toHaveCount(500);
  await scene.evaluate(({ showMarkers }) => showMarkers([]));
  await expect(page.locator('.map-markers > *')).toHaveCount(0);
});

test('The map says when it cannot be had', async ({ app, page }) => {
  await app.open();
  await page.route('**/map/style.json*', (route) => route.abort());
  await (await showMap(page)).hear('not-loaded');

  // Has to come before `getContext` is replaced, since loading the page again would undo that.
  await page.reload();
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await (await showMap(page)).hear('no-webgl');
});

test('A place is found by its first letters, and has a position', async ({ app, page }) => {
  await app.open();
  const found = await page.evaluate(async () => {
    const { placeSearch } = window.adapters;
    placeSearch.beginAutocompleteSession();
    const [first] = await placeSearch.getPredictions('mill');
    return {
      first,
      place: await placeSearch.lookUpPlace(first?.placeId ?? ''),
      nothing: await placeSearch.getPredictions('qqqq', { country: 'us', type: 'regions' }),
    };
  });
  expect(found.first?.primaryText).toMatch(/mill/i);
  // Zero digits allow a difference of half a degree, enough to tell that the place lies around the
  // centre.
  expect(found.place.location.latitude).toBeCloseTo(centre.latitude, 0);
  expect(found.nothing).toEqual([]);
  await expect(
    page.evaluate(() => window.adapters.placeSearch.lookUpPlace('../none')),
  ).rejects.toThrow(/answered 40/);
});
