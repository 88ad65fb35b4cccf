/*
 * Runs the token store and the refresh call against simulated clocks and a local HTTP server that
 * plays the identity service. The first group covers expiry, the slug, the cookies and removal.
 * The second starts a new server for each test, records every request body in `bodies`, takes the
 * reply from `answer` and lets a test act in the middle of a request through `whileAsked`.
 * Counting `bodies` is how the tests tell a shared refresh from a new one.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import { connectivity } from '@/platform/connectivity';
import { cookies } from '@/platform/cookies';
import { inSeconds, makeToken, openSession } from '@/session/testing';
import { currentConfig } from '@/shell/config';
import { fieldsOf } from '@/shell/helpers';
import { AccessInfoService, execute, getAccessToken, RefreshTokenError, tokenStore } from '.';

describe('the stored session', () => {
  // Some tests end with fake timers still on, and a frozen clock would otherwise carry over into
  // the next test.
  afterEach(() => jest.useRealTimers());

  test('expires at the very second its token names', () => {
    const exp = inSeconds(60);
    openSession({ exp });
    // Tokens count in seconds and the clock in milliseconds. One millisecond before `exp * 1000`
    // the token is still good, and at exactly `exp * 1000` it is expired.
    jest.useFakeTimers({ now: exp * 1000 - 1 });
    expect(tokenStore.isCurrentTokenExpired()).toBe(false);
    jest.setSystemTime(exp * 1000);
    expect(tokenStore.isCurrentTokenExpired()).toBe(true);
    expect(tokenStore.isRefreshTokenExpired()).toBe(false);
  });

  test('lasts its time on a device whose clock is wrong', () => {
    for (const hours of [5, -5]) {
      // With -5 the token is issued five hours ago by the device clock and ended 4 h 45 min ago,
      // yet it has to count as current. Its life is therefore the 900 seconds from `iat` to `exp`,
      // not the distance from the device's time to `exp`.
      const iat = inSeconds(hours * 3600);
      openSession({ iat, exp: iat + 900 });
      tokenStore.get();
      expect(tokenStore.isCurrentTokenExpired()).toBe(false);
      // One second more than the 900 the token lives.
      jest.useFakeTimers({ now: Date.now() + 901_000 });
      expect(tokenStore.isCurrentTokenExpired()).toBe(true);
      // The second round has to start from the real time, not from the moved clock.
      jest.useRealTimers();
    }
  });

  test('outlasts the moment at which a slow clock is put right', () => {
    openSession({ iat: inSeconds(5 * 3600) });
    tokenStore.get();
    expect(tokenStore.isRefreshTokenExpired()).toBe(false);
    // An `iat` five hours ahead doesn't make the refresh token look expired at once, but 601
    // seconds later it does count as expired.
    jest.useFakeTimers({ now: Date.now() + 601_000 });
    expect(tokenStore.isRefreshTokenExpired()).toBe(true);
  });

  test('keeps its slug and tells the web pages when it changes', async () => {
    const first = openSession();
    const { access_info } = tokenStore.get();
    tokenStore.set({
      access_info: { ...access_info, user_slug: 'ana' },
      x_session: first.access_token,
    });
    const access_token = makeToken({ exp: inSeconds(90) });
    // An update takes over the new tokens but keeps the stored slug, so "other" is dropped and
    // "ana" stays.
    tokenStore.update({
      access_info: { ...access_info, access_token, user_slug: 'other' },
      x_session: access_token,
    });
    expect(getAccessToken()).toBe(access_token);
    expect(tokenStore.get()).toMatchObject({
      x_session: access_token,
      access_info: { user_slug: 'ana' },
    });
    const sent = await cookies.get(currentConfig.RAILS_URL);
    expect(sent.x_session).toBe(access_token);
    // The cookie holds the access info as URI-encoded JSON, so it is decoded before it is parsed.
    expect(JSON.parse(decodeURIComponent(sent.access_info ?? ''))).toEqual(
      tokenStore.get().access_info,
    );
  });

  test('can be removed, and never contains an invalid token', () => {
    openSession();
    tokenStore.remove();
    expect(() => getAccessToken()).toThrow('Auth data unavailable');
    // With nothing stored the answer is false and not an error, so false alone doesn't prove that
    // there is a session.
    expect(tokenStore.isCurrentTokenExpired()).toBe(false);
    const broken = { access_token: 'no token', refresh_token: 'none' };
    // A `set` that throws must leave nothing behind, which the `get` after it confirms.
    expect(() => tokenStore.set({ access_info: broken, x_session: 'no token' })).toThrow();
    expect(() => tokenStore.get()).toThrow('Auth data unavailable');
  });
});

describe('a refresh', () => {
  let server: Server;
  let bodies: string[];
  let answer: () => { status: number; body: unknown };
  let whileAsked: () => void;

  // Joins the chunks before decoding, so that a character split between two of them stays whole.
  async function readBody(request: IncomingMessage) {
    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part);
    return Buffer.concat(parts).toString();
  }

  // A successful answer. `claims` go into the access token only and win over the defaults, because
  // they are spread last.
  const fresh = (claims = {}) => ({
    status: 200,
    body: {
      access_token: makeToken({ iss: 'identity', exp: inSeconds(60), iat: 7, ...claims }),
      refresh_token: makeToken({ exp: inSeconds(600), fresh: true }),
    },
  });

  beforeEach(async () => {
    bodies = [];
    answer = fresh;
    whileAsked = () => {};
    server = createServer(async (request, response) => {
      bodies.push(await readBody(request));
      // Runs once the request has arrived and before the reply, while the caller is still waiting.
      whileAsked();
      const { status, body } = answer();
      response.writeHead(status).end(JSON.stringify(body));
    });
    // Port 0 lets the system choose a free port, which can be read only once the server listens.
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    const { port } = fieldsOf(server.address());
    currentConfig.IDENTITY_URL = `http://127.0.0.1:${port}`;
  });

  afterEach(() => {
    // `close` alone only stops new connections, and one kept alive could hold the server open.
    server.closeAllConnections();
    server.close();
  });

  test('runs once for all callers at the same time, and again for later ones', async () => {
    const { refresh_token } = openSession();
    answer = () => fresh({ client_type: 'STANDARD' });
    // All three calls start before any answer, so they share one request and get the very same
    // object. A call after that sends a second request.
    const [first, second, third] = await Promise.all([execute(), execute(), execute()]);
    expect(bodies).toEqual([
      `grant_type=refresh_token&client_id=mobile-sso&refresh_token=${encodeURIComponent(refresh_token)}`,
    ]);
    expect(second).toBe(first);
    expect(third).toBe(first);
    expect(tokenStore.get()).toEqual({ access_info: first, x_session: first.access_token });
    expect(AccessInfoService.getClientType()).toBe('STANDARD');
    await execute();
    expect(bodies).toHaveLength(2);
  });

  test('that is refused says so, and nothing stored changes', async () => {
    openSession();
    const before = tokenStore.get();
    answer = () => ({ status: 400, body: { error: 'invalid_grant' } });
    const retried = execute().catch((error) => {
      expect(error).toMatchObject({ code: 'AUTH_ERROR', responseStatus: 400 });
      // The retry starts inside the handler of the first failure. A failed run must be released by
      // then, or this call would get the old rejection and `bodies` would stay at one.
      return execute();
    });
    await expect(retried).rejects.toBeInstanceOf(RefreshTokenError);
    expect(bodies).toHaveLength(2);
    expect(tokenStore.get()).toEqual(before);
  });

  test.each([
    [true, 'UNKOWN_NETWORK_ERROR'],
    [false, 'INTERNET_UNREACHEABLE'],
    [null, 'INTERNET_UNREACHEABLE'],
  ])('without an answer, internet reachable %s: %s', async (isInternetReachable, code) => {
    openSession();
    server.close();
    server.closeAllConnections();
    // Only a reachability of true blames the network in general; null, which means not known,
    // counts as unreachable.
    jest.spyOn(connectivity, 'fetch').mockResolvedValueOnce({ type: 'wifi', isInternetReachable });
    await expect(execute()).rejects.toMatchObject({
      code,
      message: `[RefreshTokenError] ${code}`,
    });
  });

  test('without a session asks nobody', async () => {
    tokenStore.remove();
    await expect(execute()).rejects.toMatchObject({ code: 'AUTH_ERROR' });
    expect(bodies).toEqual([]);
  });

  test.each([200, 400])(
    'answered %i after somebody else signed in touches nothing',
    async (status) => {
      openSession({ uid: 'first' });
      let second = '';
      // The other member signs in between the request and its reply, so neither new tokens nor a
      // refusal may reach the session that is now stored.
      whileAsked = () => {
        second = openSession({ uid: 'second' }).access_token;
      };
      answer = () => ({ ...fresh({ uid: 'first' }), status });
      // Without a `code` the error can't be mistaken for a refused refresh, which has AUTH_ERROR.
      await expect(execute()).rejects.not.toHaveProperty('code');
      expect(getAccessToken()).toBe(second);
    },
  );

  test('that still runs for the member before does not delay the next one', async () => {
    openSession({ uid: 'first' });
    // The handler is attached at once, because this call may reject while the test is still
    // waiting for the others.
    const left = execute().catch((error) => error);
    openSession({ uid: 'second' });
    // These two share a request of their own instead of joining the one of the first member, which
    // makes two bodies in all.
    const [renewed] = await Promise.all([execute(), execute()]);
    expect(getAccessToken()).toBe(renewed.access_token);
    expect(await left).toBeInstanceOf(Error);
    expect(bodies).toHaveLength(2);
  });

  test('that is never answered ends, and the next one can succeed', async () => {
    openSession();
    // Replaces one `fetch` only, with a request that settles solely when its signal aborts.
    const request = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(
      (_, init) =>
        new Promise((_resolve, reject) => {
          init?.signal?.addEventListener('abort', () => reject(init.signal?.reason));
        }),
    );
    // Has to come before `execute`, so that the timer behind its time limit is a fake one. The
    // limit must lie within the 20 seconds that pass below.
    jest.useFakeTimers();
    const outcome = execute().catch((error) => error);
    await jest.advanceTimersByTimeAsync(20_000);
    jest.useRealTimers();
    expect(await outcome).toMatchObject({ code: 'UNKOWN_NETWORK_ERROR' });
    request.mockRestore();
    await expect(execute()).resolves.toHaveProperty('access_token');
  });
});
