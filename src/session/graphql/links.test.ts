import { ReadableStream, TransformStream } from 'node:stream/web';
import { gql } from '@apollo/client';
import { collected } from '@/platform/collector/testing';
import { settingsFor } from '../../../backend/addresses';
import { startBackend } from '../../../backend/testing';
import { openAppWith } from '../testing-with-backend';

let backend: Awaited<ReturnType<typeof startBackend>>;
let world: Awaited<ReturnType<typeof openAppWith>>;

beforeAll(async () => {
  // The back end works with Node's own streams, where these tests have the phone's.
  Object.assign(globalThis, { ReadableStream, TransformStream });
  backend = await startBackend();
  world = await openAppWith(backend, settingsFor(backend.address));
  await world.signIn('sub');
});
afterAll(() => backend.close());
beforeEach(async () => {
  await backend.call('POST', '/control/reset');
  collected.length = 0;
});

async function ask(name: string, context: Record<string, unknown> = {}) {
  try {
    const { data } = await world.app.client.query<{ user: { fullName: string } }>({
      query: gql(`query ${name} { user { fullName } }`),
      context,
      fetchPolicy: 'no-cache',
    });
    return data?.user.fullName;
  } catch (error) {
    return error;
  }
}

const answer = 'Nora Lindqvist';

async function arrived() {
  return (await world.readLog()).filter(({ kind }) => kind === 'graphql');
}

const tracked = (name: string) =>
  collected.flatMap((entry) => (entry.name === name ? [entry.params] : []));

test.each([
  { retry: 3, status: 500, times: 3, tries: 4, expected: answer },
  { retry: 2, status: 500, times: 0, tries: 3, expected: { statusCode: 500 } },
  { retry: undefined, status: 500, times: 0, tries: 1, expected: { statusCode: 500 } },
  { retry: 3, errors: [{ message: 'No' }], times: 0, tries: 1, expected: { message: 'No' } },
  // Refused again after a new token: that is the answer.
  { retry: undefined, status: 401, times: 0, tries: 2, expected: { statusCode: 401 } },
])('%j', async ({ retry, tries, expected, ...fault }) => {
  for (const frontdoor of [true, false]) {
    const before = (await arrived()).length;
    await world.fault({ match: `try${frontdoor}`, ...fault });
    const outcome = await ask(`try${frontdoor}`, { frontdoor, retry });
    if (typeof expected === 'string') expect(outcome).toBe(expected);
    else expect(outcome).toMatchObject(expected);
    expect(await arrived()).toHaveLength(before + tries);
  }
});

test('what the service could not make is missing from lists, and shuts no button', async () => {
  const user = { badges: [null, { levels: [1, null, 2], enabled: null }, null], plan: null };
  await world.fault({ match: 'partly', data: { user } });
  const { data } = await world.app.client.query({
    query: gql`
      query partly {
        user {
          badges
          plan
        }
      }
    `,
    fetchPolicy: 'no-cache',
  });
  expect(data).toEqual({ user: { badges: [{ levels: [1, 2], enabled: true }], plan: null } });
});

test('each gateway gets its own headers', async () => {
  const consistentReadOperations = ['listed'];
  await ask('listed', { frontdoor: true, consistentReadOperations });
  await ask('other', { frontdoor: true, consistentReadOperations });
  await ask('older');
  const [listed, other, older] = (await arrived()).map(({ headers }) => headers);
  expect(listed).toMatchObject({ 'consistent-read': 'true', 'accept-language': 'en-US' });
  expect(other).not.toHaveProperty('consistent-read');
  expect(older).toMatchObject({
    country: 'us',
    dpr: expect.stringMatching(/^\d/),
    'notification-permission-allowed': 'true',
    'class-search-experiment-variant': 'control_group',
  });
  // Only tokens of the time before the identity server need their session beside them.
  expect(older).not.toHaveProperty('jwt');
});

test('operations that allow it go out together, ten at a time, once that is switched on', async () => {
  const askEleven = () =>
    Promise.all(
      Array.from({ length: 11 }, (_, index) =>
        ask(`part${index}`, { frontdoor: true, batch: true }),
      ),
    );
  const sizes = async () => (await arrived()).map(({ batch }) => batch);
  await askEleven();
  expect(await sizes()).toEqual(Array(11).fill(1));
  world.app.store.dispatch(
    world.app.setOnlyRemoteConfig({ key: 'enableGraphqlQueryInBatch', value: true }),
  );
  expect(await askEleven()).toEqual(Array(11).fill(answer));
  expect((await sizes()).slice(11)).toEqual([...Array(10).fill(10), 1]);
});

test('failures are tracked: always for the older gateway, by a setting for the other one', async () => {
  const message = 'x'.repeat(250);
  const fail = async (frontdoor: boolean) => {
    await world.fault({ match: 'broken', errors: [{ message, path: ['user', 'fullName'] }] });
    await ask('broken', { frontdoor });
  };
  await fail(false);
  expect(tracked('gql_error')).toEqual([
    { path: 'user', message, location: 'N/A', extensionCode: 'N/A' },
  ]);
  await fail(true);
  expect(tracked('ftd_on_error_link')).toEqual([]);
  world.app.store.dispatch(
    world.app.setOnlyRemoteConfig({ key: 'enableFtdErrorCapture', value: true }),
  );
  await fail(true);
  expect(tracked('ftd_on_error_link')).toEqual([
    {
      operation_name: 'broken',
      network_error_message: '',
      graphql_error_message: 'x'.repeat(100),
      app_state_value: 'active',
    },
  ]);
});

test('offline, the older gateway is not even asked', async () => {
  jest
    .spyOn(world.app.connectivity, 'fetch')
    .mockResolvedValueOnce({ type: 'none', isInternetReachable: false });
  expect(world.app.isNetworkError(await ask('offline'))).toBe(true);
  expect(await arrived()).toEqual([]);
});

test('signed out, the older gateway is asked for the profile only', async () => {
  world.app.store.dispatch(world.app.setUserIsLogged(false));
  expect(await ask('userProvider')).toBe(answer);
  expect(await ask('other')).toBeInstanceOf(Error);
  expect(await arrived()).toHaveLength(1);
});
