/*
 * Checks which calls `register` makes to the survey service, read back from the shared `collected`
 * list: the user id first, then one entry for each trait.
 */
import { collected } from '@/platform/collector/testing';
import { surveyService } from '.';

const eligibility = { clientId: 12, formerClientId: 9 };

// In the second row a count of 0 becomes an empty text and is left out like the missing country
// and plan, while "false" is a text and is told.
test.each([
  [
    { country: 'br', orders: [{ planId: 'gold' }], statistics: { checkInCount: { rawValue: 2 } } },
    {
      country: 'BR',
      has_plan: 'true',
      checked_in_at_least_twice: 'true',
      checkins: '2',
      plan: 'gold',
    },
  ],
  [
    { orders: [], statistics: { checkInCount: { rawValue: 0 } } },
    { has_plan: 'false', checked_in_at_least_twice: 'false' },
  ],
])('the service learns only what is known of a member: %j', (member, traits) => {
  collected.length = 0;
  surveyService.register({ id: 'm1', membership: { eligibility }, ...member });
  const [user, ...told] = collected;
  expect(user).toMatchObject({ userId: 'm1' });
  // The exact comparison also fails on a surplus trait. The company is "12" since `clientId` goes
  // before `formerClientId`.
  expect(Object.fromEntries(told.map(({ trait, value }) => [trait, value]))).toEqual({
    company: '12',
    ...traits,
  });
});

test('nobody is registered without a membership', () => {
  collected.length = 0;
  surveyService.register({ id: 'm1' });
  expect(collected).toEqual([]);
});
