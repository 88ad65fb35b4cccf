/*
 * Checks the conversion between metres and degrees, areas across the date line, the uniqueness of
 * names and the search for places.
 */
import { isPosition, isWithin, metresBetween, positionOf, spotOf } from './geo';
import { layout } from './layout';
import { searchPlaces } from './places';

it.each([
  ['Madrid', 40.4168, -3.7038],
  ['the date line', -16.8, 179.999],
  ['Svalbard', 78.22, 15.63],
  ['the South Pole', -90, 0],
])('keeps its shape around %s', (_, latitude, longitude) => {
  const centre = { latitude, longitude };
  const [east, south] = [
    positionOf({ x: 3000, y: 0 }, centre),
    positionOf({ x: 0, y: -4000 }, centre),
  ];

  expect([east, south].every(isPosition)).toBe(true);
  // 3000 m east and 4000 m south are the short sides of a right triangle, so the long side is 5000
  // m, here to within half a metre.
  expect(metresBetween(east, south)).toBeCloseTo(5000, 0);
  expect(spotOf(east, centre).x).toBeCloseTo(3000, 1);
  expect(spotOf(south, centre).y).toBeCloseTo(-4000, 1);
});

// One degree is about 111,195 m on this sphere, so 2224 m north is 0.02 degrees and 1112 m east on
// the equator is 0.01.
it('measures the earth, with north up and east to the right', () => {
  const origin = { latitude: 0, longitude: 0 };
  const { latitude, longitude } = positionOf({ x: 1112, y: 2224 }, origin);
  expect([latitude.toFixed(4), longitude.toFixed(4)]).toEqual(['0.0200', '0.0100']);
});

// A west edge of 179.9 with an east edge of -179.9 or 180.1 is the same narrow strip across the
// date line.
it.each([
  [179.95, 179.9, -179.9, true],
  [-179.95, 179.9, -179.9, true],
  [-179.95, 179.9, 180.1, true],
  [0, 179.9, -179.9, false],
  [5, -10, 4, false],
  [5, -180, 180, true],
])('longitude %d between %d and %d: %s', (longitude, west, east, inside) => {
  expect(isWithin({ latitude: 0, longitude }, { north: 1, south: -1, west, east })).toBe(inside);
});

// Place ids are made from kind and name, and `findPlace` returns the first match, so a repeated
// street name would hide a street.
it('gives each street, district and park a name of its own', () => {
  const { districts, avenues } = layout();
  const named = [...avenues, ...districts.flatMap((each) => [each, each.park, ...each.streets])];
  expect(new Set(named.map(({ name }) => name)).size).toBe(named.length);
});

// Words that start with a digit are dropped beside a name, but "41003" alone is still searched
// for.
it.each([
  ['belvedere', 'Belvédère'],
  ['ALAMO', 'Álamo Boulevard'],
  ['st brigids', 'St Brigid’s'],
  ['51 Foundry Lane, Old Town, 41001 Aldermouth', 'Foundry Lane'],
  ['41003', '41003'],
  ['?!', undefined],
])('finds the place "%s"', (text, name) => {
  expect(searchPlaces(text)[0]?.name).toBe(name);
});
