import { startBackend } from './testing';
import { partnerOf } from './world/catalogue/partners';

const userProvider = `query userProvider { user {
  __typename vantoraId firstName fullName id slug email country providers
  orders { __typename id planId }
  planInformation { id title price formattedPrice currencyPreffix currencySuffix status
    membershipFormRequestUrl inTrialPeriod eligibilityType isFamilyMember }
  companyAssociations { clientId countryId }
  membership { membershipId eligibility {
    eligibleItemId eligibilityType formerClientId clientId nesCampaignId } }
  hasPlan hasAssociation } }`;
const status = 'query GetUserAccountStatus { user { id hasAssociation hasPlan } }';

let backend: Awaited<ReturnType<typeof startBackend>>;
let bearer: Record<string, string>;

beforeAll(async () => {
  backend = await startBackend();
  ({ bearer } = await backend.signIn('sub'));
});
beforeEach(() => backend.call('POST', '/control/reset'));
afterAll(() => backend.close());

const ask = (body: unknown) => backend.query('frontdoor', body, bearer);
const nested = (open: string, core: string, close: string) =>
  open.repeat(3000) + core + close.repeat(3000);
const chain = Array.from({ length: 5000 }, (_, n) => `fragment F${n} on Query { ...F${n + 1} }`);

test.each([
  ['sub', { hasPlan: true, hasAssociation: true }, 1],
  ['mem', { hasPlan: false, hasAssociation: true }, 0],
  ['ine', { hasPlan: false, hasAssociation: false }, 0],
  ['nut', { hasPlan: true, hasAssociation: true }, 1],
])('%s is the kind of member they are meant to be', async (name, kind, orders) => {
  const { bearer: own } = await backend.signIn(name);
  const { body } = await backend.query('frontdoor', { query: userProvider }, own);
  expect(body).toMatchObject({ data: { user: { __typename: 'User', ...kind } } });
  expect(body).toHaveProperty('data.user.orders.length', orders);
});

test('dates follow the time zone of the town’s place, and that of the device until it has one', async () => {
  const until = Date.UTC(2150, 0, 1, 3);
  await backend.send('PATCH', '/control/members/sub', {
    subscription: { pause: { from: 0, until } },
  });
  const dates = 'user { orders { conditions { status pauseEndDate(format: "yyyy-MM-dd") } } }';
  const standingAt = (coordinates: string) =>
    `exploreHasClassSchedule(partnerId: "${partnerOf('ironworks-gym').id}", deviceLocation: { coordinates: ${coordinates} }) { hasBookableClasses }`;
  const [tokyo, lima] = ['[35.68, 139.69]', '[-12.05, -77.04]'].map(standingAt);
  for (const [query, pauseEndDate] of [
    [`{ ${dates} }`, '2149-12-31'],
    [`{ ${tokyo} ${dates} }`, '2150-01-01'],
    [`{ ${lima} ${dates} }`, '2150-01-01'],
  ]) {
    const headers = { ...bearer, timezone: 'America/Lima', 'accept-language': '*' };
    const { body } = await backend.query('frontdoor', { query }, headers);
    expect(body).toHaveProperty('data.user.orders.0.conditions', {
      status: 'PAUSED',
      pauseEndDate,
    });
  }
});

test('a refusal reaches the app with its code, and a wrong type by its name', async () => {
  const refused = await ask({
    query: '{ user { orders { conditions { pauseEndDate(format: "?") } } } }',
  });
  expect(refused.status).toBe(200);
  expect(refused.body).toHaveProperty('errors.0.extensions.code', 'BAD_USER_INPUT');
  const query =
    'query($kind: EligibilityType!) { eligibilityOffer(eligibilityType: $kind) { plans { id } } }';
  const wrong = await ask({ query, variables: { kind: 7 } });
  expect(wrong.status).toBe(400);
  expect(wrong.body).toHaveProperty('errors.0.message', expect.stringContaining('$kind'));
});

test('the older gateway sends user properties along', async () => {
  const { bearer: old } = await backend.signIn('old');
  const query = 'query userProvider { user { first_name vantora_id plan { title } } }';
  expect((await backend.query('bff', { query }, old)).body).toMatchObject({
    data: { user: { first_name: 'Helen', plan: { title: 'Flow' } } },
    extensions: { userProperties: { country: 'us' } },
  });
});

test('up to ten operations are answered in their order', async () => {
  const email = { query: 'query Mail { user { email } }' };
  const { body } = await ask([{ query: status }, email]);
  expect(body).toMatchObject([
    { data: { user: { hasPlan: true } } },
    { data: { user: { email: 'sub@kestova.test' } } },
  ]);
  expect((await ask(Array(11).fill(email))).status).toBe(400);
});

test.each([
  ['no JSON', '{"query": '],
  ['no query', '{"variables": {}}'],
  ['an empty batch', '[]'],
  ['a number', '7'],
  ['lists in lists without end', '['.repeat(50_000) + ']'.repeat(50_000)],
  ['variables that are a text', '{"query": "{ user { id } }", "variables": "x"}'],
  [
    'variables thousands deep',
    `{"query": "{ user { id } }", "variables": ${nested('{"a":', '1', '}')}}`,
  ],
  ['a query thousands deep', JSON.stringify({ query: nested('{ user ', '{ id }', '}') })],
  ['an argument thousands deep', JSON.stringify({ query: `{ a(b: ${nested('[', '1', ']')}) }` })],
  ['thousands of fragments in a chain', JSON.stringify({ query: `{ ...F0 } ${chain.join(' ')}` })],
])('a body with %s is refused', async (_, body) => {
  const answer = await backend.call('POST', '/frontdoor/enduser/v1/frontdoor', {
    body,
    headers: bearer,
  });
  expect(answer).toMatchObject({ status: 400, body: { message: expect.any(String) } });
});

test('an operation that asks for thousands of schedules is refused, with the reason', async () => {
  const schedules = Array.from(
    { length: 3000 },
    (_, n) => `s${n}: exploreHasClassSchedule(partnerId: "x") { hasBookableClasses }`,
  );
  const query = `{ ...All } fragment All on Query { ${schedules.join(' ')} }`;
  expect(await ask({ query })).toMatchObject({
    status: 400,
    body: { errors: [{ message: expect.stringContaining('at most 20') }] },
  });
});

test('an unknown field is an error; an undeclared variable is none', async () => {
  const unknown = await ask({ query: '{ user { shoeSize } }' });
  expect(unknown.status).toBe(400);
  expect(JSON.stringify(unknown.body)).toContain('shoeSize');
  expect(JSON.stringify(unknown.body)).not.toContain('node_modules');

  const { sessionId, bearer: own } = await backend.signIn('sub');
  const register = {
    query: `mutation registerPushNotificationToken($token: String!, $sessionId: ID!)
      @flow(name: "user-session-logged") {
      registerPushNotificationToken(token: $token, sessionId: $sessionId) {
        ... on UserSessionSuccess { tokenId } } }`,
    variables: { token: 't', sessionId, appData: { deviceId: 'd' } },
  };
  expect((await backend.query('frontdoor', register, own)).body).toMatchObject({
    data: { registerPushNotificationToken: { tokenId: expect.any(String) } },
  });
  const { body: log } = await backend.call('GET', '/control/log?kind=graphql');
  expect(log).toContainEqual(
    expect.objectContaining({
      operation: 'registerPushNotificationToken',
      flow: 'user-session-logged',
      status: 200,
      variables: expect.objectContaining({ token: '[hidden]', sessionId }),
    }),
  );
});

test('a fault meets its operation only, as often as it was asked to', async () => {
  const fault = {
    match: 'GetUserAccountStatus',
    errors: [{ message: 'No', extensions: { code: 'X' } }],
  };
  await backend.send('POST', '/control/faults', fault);
  const batch = [{ query: status }, { query: userProvider }];
  expect((await ask(batch)).body).toMatchObject([
    { data: null, errors: [{ message: 'No', extensions: { code: 'X' } }] },
    { data: { user: { hasPlan: true } } },
  ]);
  expect((await ask({ query: status })).body).not.toHaveProperty('errors');

  await backend.send('POST', '/control/faults', { ...fault, errors: null, status: 401, times: 2 });
  expect(await ask({ query: status })).toMatchObject({
    status: 401,
    body: { message: 'Asked to fail.' },
  });
  expect((await ask({ query: userProvider })).status).toBe(200);
  expect((await ask({ query: status })).status).toBe(401);
  expect((await ask({ query: status })).status).toBe(200);

  await backend.send('POST', '/control/faults', { match: '/frontdoor', drop: true });
  await expect(ask({ query: status })).rejects.toThrow('fetch failed');
});
