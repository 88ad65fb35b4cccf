import { ReadableStream, TransformStream } from 'node:stream/web';
import { gql } from '@apollo/client';
import { collected } from '@/platform/collector/testing';
import { settingsFor } from '../../backend/addresses';
import { isRecord } from '../../backend/json';
import { startBackend } from '../../backend/testing';
import { openAppWith } from './testing-with-backend';

const hour = 3_600_000;

/** Only `Date` is fake, so that requests work as usual. */
const realTimers = [
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'requestIdleCallback',
  'cancelIdleCallback',
  'setImmediate',
  'clearImmediate',
  'setInterval',
  'clearInterval',
  'setTimeout',
  'clearTimeout',
] as const;

let backend: Awaited<ReturnType<typeof startBackend>>;
let world: Awaited<ReturnType<typeof openAppWith>>;

beforeAll(async () => {
  jest.useFakeTimers({ doNotFake: [...realTimers] });
  // The back end works with Node's own streams, where these tests have the phone's.
  Object.assign(globalThis, { ReadableStream, TransformStream });
  backend = await startBackend();
  world = await openAppWith(backend, settingsFor(backend.address, { DOMAIN: 'localhost' }));
});
afterAll(() => backend.close());

const pass = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

async function until(isSo: () => boolean | Promise<boolean>) {
  const end = performance.now() + 5000;
  while (!(await isSo())) {
    if (performance.now() > end) throw new Error(`Waited in vain until ${isSo}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}

/** Which request this was; nothing for those that the story is not about. */
function nameRequest({ kind, gateway, path, form, status }: Record<string, unknown>) {
  if (kind === 'graphql') return `${gateway} ${status ?? 'on its way'}`;
  const [, service] = /openid-connect\/(token|logout)$/.exec(String(path)) ?? [];
  return isRecord(form) && form.grant_type ? String(form.grant_type) : service;
}

let alreadyCounted = 0;

/** Requests that reached the server since the last count. */
async function countRequests() {
  const entries = await world.readLog();
  const names = entries.slice(alreadyCounted).flatMap((entry) => nameRequest(entry) ?? []);
  alreadyCounted = entries.length;
  const counts: Record<string, number> = {};
  for (const name of names) counts[name] = (counts[name] ?? 0) + 1;
  return counts;
}

/** Ten screens ask at once, three of them the older gateway. */
async function askTenTimes() {
  const outcomes = await Promise.allSettled(
    Array.from({ length: 10 }, (_, index) =>
      world.app.client.query<{ user: { fullName: string } }>({
        query: gql(`query screen${index} { user { fullName } }`),
        context: { frontdoor: index > 2 },
        fetchPolicy: 'no-cache',
      }),
    ),
  );
  return outcomes.map((outcome) =>
    outcome.status === 'fulfilled' ? outcome.value.data?.user.fullName : outcome.reason,
  );
}

/** What would tell of the first member. */
const traces = /Nora|Lindqvist|sub@kestova|a1f7c3d8/i;

const tenTimes = (answer: unknown) => Array.from({ length: 10 }, () => answer);

function everythingStored() {
  return ['default', 'encrypted', 'graphql-cache']
    .map((id) => world.app.openFastStore({ id }))
    .flatMap((store) => store.getAllKeys().map((key) => `${key}: ${store.getString(key)}`))
    .join('\n');
}

test('a long day', async () => {
  const { app, fault, readLog, signIn } = world;
  const { client, store } = app;
  const resets = jest.spyOn(app.NavigationService, 'reset');
  const timesSignedOut = () => collected.filter(({ name }) => name === 'logged_out').length;
  await backend.send('PATCH', '/control/members/sub', { refreshTokenSeconds: (10 * hour) / 1000 });

  // Nora signs in.
  await signIn('sub');
  expect(store.getState().user.user.person?.name).toBe('Nora Lindqvist');
  expect(await countRequests()).toEqual({ authorization_code: 1, 'frontdoor 200': 1 });

  // Her token expires while ten requests are on their way.
  for (let index = 0; index < 10; index += 1) await fault({ match: `screen${index}`, delay: 800 });
  // Long enough for the slowest refusal to find the refresh still on its way.
  await fault({ match: '/openid-connect/token', delay: 800 });
  const asked = askTenTimes();
  await until(async () => (await readLog()).length >= alreadyCounted + 10);
  pass(hour);
  expect(await asked).toEqual(tenTimes('Nora Lindqvist'));
  expect(await countRequests()).toEqual({
    'frontdoor 401': 7,
    'bff 401': 3,
    refresh_token: 1,
    'frontdoor 200': 7,
    'bff 200': 3,
  });

  // The connection drops during the next refresh: nothing else is sent, and she stays signed in.
  pass(hour);
  await fault({ match: '/openid-connect/token', drop: true });
  const offline = jest
    .spyOn(app.connectivity, 'fetch')
    .mockResolvedValue({ type: 'wifi', isInternetReachable: false });
  expect((await askTenTimes()).map(app.isNetworkError)).toEqual(tenTimes(true));
  offline.mockRestore();
  expect(await countRequests()).toEqual({ refresh_token: 1 });

  // It returns.
  expect(await askTenTimes()).toEqual(tenTimes('Nora Lindqvist'));
  expect(await countRequests()).toEqual({
    refresh_token: 1,
    'frontdoor 200': 7,
    'bff 200': 3,
  });
  expect(timesSignedOut()).toBe(0);

  // In the evening the server refuses. Something she did is on its way still, and one of the
  // sign-outs takes its time.
  await fault({ match: 'tellPhone', delay: 2000 });
  const late = client
    .mutate({
      mutation: gql`
        mutation tellPhone {
          registerPushNotificationToken(token: "of Nora", sessionId: "hers") {
            __typename
          }
        }
      `,
      context: { frontdoor: true },
    })
    .catch((error) => error);
  await until(async () => (await readLog()).length > alreadyCounted);
  await app.cookies.setFromResponse(app.currentConfig.RAILS_URL, 'dismiss_cookies=yes');
  await fault({ match: '/openid-connect/logout', delay: 600 });
  pass(11 * hour);
  expect(await askTenTimes()).toEqual(tenTimes(expect.any(Error)));
  await until(() => !store.getState().user.isLogged);
  await until(() => !traces.test(everythingStored()));
  expect(await app.cookies.get(app.currentConfig.RAILS_URL)).toEqual({ dismiss_cookies: 'yes' });

  expect(timesSignedOut()).toBe(10);
  expect(await countRequests()).toEqual({
    refresh_token: 1,
    logout: 10,
    'frontdoor on its way': 1,
  });

  // Tomás signs in on the same phone. What comes back for Nora now goes nowhere.
  await signIn('mem');
  await until(async () => (await readLog()).every(({ status }) => status !== undefined));
  expect(await late).toBeInstanceOf(Error);
  expect(await countRequests()).toEqual({ authorization_code: 1, 'frontdoor 200': 1 });
  expect(timesSignedOut()).toBe(10);
  expect(resets.mock.calls.map(([{ name }]) => name)).toEqual(['Claim', 'PreSignInLogin', 'Claim']);
  expect(await askTenTimes()).toEqual(tenTimes('Tomás Herrera'));
  expect(store.getState().user).toMatchObject({
    isLogged: true,
    user: { person: { name: 'Tomás Herrera' } },
  });
  expect(JSON.stringify(app.cache.extract())).not.toMatch(traces);
  await until(() => /Tomás/.test(everythingStored()));
  expect(everythingStored()).not.toMatch(traces);
  expect(await countRequests()).toEqual({ 'frontdoor 200': 7, 'bff 200': 3 });

  // Priya signs in without his having signed out.
  await signIn('ine');
  expect(await askTenTimes()).toEqual(tenTimes('Priya Raman'));
  expect(JSON.stringify(app.cache.extract())).not.toMatch(/Tomás/);
}, 20_000);
