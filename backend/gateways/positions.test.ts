/*
 * Checks which position among an operation's arguments moves the town, and that invalid ones are
 * refused. Each case has its own empty world, whose centre is null until a position is taken.
 */
import { emptyWorld } from '../world/world';
import { notePositions } from './positions';

const sydney = { latitude: -33.87, longitude: 151.21 };
const pair = [sydney.latitude, sydney.longitude];
const fingerprint = (north: string, east: string) => ({
  input: { fingerprint: { last_valid_latitude: north, last_valid_longitute: east } },
});

// A device position wins even after a searched one. A searched or custom place alone, or two
// zeros, leaves the centre at null.
test.each([
  [sydney, sydney],
  [{ input: sydney }, sydney],
  [{ searchLocation: [1, 2], deviceLocation: { type: 'shared', coordinates: pair } }, sydney],
  [{ settings: { deviceLocation: pair } }, sydney],
  [fingerprint('-33.87', '151.21'), sydney],
  [fingerprint('null', 'undefined'), null],
  [{ searchLocation: pair, deviceLocation: { coordinates: [] } }, null],
  [{ input: { customLocation: sydney } }, null],
  [{ latitude: 0, longitude: 0 }, null],
])('%j puts the town at %j', (args, centre) => {
  const world = emptyWorld('UTC');
  notePositions(world, args);
  expect(world.centre).toEqual(centre);
});

// In the second case the device's position is valid, but the searched longitude of 181 still
// refuses the whole call before the town moves.
test.each([
  [{ latitude: 91, longitude: 0 }],
  [{ deviceLocation: pair, searchLocation: [0, 181] }],
  [{ deviceLocation: { coordinates: [1] } }],
  [{ settings: { deviceLocation: ['north', 'east'] } }],
])('%j is refused and moves nothing', (args) => {
  const world = emptyWorld('UTC');
  expect(() => notePositions(world, args)).toThrow(/latitude/);
  expect(world.centre).toBeNull();
});
