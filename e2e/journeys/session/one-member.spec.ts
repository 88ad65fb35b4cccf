import { type App, expect, test, until } from '../../support';
import { driveApp } from '../../support/app';

async function signIn(app: App) {
  await app.signIn('sub', 'vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
}

test('A sign-in callback that nobody asked for is ignored', async ({ app, backend }) => {
  await signIn(app);
  await app.follow('vantora://keycloak_authorizer?code=bad');
  await app.follow(await backend.signInLink('mem'));
  await app.follow('vantora://profile');
  await backend.screen('Profile');
  const grants = (await backend.log('token')).map(({ grant }) => grant);
  expect(grants.filter((grant) => grant === 'authorization_code')).toHaveLength(1);
});

test('A second tab follows who signs out and in in the first', async ({
  app,
  backend,
  context,
}) => {
  await signIn(app);
  const other = driveApp(await context.newPage(), backend);
  await other.open();
  await expect(other.see('TabContainer')).toBeVisible();

  await app.see('settings-sign-out').click();
  await expect(other.see('pre-sign-in-sign-in')).toBeVisible();
  const startsAnew = other.page.waitForEvent('load');
  await app.follow(await backend.signInLink('mem'));
  await startsAnew;
  await expect
    .poll(async () => (await backend.log('view')).filter(({ name }) => name === 'FindAPlan'))
    .toHaveLength(2);
});

test('A sign-out without a connection is finished when it is back', async ({
  app,
  backend,
  context,
}) => {
  await signIn(app);
  const sessionCookie = async () =>
    (await context.cookies()).find(({ name }) => name === 'access_info');
  const { value } = await until('the cookie of the session', sessionCookie);
  const { refresh_token } = JSON.parse(decodeURIComponent(value));

  await context.setOffline(true);
  await app.see('settings-sign-out').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  await context.setOffline(false);

  await expect.poll(sessionCookie).toBeUndefined();
  const refresh = await context.request.post(
    `${backend.origin}/identity/auth/realms/master/protocol/openid-connect/token`,
    { form: { grant_type: 'refresh_token', client_id: 'mobile-sso', refresh_token } },
  );
  expect(refresh.status()).toBe(400);
});
