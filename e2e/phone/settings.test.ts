/*
 * Checks that two kinds of member reach the terms from the settings, and that a broken token
 * refresh does not block the next one.
 */
import constants from '@/session/network/constants';
import { execute } from '@/session/tokens';
import { backend, phone, renderScreen } from './support';

test.each(['sub', 'mem'] as const)('%s finds the terms in the settings', async (as) => {
  await renderScreen('Settings', undefined, { as, showcase: true });
  await phone.press('Terms of use');
  const page = await phone.see('WebviewScreen_Webview');
  expect(page.props.source.uri).toContain('/site/terms/');
  expect(await backend.log('token')).toMatchObject([{ member: as }]);
});

test('a token refresh whose answer breaks off holds up nobody after it', async () => {
  await renderScreen('Settings', undefined);
  // The tests run with a limit of two minutes, and an answer that breaks off might hold the
  // refresh that long.
  const limit = jest.replaceProperty(constants, 'DEFAULT_REQUESTS_TIMEOUT', 2000);
  await backend.fault({ match: '/openid-connect/token', status: 200, drop: true });
  await expect(execute()).rejects.toThrow();
  limit.restore();
  await expect(execute()).resolves.toHaveProperty('access_token');
});
