/*
 * Tests searchOf through its effect: the search it builds is run on a seeded town and the results
 * are counted. A filter has to reduce the count without emptying it, and the values of both filter
 * rows have to lead to the same count. The town's clock is moved to a fixed morning, so the
 * outcome doesn't depend on the time of the run.
 */
import type { InputFilterV2 } from '../../gateways/frontdoor.generated';
import { searchTown } from '../../world/catalogue/search';
import { now } from '../../world/clock';
import { instantOf } from '../../world/local-time';
import { seedWorld } from '../../world/seed/seed';
import { centreOf } from '../../world/world';
import { searchOf } from './filter-search';

type Kind = 'facilities' | 'classes';
type Value = InputFilterV2['value'];

const world = seedWorld('Europe/Madrid');
// The offset is rounded to whole minutes, so the clock is right to about half a minute.
world.offsetMinutes = Math.round((Date.parse('2031-03-10T05:30:00+01:00') - Date.now()) / 60_000);

/**
 * Gives ">=" the 11th and "<" the 12th, which is exactly the day after the one on the clock.
 */
const time = ['>=', '<'].map((op, days) => ({ comparison: { op, value: `2031-03-1${days + 1}` } }));

/**
 * Without a key just the time filter applies. That count is the baseline for the others.
 */
function count(kind: Kind, key?: string, value?: Value) {
  const search = searchOf(world, [{ key: 'time', value: time }, ...(key ? [{ key, value }] : [])]);
  const setting = { centre: centreOf(world), now: now(world), timeZone: world.timeZone };
  // The limit is high so that it doesn't cut the counts, which would hide the narrowing.
  return searchTown(setting, { ...search, limit: 10_000 })[kind].length;
}

test.each<[Kind, string, Value, Value]>([
  ['facilities', 'plans', 'plan-stride', 'plan-stride'],
  ['facilities', 'open_now', true, true],
  ['facilities', 'contractual', true, true],
  ['facilities', 'activities', ['Swimming', 'pool'], ['Swimming']],
  ['classes', 'virtual', [true], 'online'],
  ['classes', 'virtual', [false], 'in_person'],
  ['classes', 'restriction_group', ['standard'], 'standard'],
  ['classes', 'restriction_group', ['premium'], 'premium'],
  ['classes', 'restriction_group', ['private'], 'private'],
])('%s are narrowed by %s %j, in the words of either filter row', (kind, key, older, newer) => {
  const found = count(kind, key, older);
  // Two empty results would agree as well, so the equality below means something only with this
  // check.
  expect(found).toBeGreaterThan(0);
  expect(found).toBeLessThan(count(kind));
  expect(count(kind, key, newer)).toBe(found);
});

test('all plans restrict nothing, and a bare day begins at local midnight', () => {
  expect(count('facilities', 'plans', 'ALL_PLANS')).toBe(count('facilities'));
  // Date.parse alone would read a bare day as midnight in UTC, an hour later than midnight in
  // Madrid in March.
  expect(searchOf(world, [{ key: 'time', value: time }]).classes.from).toBe(
    instantOf('2031-03-11', 0, 'Europe/Madrid'),
  );
});
