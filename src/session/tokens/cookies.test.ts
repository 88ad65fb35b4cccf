/*
 * Runs the cookie functions against the cookie store and inspects both the recorded writes and
 * what the store then holds. The spy still calls through, so written cookies can be read back. The
 * store and the recorded calls are emptied before each test, because all tests share them.
 */
import { cookies as cookieStore } from '@/platform/cookies';
import { currentConfig } from '@/shell/config';
import { checkAuthenticity, cleanCookies, setCookie, setCookieFromResponse } from '.';

const { RAILS_URL, KARST_URL } = currentConfig;
const write = jest.spyOn(cookieStore, 'setFromResponse');

beforeEach(async () => {
  await cookieStore.clearAll();
  write.mockClear();
});

const answer = (header?: string) => ({
  headers: new Headers(header ? { 'set-cookie': header } : {}),
});

test('the cookies of a response are split, but not at the commas in their dates', async () => {
  // The text after `Thu,` reaches a space before any `=`, so no cookie starts there; `c=3` does
  // start one, even without a space after its comma.
  await setCookieFromResponse(
    answer(
      'a=1; Expires=Thu, 01 Jan 2030 00:00:00 GMT; path=/, b=x%2Cy; HttpOnly,c=3; Expires=Fri, 02-Jan-30 00:00:00 GMT',
    ),
  );
  expect(write.mock.calls).toEqual([
    [RAILS_URL, 'a=1; Expires=Thu, 01 Jan 2030 00:00:00 GMT; path=/'],
    [RAILS_URL, 'b=x%2Cy; HttpOnly'],
    [RAILS_URL, 'c=3; Expires=Fri, 02-Jan-30 00:00:00 GMT'],
  ]);
  expect(setCookieFromResponse(answer())).toBe(false);
});

test('a cookie goes to the web site and to the checkout service', async () => {
  await setCookie({ key: 'country', value: 'Argentina', secure: false });
  expect(write.mock.calls.map(([url]) => url)).toEqual([RAILS_URL, KARST_URL]);
  // The pattern ends at the date, which proves that no flags follow when `secure` is false.
  expect(write.mock.calls[0]?.[1]).toMatch(/expires=Thu, 1 Jan 2030 00:00:00 -0000$/);
});

test('a clean-up keeps the dismissed notices, and empties the store when it fails', async () => {
  await setCookie({ key: 'dismiss_cookies', value: 'yes' });
  await setCookie({ key: 'x_session', value: 'secret' });
  await cleanCookies();
  expect(await cookieStore.get(RAILS_URL)).toEqual({ dismiss_cookies: 'yes' });

  // Only the first read fails; the one below reaches the store again.
  jest.spyOn(cookieStore, 'get').mockRejectedValueOnce(new Error('no store'));
  await expect(cleanCookies()).rejects.toThrow('no store');
  expect(await cookieStore.get(RAILS_URL)).toEqual({});
});

// `not_logged` outweighs two present tokens, and an empty token counts as missing.
test.each([
  [null, false],
  [{ not_logged: 'true', x_session: 's', access_info: 'a' }, false],
  [{ x_session: 's', access_info: 'a' }, true],
  [{ x_session: '', access_info: 'a' }, false],
])('cookies %j carry a session: %s', (data, expected) => {
  expect(checkAuthenticity(data)).toBe(expected);
});
