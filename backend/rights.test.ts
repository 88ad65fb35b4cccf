/*
 * Checks who may reach which address, with one back end for all tests. The table sends requests as
 * nobody, with a forged token and as two signed-in members, and compares the status. The other
 * tests cover what depends on the page that a request comes from, and how cookies are stored, read
 * and cleared.
 */
import { startBackend } from './testing';

/**
 * Has to be the id of the member who signs in as `sub`: claims compare it with the caller's id,
 * and any other id would turn the 204 below into a 403.
 */
const sub = 'a1f7c3d8-52e4-4c0b-8f19-3b6d90e2a714';
const mem = 'b2e8d4c9-63f5-4d1c-9a2a-4c7ea1f3b825';
const userinfo = '/identity/auth/realms/master/protocol/openid-connect/userinfo';
const status = '/identity/auth/realms/master/protocol/openid-connect/token/legacy/migration-status';
const frontdoor = '/frontdoor/enduser/v1/frontdoor';
const body = JSON.stringify({ query: '{ user { email } }' });

let backend: Awaited<ReturnType<typeof startBackend>>;
const headers: Record<string, Record<string, string>> = { nobody: {}, forged: {} };

beforeAll(async () => {
  backend = await startBackend();
  for (const name of ['sub', 'old']) headers[name] = (await backend.signIn(name)).bearer;
  // Swaps only what follows the last dot and keeps the rest of the token as issued, so the 401
  // rows show that this last part is checked.
  const forged = headers.sub?.authorization?.replace(/\.[^.]+$/, '.c2lnbmF0dXJl');
  headers.forged = { authorization: forged ?? '' };
});
afterAll(() => backend.close());

// The rows hold names instead of headers, because the table is built before `beforeAll` has signed
// anybody in.
test.each([
  ['nobody', 'POST', frontdoor, 401],
  ['forged', 'POST', frontdoor, 401],
  ['sub', 'POST', frontdoor, 200],
  ['old', 'POST', frontdoor, 403],
  ['nobody', 'POST', '/bff/graphql', 401],
  ['old', 'POST', '/bff/graphql', 200],
  ['nobody', 'POST', userinfo, 401],
  ['sub', 'POST', userinfo, 200],
  ['sub', 'GET', `${status}/${mem}`, 403],
  ['nobody', 'GET', `/account/v1/claim/${sub}`, 401],
  ['sub', 'GET', `/account/v1/claim/${sub}`, 204],
  ['sub', 'GET', `/account/v1/claim/${mem}`, 403],
  ['nobody', 'GET', '/streams/booking/b1/watch', 401],
  ['sub', 'GET', '/streams/booking/b1/watch', 404],
  ['sub', 'GET', `/streams/custom-code/checkin/watch?kestovaId=${mem}`, 403],
  ['forged', 'GET', '/streams/custom-code/checkin/watch', 401],
  ['nobody', 'GET', `/kestova-api/notifications/${sub}/next`, 401],
  ['sub', 'GET', `/kestova-api/notifications/${mem}/next`, 403],
  ['nobody', 'GET', '/remote-config', 200],
  ['nobody', 'GET', '/texts/v1/translation?namespaces=../../../package', 400],
  ['nobody', 'GET', '/account/v1/nothing', 404],
  ['nobody', 'GET', '/autocomplete/v2/autocomplete?text=yo', 401],
  ['sub', 'GET', '/autocomplete/v2/autocomplete?text=yo', 200],
  ['sub', 'GET', '/autocomplete/v2/autocomplete?text=yo&latitude=91&longitude=1', 400],
  ['nobody', 'GET', '/control/nothing', 404],
  ['nobody', 'GET', '/%zz', 404],
])('%s: %s %s answers %i', async (who, method, path, expected) => {
  // A name without headers adds nothing here, so a misspelt one would be tested as `nobody`.
  const answer = await backend.call(method, path, {
    headers: { 'content-type': 'application/json', ...headers[who] },
    ...(method === 'POST' && { body }),
  });
  expect(answer.status).toBe(expected);
  if (expected > 400) expect(answer.body).toEqual({ message: expect.any(String) });
});

// The first case is refused for its `sec-fetch-site`, the second for an origin that differs from
// the request's own, although it names the same machine.
test.each([
  ['a page of another site', { 'sec-fetch-site': 'cross-site' }],
  ['a page under another name of this machine', { origin: 'http://127.0.0.1:1' }],
])('%s reaches neither cookies nor the control side', async (_, from) => {
  for (const path of ['/cookies', '/control/log']) {
    expect((await backend.call('GET', path, { headers: from })).status).toBe(403);
  }
});

test('the sign-in page fills in the password for its own visitors only', async () => {
  const page =
    '/identity/auth/realms/master/protocol/openid-connect/auth' +
    '?client_id=mobile-sso&response_type=code&redirect_uri=vantora://keycloak_authorizer';
  // Must match the password that the back end starts with; `kestova` is the default in
  // `createBackend`.
  const filledIn = 'data-password="kestova"';
  expect((await backend.call('GET', page)).body).toContain(filledIn);
  const fromElsewhere = await backend.call('GET', page, { headers: { origin: 'https://a.test' } });
  // The status is compared too, because a refused page would also lack the password.
  expect(fromElsewhere).toMatchObject({ status: 200, body: expect.not.stringContaining(filledIn) });
});

test('the app’s pages read and clear cookies that scripts cannot', async () => {
  const header = 'x_session=abc%20d; path=/; domain=kestova.localhost; secure; HttpOnly';
  const set = await backend.send('POST', '/cookies', { header });
  // Path, domain and `secure` are cut from the header, which leaves `x_session=abc%20d; HttpOnly`;
  // then the back end's own path and `SameSite` are added.
  expect(set.headers.get('set-cookie')).toMatch(/^x_session=abc%20d; HttpOnly; Path=\//);
  const cookie = 'x_session=abc%20d; country=Argentina';
  const { body: stored } = await backend.call('GET', '/cookies', { headers: { cookie } });
  expect(stored).toEqual({ x_session: 'abc%20d', country: 'Argentina' });
  const cleared = await backend.call('DELETE', '/cookies', { headers: { cookie } });
  // Each cookie of the request needs a `set-cookie` header of its own to be deleted, so two
  // cookies give two headers.
  expect(cleared.headers.getSetCookie()).toHaveLength(2);
  // A line break could begin another header in the answer, so such text is refused before any
  // cookie is set.
  const split = await backend.send('POST', '/cookies', { header: 'a=b\r\nx: y' });
  expect(split.status).toBe(400);
});
