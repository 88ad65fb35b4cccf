/*
 * Tests the place search and the map through a running backend. The town is placed beside the date
 * line, so that the same setup also shows whether coordinates survive the crossing.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  // The centre is 0.001 degrees, roughly a hundred metres, west of the line, so the town lies on
  // both sides of it.
  backend = await startBackend({ town: { latitude: -16.8, longitude: 179.999 } });
});
afterAll(() => backend.close());

const suggest = (body: object) => backend.send('POST', '/places/v1/places:autocomplete', body);

it('suggests a place and tells where it is', async () => {
  expect((await suggest({ input: 'old tow' })).body).toHaveProperty(
    'suggestions.0.placePrediction',
    expect.objectContaining({
      placeId: 'district-old-town',
      structuredFormat: { mainText: { text: 'Old Town' }, secondaryText: { text: 'Aldermouth' } },
    }),
  );
  expect((await backend.call('GET', '/places/v1/places/district-old-town')).body).toMatchObject({
    displayName: { text: 'Old Town' },
    location: { latitude: expect.closeTo(-16.8, 4), longitude: expect.closeTo(179.999, 4) },
  });
});

it('leaves streets out where regions are asked for, and refuses what it cannot answer', async () => {
  // The refusal of streets is an empty list and not an error.
  const regions = await suggest({ input: 'Foundry', includedPrimaryTypes: ['(regions)'] });
  expect(regions.body).toEqual({ suggestions: [] });
  expect((await suggest({ input: 7 })).status).toBe(400);
  expect((await backend.call('GET', '/places/v1/places/atlantis')).status).toBe(404);
});

it('draws the town in one piece across the date line', async () => {
  const style = JSON.stringify((await backend.call('GET', '/map/style.json')).body);
  // Finds the pairs whose latitude begins with -16 and keeps their longitudes.
  const longitudes = [...style.matchAll(/\[(-?[\d.]+),-16\.\d+\]/g)].map(([, east]) =>
    Number(east),
  );
  // With no decimals the minimum may be off by less than 0.5, which still rules out a longitude
  // near -180.
  expect(Math.min(...longitudes)).toBeCloseTo(179.9, 0);
  expect(Math.max(...longitudes)).toBeGreaterThan(180);
});
