/*
 * Exercises the control routes over HTTP against one back end that is started for all the tests
 * here. A reset before each test brings the shared state back, so the tests do not depend on their
 * order. Most of them arrange something through a control route and then look at its effect where
 * the app would see it, in GraphQL answers or the remote config.
 */
import { REMOTE_CONFIG } from '../../src/shell/constants/remote-config';
import { isRecord } from '../json';
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  backend = await startBackend();
});
// Resetting before a test rather than after it also clears what a failed test left behind.
beforeEach(() => backend.call('POST', '/control/reset'));
afterAll(() => backend.close());

const get = async (path: string) => (await backend.call('GET', path)).body;
const change = (name: string, body: unknown) =>
  backend.send('PATCH', `/control/members/${name}`, body);

// The subscription sent lacks fields that its shape demands, such as orderId and paidFrom, so the
// merge has to supply them. The unsent firstName shows that the rest of the member is kept.
test('a change is merged into the member, and a plan needs only its id', async () => {
  const claim = { type: 'non-blocking', notification_type: ['IN_APP'], claim_token: 't' };
  await change('mem', {
    claim,
    subscription: { planId: 'plan-flow', suspension: { at: 0, reason: 'FRAUD' } },
  });
  expect(await get('/control/members/mem')).toMatchObject({ claim, firstName: 'Tomás' });
  expect(await backend.ask('mem', '{ user { planInformation { title status } } }')).toMatchObject({
    data: { user: { planInformation: { title: 'Flow', status: 'SUSPENDED' } } },
  });
  expect((await change('who', {})).status).toBe(404);
});

// Each row pairs a bad change with the piece of the message that must name it. In the last one the
// pause has "from" but no "until", and a pause needs both.
test.each([
  [{ claims: 'x' }, 'member.claims'],
  [{ shoeSize: 43 }, 'shoeSize'],
  [{ id: 'another' }, '"id"'],
  [{ subscription: { planId: 'plan-gold' } }, 'member.subscription.planId'],
  [{ subscription: { pause: { from: 1 } } }, 'member.subscription.pause.until'],
])('the change %j is refused whole', async (changes, named) => {
  const before = await get('/control/members/sub');
  // The valid firstName goes along with each bad change. If the fields were applied one by one, it
  // would show in the comparison below.
  expect(await change('sub', { firstName: 'Other', ...changes })).toMatchObject({
    status: 400,
    body: { message: expect.stringContaining(named) },
  });
  expect(await get('/control/members/sub')).toEqual(before);
});

test('the clock moves the world until the reset, and signs nobody out', async () => {
  const { bearer } = await backend.signIn('pau');
  const query = '{ user { planInformation { status } } }';
  const status = async () => (await backend.query('frontdoor', { query }, bearer)).body;
  // 30 * 24 * 60 is 43,200 minutes, or 30 days ahead, which is past the end of this member's
  // pause. The bearer from before the move is used throughout, so its answers show that the
  // session survives.
  await backend.send('PATCH', '/control/clock', { offsetMinutes: 30 * 24 * 60 });
  expect(await status()).toHaveProperty('data.user.planInformation.status', 'ACTIVE');
  // The offset must be a number; the text "1" is not converted.
  expect((await backend.send('PATCH', '/control/clock', { offsetMinutes: '1' })).status).toBe(400);
  await backend.call('POST', '/control/reset');
  expect(await status()).toHaveProperty('data.user.planInformation.status', 'PAUSED');
});

// Without "times" a fault is used once, so the second identical query reaches the real plans
// again.
test('a fault with data answers in the operation’s place', async () => {
  await backend.send('POST', '/control/faults', { match: 'plans', data: { plans: [] } });
  const query = 'query plans { plans { id } }';
  expect(await backend.ask('sub', query)).toEqual({ data: { plans: [] } });
  expect(await backend.ask('sub', query)).toHaveProperty('data.plans.length', 4);
});

// A misspelt operation is refused unless "unlisted" is set. A path may end in a slash or have a
// value where the route has a parameter, as 42 here. "data" is refused for a path, and so is a
// misspelt field such as "statsu".
test.each([
  [{ match: 'userProvider' }, 200],
  [{ match: 'userProvidr' }, 400],
  [{ match: 'onlyInThisTest', unlisted: true }, 200],
  [{ match: '/v1/claim/' }, 200],
  [{ match: '/streams/checkin/42/watch' }, 200],
  [{ match: '/openid-connect/tokens' }, 400],
  [{ match: '/control/log' }, 400],
  [{ match: '/texts', data: {} }, 400],
  [{ match: 'plans', statsu: 500 }, 400],
])('the fault %j is answered %i', async (fault, status) => {
  expect((await backend.send('POST', '/control/faults', fault)).status).toBe(status);
});

test('the showcase sets only settings that the app has, and single settings override it', async () => {
  await backend.send('POST', '/control/reset', { showcase: true });
  // A null flag has to hide the setting that the showcase brings.
  await backend.send('PATCH', '/control/flags', { challenge_details_v2: null });
  const settings = await get('/remote-config');
  expect(settings).toMatchObject({
    cib_enable_new_checkin_attendance: 'true',
    individual_challenges_settings: expect.stringContaining(`${backend.address}/pictures/`),
  });
  expect(settings).not.toHaveProperty('challenge_details_v2');
  const keys = Object.keys(isRecord(settings) ? settings : {});
  // Lists the keys that the app's own table lacks, so a failure names them.
  expect(keys.filter((key) => !(key in REMOTE_CONFIG))).toEqual([]);

  await backend.call('POST', '/control/reset');
  // A reset without a body also ends the showcase.
  expect(await get('/remote-config')).toEqual({});
});
