/*
 * Checks how `decide` picks a variation from the flags that `toFlags` reads. One set of flags
 * serves both tests and includes a disabled flag and a malformed one.
 */
import { decide, toFlags } from './flags';

const flags = toFlags({
  flags: {
    new_tag: { enabled: true, variations: ['baseline', 'variant_a', 'variant_b'] },
    old_tag: { enabled: false, variations: ['variant_a'] },
    broken: 'yes',
  },
});

test('members are spread over the variations, and each of them stays in one', () => {
  const members = Array.from({ length: 300 }, (_, index) => `member-${index}`);
  const give = (member: string) => decide(flags.get('new_tag'), member, undefined).variationKey;
  const given = members.map(give);
  for (const variation of ['baseline', 'variant_a', 'variant_b']) {
    // An even spread gives each variation about 100 of the 300 members, so 60 leaves room for
    // chance.
    expect(given.filter((each) => each === variation).length).toBeGreaterThan(60);
  }
  // Asking again without an earlier variation must give the same answers, so the choice can't be
  // random.
  expect(members.map(give)).toEqual(given);
});

// An earlier variation is kept while its flag is enabled, but doesn't revive a flag that is
// disabled, malformed or unknown.
test.each([
  ['new_tag', 'variant_b', { enabled: true, variationKey: 'variant_b' }],
  ['old_tag', 'variant_a', { enabled: false, variationKey: null }],
  ['broken', 'variant_a', { enabled: false, variationKey: null }],
  ['unknown', undefined, { enabled: false, variationKey: null }],
])('%s for a member who once had %s', (flagKey, earlier, decision) => {
  expect(decide(flags.get(flagKey), 'member', earlier)).toEqual(decision);
});
