/*
 * Checks where a released list comes to rest, with and without stops. Each row names only what
 * differs from a list of 390 points that was dragged from 300 and can scroll to 1000.
 */
import { restingPlace } from './snap';

const list = { from: 300, velocity: 0, viewport: 390, end: 1000 };

// For example, a throw from 400 at speed 2 would run 440 further to 840, and the nearest stop
// ahead is 900.
test.each([
  ['runs on without stops', {}, { at: 400, velocity: 1 }, 620],
  ['never runs past its end', {}, { at: 900, velocity: 3 }, 1000],
  ['falls back after a nudge', { snapToInterval: 300 }, { at: 320 }, 300],
  ['takes a short move for the next stop', { snapToInterval: 300 }, { at: 360 }, 600],
  ['takes a short move back for the last stop', { snapToInterval: 300 }, { at: 240 }, 0],
  ['passes stops when thrown', { snapToInterval: 300 }, { at: 400, velocity: 2 }, 900],
  ['reaches an end between stops', { snapToInterval: 300 }, { from: 900, at: 960 }, 1000],
  ['centres', { snapToInterval: 290, snapToAlignment: 'center' }, { from: 0, at: 200 }, 240],
  ['turns one page however fast', { pagingEnabled: true }, { from: 0, at: 60, velocity: 5 }, 390],
  [
    'puts offsets before pages',
    { pagingEnabled: true, snapToOffsets: [300, 520] },
    { at: 400 },
    520,
  ],
] as const)('a list %s', (_name, props, travel, expected) => {
  // Copied because `as const` makes the offsets readonly.
  const snapToOffsets = 'snapToOffsets' in props ? [...props.snapToOffsets] : undefined;
  expect(restingPlace({ ...props, snapToOffsets }, { ...list, ...travel })).toBe(expected);
});
