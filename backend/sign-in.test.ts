/*
 * Tests signing in through a running backend, from the login form and its code to tokens, action
 * pages, migration and sign-up. Most tests get a code or a session from a helper, use it once as
 * intended, and then use it again or wrongly to see it refused. They share one backend, whose
 * world is reset before each test, so members changed or added by one test don't reach the next.
 */
import { createHash } from 'node:crypto';
import { decodeJwt } from 'jose';
import { isRecord } from './json';
import { readTokens, startBackend } from './testing';

const realm = '/identity/auth/realms/master';
const openid = `${realm}/protocol/openid-connect`;
const redirectUri = 'vantora://keycloak_authorizer';
const ownId = 'a1f7c3d8-52e4-4c0b-8f19-3b6d90e2a714';

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.call('POST', '/control/reset'));
afterAll(() => backend.close());

/**
 * `more` is spread last, so a test can add a verifier or replace the redirect address.
 */
const byCode = (code: string, more = {}) =>
  backend.trade({ grant_type: 'authorization_code', code, redirect_uri: redirectUri, ...more });

test('a code is worth one session, for the address it was sent to', async () => {
  const code = await backend.getCode('sub@kestova.test');
  const first = await byCode(code);
  expect(first.status).toBe(200);
  expect(decodeJwt(String(readTokens(first.body).answer.access_token))).toMatchObject({
    fid: 'mirel',
    uid: ownId,
    has_claim: false,
  });
  // The first exchange has used the code up, although everything else about the request is still
  // right.
  expect(await byCode(code)).toMatchObject({ status: 400, body: { error: 'invalid_grant' } });

  // A fresh code is needed here, so that only the different address can be the reason for the
  // refusal.
  const other = await backend.getCode('sub@kestova.test');
  const elsewhere = await byCode(other, { redirect_uri: 'vantora://vantora/keycloak_authorizer' });
  expect(elsewhere.status).toBe(400);
});

test('a code that was requested with a challenge needs its verifier', async () => {
  const page = await backend.call(
    'GET',
    `${openid}/auth?client_id=mobile-sso&response_type=code&redirect_uri=${redirectUri}&state=a%22b`,
  );
  // The state goes into an attribute of the form. Unescaped, its quotation mark would end the
  // attribute early; the redirect below must return it unchanged.
  expect(page.body).toContain('name="state" value="a&quot;b"');
  const { headers } = await backend.form(`${realm}/login-actions/authenticate`, {
    email: 'sub@kestova.test',
    password: 'kestova',
    redirect_uri: redirectUri,
    state: 'a"b',
  });
  expect(new URL(headers.get('location') ?? '').searchParams.get('state')).toBe('a"b');

  // PKCE asks for a verifier of 43 to 128 characters; this one has 43.
  const verifier = 'of-the-client-that-asked-and-of-nobody-else';
  const hash = createHash('sha256').update(verifier).digest('base64url');
  // With S256 the challenge is the verifier's hash in base64url, with plain it is the verifier
  // itself. The same verifier must therefore open both.
  for (const [method, challenge] of [
    ['S256', hash],
    ['plain', verifier],
  ]) {
    const asked = { code_challenge: challenge, code_challenge_method: method };
    // A function, because each attempt needs its own code. With a used one, the 400s below would
    // prove nothing about the verifier.
    const code = () => backend.getCode('sub@kestova.test', undefined, asked);
    expect((await byCode(await code(), { code_verifier: verifier })).status).toBe(200);
    expect((await byCode(await code(), { code_verifier: 'guessed' })).status).toBe(400);
    expect((await byCode(await code())).status).toBe(400);
  }
  // The reverse is refused too: a verifier for a code that was requested without a challenge.
  const plain = await backend.getCode('sub@kestova.test');
  expect((await byCode(plain, { code_verifier: verifier })).status).toBe(400);
});

// Each row spoils one field of a form that is otherwise valid, so the refusal can be traced to
// that field.
test.each([
  ['a wrong password', { email: 'sub@kestova.test', password: 'wrong' }],
  ['nobody’s address', { email: 'nobody@kestova.test', password: 'kestova' }],
  ['a foreign address to return to', { redirect_uri: 'https://elsewhere.test/' }],
])('%s gets no code', async (_, fields) => {
  const { status, headers, body } = await backend.form(`${realm}/login-actions/authenticate`, {
    email: 'sub@kestova.test',
    password: 'kestova',
    redirect_uri: redirectUri,
    ...fields,
  });
  expect(status).toBe(401);
  // Without a `location` the browser stays on the page, and is not sent to the foreign address
  // either. The text is the same in all three cases, so it doesn't tell whether an address has an
  // account.
  expect(headers.get('location')).toBeNull();
  expect(body).toContain('Check both and try again');
});

test('a session lives by its refresh token until the member signs out', async () => {
  const { bearer, refreshToken } = await backend.signIn('sub');
  // Sends the first refresh token each time, not one from a later answer.
  const refresh = () => backend.trade({ grant_type: 'refresh_token', refresh_token: refreshToken });
  expect((await refresh()).status).toBe(200);
  // The answer to the first refresh may never have arrived.
  expect((await refresh()).status).toBe(200);

  const fields = { client_id: 'mobile-sso', refresh_token: refreshToken };
  expect((await backend.form(`${openid}/logout`, fields, bearer)).status).toBe(204);
  // Signing out ends the whole session: the refresh token stops working, and so does the access
  // token that was issued with it.
  expect((await refresh()).status).toBe(400);
  expect((await backend.form(`${openid}/userinfo`, {}, bearer)).status).toBe(401);
});

test('an access token ends when its time is up, and is no refresh token', async () => {
  // A negative lifetime spares the test a wait. It has to be set before the sign-in, so that the
  // token has expired when it is issued.
  await backend.send('PATCH', '/control/members/sub', { accessTokenSeconds: -1 });
  const { answer, bearer } = await backend.signIn('sub');
  expect((await backend.form(`${openid}/userinfo`, {}, bearer)).status).toBe(401);
  const misused = { grant_type: 'refresh_token', refresh_token: String(answer.access_token) };
  expect((await backend.trade(misused)).status).toBe(400);
});

test('the token answer fits into a cookie', async () => {
  const { answer } = await backend.signIn('nut');
  const stored = {
    ...answer,
    client_type: 'NUTRITION_EXCLUSIVE',
    created_at: 1,
    user_slug: 'x'.repeat(40),
  };
  // Browsers limit a cookie to about 4096 bytes, so 3800 leaves some room for its name and
  // attributes. The length is measured after encoding, which turns each quotation mark or brace
  // into three characters.
  expect(encodeURIComponent(JSON.stringify(stored)).length).toBeLessThan(3800);
});

test('an action token opens a page in a browser and signs the app in once', async () => {
  const { bearer } = await backend.signIn('sub');
  const ask = (id: string) =>
    backend.call('GET', `${openid}/action-token/redir?url_id=${id}`, { headers: bearer });
  expect(await ask('no_such_page')).toMatchObject({
    status: 400,
    body: 'There is no page with the id "no_such_page".',
  });

  // Requests a new action token and returns a function that opens its page. Repeated calls use the
  // same token, which is how the test sees when it is spent.
  async function opener() {
    const { body } = await ask('pay_now');
    const page = `${realm}/login-actions/action-token?key=${isRecord(body) && body.actionToken}`;
    return (accept: string, method = 'GET') => backend.call(method, page, { headers: { accept } });
  }
  const open = await opener();
  // A HEAD request must not spend the token, or the sign-in on the next line would fail.
  await open('*/*', 'HEAD');
  expect(readTokens((await open('*/*')).body).sessionId).not.toBe('');
  // Once the app has signed in, the token is spent for the app and for a browser alike.
  expect((await open('*/*')).status).toBe(400);
  expect((await open('text/html')).status).toBe(400);

  const show = await opener();
  expect((await show('text/html')).body).toContain('Pay your plan');
  // Showing the page in a browser also rules out a later sign-in with the same token.
  expect((await show('*/*')).status).toBe(400);
});

test('a page acts for its member until the session that requested it ends', async () => {
  const { bearer, refreshToken } = await backend.signIn('sus');
  async function keyOf(id: string) {
    const { body } = await backend.call('GET', `${openid}/action-token/redir?url_id=${id}`, {
      headers: bearer,
    });
    return isRecord(body) ? String(body.actionToken) : '';
  }
  // Both keys come from the same session, so a single sign-out is enough to end them.
  const [key, plansKey] = [await keyOf('pay_now'), await keyOf('plan_management')];
  const show = () =>
    backend.call('GET', `${realm}/login-actions/action-token?key=${key}`, {
      headers: { accept: 'text/html' },
    });
  const press = () => backend.form('/site/actions', { key });
  const buy = () => backend.form('/site/actions', { key: plansKey, plan: 'plan-summit' });
  const plan = () => backend.ask('sus', '{ user { planInformation { title status } } }');

  // The order matters: this member is suspended and can't choose a plan until `press` has paid
  // what is due. The same purchase then succeeds.
  expect((await buy()).body).toEqual({
    message: expect.stringContaining('suspended'),
  });
  await press();
  expect((await show()).body).toContain('Nothing is due');
  await buy();
  expect(await plan()).toHaveProperty('data.user.planInformation', {
    title: 'Summit',
    status: 'ACTIVE',
  });

  await backend.form(`${openid}/logout`, { client_id: 'mobile-sso', refresh_token: refreshToken });
  // The key worked a moment ago, so only the end of the session explains the refusal, both for the
  // action and for the page.
  expect((await press()).status).toBe(400);
  expect((await show()).status).toBe(400);
});

test('a member of the older platform moves once the account has been moved', async () => {
  const { bearer, refreshToken } = await backend.signIn('old');
  // Cuts off "Bearer " with its space, seven characters, and leaves the token itself.
  const { uid } = decodeJwt(bearer.authorization.slice(7));
  const move = () =>
    backend.form(`${openid}/token/migration`, {
      client_id: 'mobile-sso',
      refresh_token: refreshToken,
    });
  const status = () =>
    backend.call('GET', `${openid}/token/legacy/migration-status/${uid}`, { headers: bearer });

  expect((await status()).body).toEqual({ status: 'pending' });
  expect((await move()).status).toBe(400);
  // Locking the account makes the old token fail with 423, yet the status and the move must still
  // answer. Otherwise the app could not leave the older platform.
  await backend.send('PATCH', '/control/members/old', { migrated: true, locked: true });
  expect((await backend.form(`${openid}/userinfo`, {}, bearer)).status).toBe(423);
  expect((await status()).body).toEqual({ status: 'migrated' });
  const moved = readTokens((await move()).body);
  expect(decodeJwt(moved.bearer.authorization.slice(7)).fid).toBe('mirel');
});

test('who signs up can sign in with the chosen password, once per address and under a name of a likely length', async () => {
  const account = {
    firstName: 'Ada',
    lastName: 'Quill',
    email: 'ada@example.test',
    password: 'a-long-walk',
    company: 'harbour-rail',
  };
  const signUp = (changes = {}) =>
    backend.form('/site/sign-up/account', { ...account, ...changes });
  // This comes first on purpose. The next sign-up uses the same address and succeeds, which shows
  // that the refused one left no account behind.
  expect(await signUp({ lastName: 'Q'.repeat(3000) })).toMatchObject({
    status: 400,
    body: { message: expect.stringContaining('80 letters') },
  });
  expect((await signUp()).body).toEqual({ redirect: 'vantora://mirel_sign_up_end' });
  expect((await signUp()).status).toBe(400);
  expect(await backend.getCode(account.email, account.password)).not.toBe('');
  // `getCode` gives an empty text when no code is issued. The password that the other accounts
  // here use must not open this one.
  expect(await backend.getCode(account.email, 'kestova')).toBe('');
});

test('an invitation to a family lets in whoever signs up with it but for another employer’s people, and at once whoever has an account', async () => {
  const { bearer } = await backend.signIn('sub');
  const asked = await backend.call('GET', `${openid}/action-token/redir?url_id=family_member`, {
    headers: bearer,
  });
  const key = isRecord(asked.body) ? String(asked.body.actionToken) : '';
  // Lists the family in the order of the world's members, not in the order of the invitations.
  const relatives = async () =>
    (await backend.world()).members
      .filter(({ eligibility }) => eligibility === 'FAMILY_MEMBER')
      .map(({ firstName }) => firstName);
  // One key serves several invitations, since posting the form doesn't use it up.
  const invite = (name: string, email: string) =>
    backend.form('/site/actions', { key, name, email });

  // This address already has an account, so no sign-up is needed before the name appears.
  await invite('Priya', 'ine@kestova.test');
  expect(await relatives()).toEqual(['Priya', 'Emil']);

  const email = 'ada@example.test';
  const account = { firstName: 'Ada', lastName: 'Quill', password: 'a-long-walk' };
  const signUp = (as: Record<string, string>) =>
    backend.form('/site/sign-up/account', { ...account, email, ...as });
  // Ada has no invitation yet, so asking for a family account is refused.
  expect((await signUp({ kind: 'family' })).status).toBe(400);
  // The last place is free again for Ada.
  await invite('Bo', 'bo@example.test');
  await signUp({ firstName: 'Bo', email: 'bo@example.test', company: 'orchard-software' });
  // Bo was invited but named another employer, and so became an associate. New members are added
  // at the end, where `at(-1)` finds him.
  expect((await backend.world()).members.at(-1)).toMatchObject({
    eligibility: 'ASSOCIATE',
    employerId: 'orchard-software',
  });

  await invite('Ada', email);
  // Ada names a company too, but is still taken in as family, because she doesn't work for another
  // employer.
  expect((await signUp({ company: 'harbour-rail' })).status).toBe(200);
  expect(await relatives()).toEqual(['Priya', 'Emil', 'Ada']);
});
