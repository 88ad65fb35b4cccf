/*
 * Checks that `setFromResponse` hands on the header unchanged for an https address, while for http
 * it cuts out `domain` and `secure` and keeps the other attributes in order.
 */
import type { CookieStore } from '.';

const mockSet = jest.fn(async () => true);
jest.mock('expo', () => ({ requireNativeModule: () => ({ set: mockSet }) }));

const { cookies } = jest.requireActual<{ cookies: CookieStore }>('.');
const header = 'x_session=a; path=/; domain=kestova.test; expires=x; secure; HttpOnly';

test.each([
  ['https://www.kestova.test/', header],
  ['http://192.0.2.7:8100/site', 'x_session=a; path=/; expires=x; HttpOnly'],
])('%s gets a cookie that the system keeps', async (url, expected) => {
  await cookies.setFromResponse(url, header);
  expect(mockSet).toHaveBeenLastCalledWith(url, expected);
});
