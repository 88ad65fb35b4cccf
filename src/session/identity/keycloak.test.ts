/*
 * Checks which pages of the identity server open outside the app, and what is reported when one
 * can't. `fetch` is mocked to answer with the requested `url_id` as the action token, so the
 * opened address tells which request led to it. The spies on opening and reporting are shared by
 * all tests and cleared before each.
 */
import { Linking } from 'react-native';
import { errorReports } from '@/platform/error-reports';
import { openSession } from '@/session/testing';
import { tokenStore } from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { keycloak } from './keycloak';

const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const report = jest.spyOn(errorReports, 'captureException').mockReturnValue('');
const ask = jest.spyOn(globalThis, 'fetch');

const opened = () => openOutside.mock.calls.map(([url]) => url);

/** A key that names the page, so that its address does, too. */
async function answer(request: RequestInfo | URL) {
  // `fetch` takes a `Request`, a URL or a text, and the mock has to find the address in any of
  // them.
  const url = new URL(request instanceof Request ? request.url : request);
  return Response.json({ actionToken: url.searchParams.get('url_id') });
}

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but not their behaviour, so a test that makes the
  // server refuse would otherwise affect those after it.
  ask.mockImplementation(answer);
  openSession();
});

test('of two pages that are asked for at once, only the later one opens', async () => {
  // Both calls start before either has its answer, so the first must notice that it has been
  // overtaken.
  await Promise.all([keycloak.openUrl({ url_id: 'pay_now' }), keycloak.openUrlID('plan')]);
  expect(opened()).toEqual([expect.stringMatching(/action-token\?key=plan$/)]);
});

test('a page that is found after a sign-out stays closed', async () => {
  const opening = keycloak.openUrl({ url_id: 'pay_now' });
  tokenStore.remove();
  // A new session is opened at once, so merely being signed in is not enough: it must be the
  // session in which the page was asked for.
  openSession();
  await opening;
  expect(opened()).toEqual([]);
});

test('parameters may come late, or not at all', async () => {
  await keycloak.openUrl(Promise.resolve({ url_id: 'checkout' }));
  // Undefined parameters count as nothing to open, not as an error, hence no report below.
  await keycloak.openUrl(Promise.resolve(undefined));
  expect(opened()).toEqual([expect.stringMatching(/key=checkout$/)]);
  expect(report).not.toHaveBeenCalled();
});

test('parameters that can’t be had are reported, and nothing opens', async () => {
  await keycloak.openUrl(Promise.reject(new Error('No connection')));
  expect(opened()).toEqual([]);
  expect(report).toHaveBeenCalledTimes(1);
});

test('a refused page is reported without its secret, and only billing has another way in', async () => {
  // Makes a new `Response` for each call, since a body can be read only once.
  ask.mockImplementation(async () => new Response('No', { status: 403 }));
  await keycloak.openUrl({ url_id: 'claim', claim_token: 'secret' });
  await keycloak.openUrlID('claim', 'secret');
  await keycloak.openUrlID('account_billing_address');
  // Three pages are refused and three reports made, but only `account_billing_address` falls back
  // to the account page.
  expect(opened()).toEqual([currentConfig.ACCOUNT_URL]);
  expect(report).toHaveBeenCalledTimes(3);
  expect(JSON.stringify(report.mock.calls)).not.toContain('secret');
});
