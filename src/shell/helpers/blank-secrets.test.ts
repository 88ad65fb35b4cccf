/*
 * Checks that login codes and tokens are emptied in addresses, JSON texts, nested records and
 * errors, while failure codes and similar names stay.
 */
import { blankSecrets } from '.';

/**
 * Long enough, at 23 characters, and with letters beside digits, so it counts as a login code also
 * outside an address.
 */
const loginCode = '3f2a9c1e-77aa.4c1b-8d0e';

// An encoded slash belongs to the value, which ends at an encoded "&", also when encoded twice
// (%2526). A code in an address is emptied whatever its length, but AUTH_ERROR in JSON is too
// short. The name must match whole, so promo_code and tokens stay.
test.each([
  [
    'vantora://keycloak_authorizer?state=a&code=3f2a.b1',
    'vantora://keycloak_authorizer?state=a&code=',
  ],
  [
    'vantora://keycloak_authorizer?action_token=ey.J0.x#top',
    'vantora://keycloak_authorizer?action_token=#top',
  ],
  [
    'https://a.test/sign-up/link/?token=a&origin=app',
    'https://a.test/sign-up/link/?token=&origin=app',
  ],
  ['https://a.test/?CLAIM_TOKEN=x', 'https://a.test/?CLAIM_TOKEN='],
  [
    'vantora://redirect/?redirect_url=https%3A%2F%2Fa.test%3Ftoken%3Dx%2Fy%26page%3D2',
    'vantora://redirect/?redirect_url=https%3A%2F%2Fa.test%3Ftoken%3D%26page%3D2',
  ],
  ['a%253Fclaim_token%253Dx%2526b', 'a%253Fclaim_token%253D%2526b'],
  [
    'https://id.test/login-actions/action-token?client=a&key=ey.J0.x',
    'https://id.test/login-actions/action-token?client=a&key=',
  ],
  ['Request to https://a.test/?token=x failed', 'Request to https://a.test/?token= failed'],
  ['{"claim_token":"x","code":"AUTH_ERROR"}', '{"claim_token":"","code":"AUTH_ERROR"}'],
  ['https://a.test/?promo_code=SPRING&tokens=2', 'https://a.test/?promo_code=SPRING&tokens=2'],
])('%s', (text, safe) => {
  expect(blankSecrets(text)).toBe(safe);
});

test('secrets are removed at any depth, and the original record is unchanged', () => {
  const record = {
    url: 'vantora://x?code=1',
    code: loginCode,
    list: [{ claim_token: 't', actionToken: 'a' }],
    failure: { code: 'UNKOWN_NETWORK_ERROR', status: 2 },
  };
  const before = structuredClone(record);
  expect(blankSecrets(record)).toEqual({
    url: 'vantora://x?code=',
    code: '',
    list: [{ claim_token: '', actionToken: '' }],
    failure: { code: 'UNKOWN_NETWORK_ERROR', status: 2 },
  });
  expect(record).toEqual(before);
});

test('errors and circular records can be reported', () => {
  // An error's message is not enumerable, so it has to be taken by name; the added code is an
  // ordinary member.
  const error = Object.assign(new Error('GET https://a.test/?token=x'), { code: 7 });
  const loop: Record<string, unknown> = { error };
  // The record is among its own parents here, which ends the recursion.
  loop.self = loop;
  expect(blankSecrets(loop)).toMatchObject({
    error: { name: 'Error', message: 'GET https://a.test/?token=', code: 7 },
    self: '[circular]',
  });
});
