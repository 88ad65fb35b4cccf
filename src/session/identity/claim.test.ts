/*
 * Runs the claim check from end to end with `fetch` replaced by a mock, so the token, the request,
 * the reading of the reply and the choice of how to show it are tested together. A test opens a
 * session, sets the one reply that the mock will give, and looks at the result and at the calls
 * made. The session must be open before the check, because the member's id and the bearer token
 * come from it.
 */
import { links } from '@/platform/links';
import { openSession } from '../testing';
import { claim } from './claim';

const inApp = { claim_flow_type: 'confirm_email', type: 'blocking', notification_type: ['IN_APP'] };
const external = { url: 'https://a.test/claim', notification_type: ['EXTERNAL_BROWSER'] };

const fetchMock = jest.fn();

beforeEach(() => {
  jest.restoreAllMocks();
  // The tests read `calls[0]` or expect no call at all, so calls left over from an earlier test
  // would mislead them.
  fetchMock.mockReset();
  global.fetch = fetchMock;
});

function answer(body: unknown, status = 200) {
  // A `Response` with status 204 may not have a body, not even an empty text; its constructor
  // would throw.
  fetchMock.mockResolvedValue(
    new Response(status === 204 ? null : JSON.stringify(body), { status }),
  );
}

// The last column says whether the caller gets a claim to show in the app. `JSON.stringify` drops
// a `type` that is undefined, and a null body with status 200 arrives as the JSON text `null`.
test.each<[string, unknown, number, boolean]>([
  ['an in-app claim', inApp, 200, true],
  [
    'both ways of showing it',
    { ...external, ...inApp, notification_type: ['EXTERNAL_BROWSER', 'IN_APP'] },
    200,
    true,
  ],
  ['an in-app claim without a type', { ...inApp, type: undefined }, 200, false],
  ['no content', null, 204, false],
  ['a conflict', inApp, 409, false],
  ['a failure that looks like a claim', inApp, 500, false],
  ['nothing', null, 200, false],
  ['an empty record', {}, 200, false],
  ['a record that does not say how to show it', { type: 'blocking' }, 200, false],
])('%s', async (_, body, status, isClaim) => {
  const { access_token } = openSession({ user_id: 'nora' });
  answer(body, status);
  const found = await claim.handleCheckRestrictionClaim();
  // Without a claim to show, the result may be `false` or undefined, so only its truth is
  // compared.
  expect(Boolean(found)).toBe(isClaim);
  const [address, init] = fetchMock.mock.calls[0];
  expect(String(address)).toMatch(/\/v1\/claim\/nora$/);
  expect(new Headers(init.headers).get('authorization')).toBe(`Bearer ${access_token}`);
});

test('a session without a claim asks nobody', async () => {
  openSession({ user_id: 'nora', has_claim: false });
  expect(await claim.handleCheckRestrictionClaim()).toBe(false);
  expect(fetchMock).not.toHaveBeenCalled();
});

test.each([
  ['https://a.test/claim', 'https://a.test/claim?claim_token=a%2Fb%26c'],
  ['https://a.test/claim?lang=en', 'https://a.test/claim?lang=en&claim_token=a%2Fb%26c'],
])('the page %s opens with the token', async (url, expected) => {
  openSession({ user_id: 'nora' });
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  answer({ ...external, url, claim_token: 'a/b&c' });
  expect(await claim.handleCheckRestrictionClaim()).toBeFalsy();
  // The check doesn't wait for the page to open, so the promises behind `canOpen` and `open` need
  // a turn to settle first.
  await new Promise(setImmediate);
  expect(open).toHaveBeenCalledWith(expected);
});
