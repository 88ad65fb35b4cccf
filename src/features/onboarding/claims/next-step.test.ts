/*
 * Checks which screen follows from the member's facts or claim, and when a claim counts as
 * followed into the new platform. The session module is mocked, so no login takes place. Each
 * table row changes only what its case needs.
 */
import { autoLoginFromOldCoreToMirel, validateMigration } from '@/session/identity';
import { type Facts, followMigration, stepForClaim, stepWithoutClaim } from './next-step';

// Jest hoists this call above the imports, so next-step receives the fakes too.
jest.mock('@/session/identity', () => ({
  autoLoginFromOldCoreToMirel: jest.fn(async () => {}),
  validateMigration: jest.fn(),
}));

const facts: Facts = { isMirelUser: true, osName: 'Android', osVersion: '14', minOSVersion: 5 };

// Versions are compared as numbers: '16.0' parses to 16, which isn't below 16, and 9.1 is below 10
// although '9.1' sorts after '10' as text. An empty version parses to NaN, and NaN < 5 is false.
test.each<[string, Partial<Facts>, string]>([
  ['a member of the current platform', {}, 'Mirel'],
  ['a member of the older platform', { isMirelUser: false }, 'OlderPlatform'],
  ['a system that is just new enough', { osVersion: '16.0', minOSVersion: 16 }, 'Mirel'],
  ['a system that is too old', { osVersion: '9.1', minOSVersion: 10 }, 'DeprecateOSVersion'],
  [
    'an old system on the older platform',
    { isMirelUser: false, minOSVersion: 15 },
    'DeprecateOSVersion',
  ],
  ['a system without a version', { osVersion: '' }, 'Mirel'],
])('without a claim, %s', (_, more, name) => {
  expect(stepWithoutClaim({ ...facts, ...more }).name).toBe(name);
});

test.each([
  ['accept_legal_docs', 'ClaimTerms'],
  ['migration', 'ClaimFeedback'],
  ['something_new', 'ClaimFeedback'],
])('the claim %s is shown by %s', (claim_flow_type, name) => {
  const claimData = { claim_flow_type };
  expect(stepForClaim(claimData)).toEqual({ name, params: { claimData } });
});

test.each([
  { flow: 'migration', migrated: true, arrives: true, followed: true },
  { flow: 'migration', migrated: true, arrives: false, followed: false },
  { flow: 'migration', migrated: false, arrives: false, followed: false },
  { flow: 'confirm_email', migrated: true, arrives: true, followed: false },
])('a claim is followed into the new platform only when that works: %j', async (row) => {
  const { flow, migrated, arrives, followed } = row;
  jest.mocked(validateMigration).mockResolvedValue(migrated);
  // Forgets the calls of earlier rows, so the count below belongs to this row alone.
  jest.mocked(autoLoginFromOldCoreToMirel).mockClear();
  expect(await followMigration({ claim_flow_type: flow }, () => arrives)).toBe(followed);
  // In the second row the login is tried but the member doesn't arrive, so one call goes with a
  // false result.
  const isTried = flow === 'migration' && migrated;
  expect(autoLoginFromOldCoreToMirel).toHaveBeenCalledTimes(isTried ? 1 : 0);
});
