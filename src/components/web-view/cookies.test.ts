import { isAction } from '@reduxjs/toolkit';
import { cookies as jar } from '@/platform/cookies';
import { permissions } from '@/platform/permissions';
import { openSession } from '@/session/testing';
import { setUserIsLogged, USER_LOGOUT } from '@/session/user';
import { currentConfig } from '@/shell/config';
import { addSessionMiddlewares, store } from '@/store';
import { setTrackingCookie } from './consent-cookies';
import { checkCookies, shareSession } from './cookie-checks';

const { RAILS_URL, KARST_URL } = currentConfig;

const queue = (events: unknown) =>
  jar.setFromResponse(
    RAILS_URL,
    `webview_events=${encodeURIComponent(JSON.stringify(events)).replaceAll('%20', '+')}; path=/`,
  );

const signOuts: unknown[] = [];
addSessionMiddlewares(() => (next) => (action) => {
  // A silent server holds a sign-out up, and the session counts as open until its end.
  return isAction(action) && action.type === USER_LOGOUT ? signOuts.push(action) : next(action);
});

afterEach(async () => {
  signOuts.length = 0;
  jest.restoreAllMocks();
  store.dispatch(setUserIsLogged(false));
  await jar.clearAll();
});

test.each([
  ['granted', 'C0001:1,C0004:1,C0002:1,C0003:1', true],
  ['denied', 'C0001:1,C0004:0,C0002:0,C0003:0', false],
] as const)('with tracking %s, both sites learn it', async (status, groups, marketing) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  await setTrackingCookie();
  await setTrackingCookie();
  const found = await jar.get(RAILS_URL);
  const consent = new URLSearchParams(found.OptanonConsent);
  expect([...consent.keys()]).toEqual(['consentId', 'groups']);
  expect(consent.get('groups')).toBe(groups);
  expect(JSON.parse(decodeURIComponent(found.vt_consent_privacy ?? ''))).toMatchObject({
    destinations: { Smartlook: marketing },
    categories: { marketing, essential: true },
  });
  expect(JSON.parse(decodeURIComponent(found.should_display_cookie_policy ?? ''))).toEqual({
    'en-us': { policyVersion: '1.0.1' },
  });
  expect((await jar.get(KARST_URL)).OptanonConsent).toBe(found.OptanonConsent);
});

test('a cookie that cannot be written holds up neither the others nor the page', async () => {
  const write = jar.setFromResponse;
  jest.spyOn(jar, 'setFromResponse').mockImplementation(async (url, header) => {
    if (header.startsWith('vt_consent_privacy')) throw new Error('No room');
    return write(url, header);
  });
  await setTrackingCookie();
  expect(await jar.get(RAILS_URL)).toHaveProperty('OptanonConsent');
});

test('events that the site queued in a cookie run once, also with several checks at a time', async () => {
  await queue([{ event: 'showAlert', data: { message: 'Hello there' } }, { event: 7 }, null]);
  const carryOut = jest.fn();
  await Promise.all([checkCookies(carryOut), checkCookies(carryOut), checkCookies(carryOut)]);
  expect(carryOut.mock.calls).toEqual([[{ event: 'showAlert', data: { message: 'Hello there' } }]]);
  expect((await jar.get(RAILS_URL)).webview_events).toBe('[]');
});

describe('a signed-in member', () => {
  beforeEach(async () => {
    openSession();
    // As a login leaves the site: told of the tokens, but without a session.
    await jar.setFromResponse(RAILS_URL, 'access_info=x; path=/');
    await jar.setFromResponse(RAILS_URL, 'x_session=; path=/');
    store.dispatch(setUserIsLogged(true));
  });

  test('is not signed out by the page that was open during the login', async () => {
    await checkCookies(jest.fn());
    expect(signOuts).toEqual([]);
    expect((await jar.get(RAILS_URL)).x_session).toBeTruthy();
  });

  test('is not signed out by a site that could not be told of the session', async () => {
    jest.spyOn(jar, 'setFromResponse').mockRejectedValue(new Error('Network request failed'));
    await shareSession();
    await checkCookies(jest.fn());
    expect(signOuts).toEqual([]);
  });

  test('is signed out once when the site has dropped the session, and its events still count', async () => {
    await shareSession();
    await jar.setFromResponse(RAILS_URL, 'not_logged=1; path=/');
    await queue([{ event: 'dismissModal' }]);
    const carryOut = jest.fn();
    await checkCookies(carryOut);
    await checkCookies(carryOut);
    expect(signOuts).toEqual([
      { type: USER_LOGOUT, metadata: { origin: 'eventsFromCookies.logoutUserIfNeeded' } },
    ]);
    expect(carryOut).toHaveBeenCalledWith({ event: 'dismissModal', data: undefined });
  });
});
