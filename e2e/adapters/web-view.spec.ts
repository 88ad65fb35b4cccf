import {
  patchPostMessageJsCode,
  signupMessages,
} from '../../src/components/web-view/injected-scripts';
import { type App, expect, test, until } from '../support';
import { read, show, signIn, start } from './screen-under-test';

const alerts = (app: App, title: string) =>
  until(`the alert "${title}"`, async () => (await read(app, 'customAlert', 'title')) === title);

/** The local site under another host name, which makes it a foreign site for the app. */
const foreign = (origin: string) => origin.replace('localhost', '127.0.0.1');

/** Opens a page as a phone's web view would, and collects its messages to the app. */
async function openOnPhone({ page, backend: { origin } }: App, path: string, script: string) {
  const heard: string[] = [];
  await page.exposeFunction('hear', (text: string) => heard.push(text));
  await page.addInitScript('window.ReactNativeWebView = { postMessage: window.hear }');
  await page.goto(`${origin}/site${path}`);
  await page.evaluate(script);
  return (text: string) => until(text, async () => heard.includes(text));
}

test('A member signs in on the login page inside the app', async ({ app, backend, page }) => {
  await start(app);
  await signIn(app);
  expect(await read(app, 'user', 'isLogged')).toBe(true);
  const tokens = await backend.log('token');
  expect(tokens.length, 'one code is exchanged once').toBe(1);
  await show(app, { url: `${backend.origin}/site/test` });
  await expect(page.frameLocator('iframe').getByText('Signed in as Nora Lindqvist')).toBeVisible();
});

test('A page for members waits for one', async ({ app, backend, page }) => {
  await start(app);
  await show(app, { url: `${backend.origin}/site/test`, needAuth: true });
  await until('the cookies', async () => (await page.context().cookies()).length >= 4);
  await expect(app.see('line_loading')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test.describe(() => {
  test.use({ geolocation: { latitude: 53.34, longitude: -6.26 }, permissions: [] });

  test('A page of the service drives the app', async ({ app, backend, page }) => {
    await start(app);
    await signIn(app);
    await show(app, { url: `${backend.origin}/site/test`, transition: 'modal' });
    const frame = page.frameLocator('iframe');
    const press = (name: string) => frame.getByRole('button', { name, exact: true }).click();

    await press('showAlert');
    await alerts(app, 'Hello');
    await press('firebaseEvent');
    expect(await backend.event('x')).toEqual({ a: 1 });
    await press('resetPasswordSuccess');
    await alerts(app, 'Check your email for information on how to reset your account.');
    await press('Queue an alert');
    await alerts(app, 'Queued');

    await press('getGeolocation');
    await expect(
      frame.getByText('"message":"Permission android.permission.ACCESS_FINE_LOCATION denied"'),
    ).toBeVisible();

    await press('changeCountry');
    await backend.event('country_changed');
    await until('the page in its new country', async () =>
      (await page.context().cookies()).some(
        ({ name, value }) => name === 'country' && value === 'Argentina',
      ),
    );
    await expect(frame.getByText('Signed in as')).toBeVisible();
    await press('openInternal');
    await expect(
      page.frameLocator('iframe[src*="/help"]').getByText('How can we help'),
    ).toBeVisible();
    await app.see('WebviewButtonClose').click();
    await press('dismissModal');
    await expect(app.seeText('Claim')).toBeVisible();
  });
});

test.describe(() => {
  test.use({ locale: 'es-AR' });

  test('A member who has blocked the location is told where to allow it', async ({
    app,
    backend,
    page,
  }) => {
    await start(app);
    // Set by hand, because a browser's own refusal is reported as "denied", after which the app
    // asks again.
    await page.evaluate(() => {
      const { permissions } = window.adapters;
      permissions.checkMultiple = async (types) =>
        Object.fromEntries(types.map((type) => [type, 'blocked']));
    });
    await show(app, { url: `${backend.origin}/site/test` });
    const frame = page.frameLocator('iframe');
    await frame.getByRole('button', { name: 'getGeolocation' }).click();
    const alert = page.getByRole('alertdialog', { name: 'Compartir mi ubicación' });
    await expect(
      alert.getByText('Para activar tu ubicación ve a Ajustes -> Kestova -> Ubicación'),
    ).toBeVisible();
    await page.mouse.click(10, 10);
    await alert.getByRole('button').getByText('Cancelar').click();
    await expect(alert).toHaveCount(0);
  });
});

test('The sign-up page and the login page open each other', async ({ app, backend, page }) => {
  await backend.flags({ signup_app_webview: 'true' });
  await start(app);
  await show(app, { url: `${backend.origin}/site/test`, transition: 'modal' });
  const frame = page.frameLocator('iframe');
  await frame.getByRole('button', { name: 'openSignup' }).click();
  const signUp = page.locator('iframe[src*="/sign-up/company-search/"]');
  await expect(signUp).toBeVisible();
  const { searchParams } = new URL((await signUp.getAttribute('src')) ?? '');
  expect(Object.fromEntries(searchParams)).toEqual({
    origin: 'mobile_app',
    user_country: 'us',
    utm_source: 'kestova',
    utm_medium: 'app',
    user_language: 'en-US',
  });
  await frame.getByTestId('login-button').click();
  await expect(frame.getByLabel('Email')).toBeVisible();
  await expect(signUp).toHaveCount(0);
  await app.see('WebviewButtonClose').click();
  await expect(app.seeText('PreSignInLogin')).toBeVisible();
});

test('A page whose site dropped the session signs the member out', async ({
  app,
  backend,
  page,
}) => {
  await start(app);
  await signIn(app);
  await show(app, { url: `${backend.origin}/site/test` });
  await page.frameLocator('iframe').getByText('Drop the session').click();
  const { origin } = await backend.event('logged_out');
  expect(origin).toBe('eventsFromCookies.logoutUserIfNeeded');
  await expect(app.seeText('PreSignInLogin')).toBeVisible();
});

test('On a phone a page tells how far it is scrolled', async ({ app, page }) => {
  const hears = await openOnPhone(app, '/test', patchPostMessageJsCode);
  await page.evaluate(() => window.scrollTo(0, 120));
  await hears('{"event":"onScroll","data":120}');
  await page.evaluate(() => window.scrollTo(0, 0));
  await hears('{"event":"onScroll","data":0}');
  await page.evaluate(() => {
    document.body.style.overflow = 'hidden';
    window.dispatchEvent(new Event('scroll'));
  });
  await hears('{"event":"onScroll","data":1}');
});

test('On a phone the sign-up page leads to the login', async ({ app, page }) => {
  const path = '/sign-up/company-search/?origin=mobile_app&user_country=us';
  const hears = await openOnPhone(app, path, signupMessages);
  await page.getByTestId('login-button').click();
  await hears('{"event":"openLogin"}');
});

test.describe(() => {
  test.use({ geolocation: { latitude: 53.34, longitude: -6.26 }, permissions: ['geolocation'] });

  test('A hostile page can do nothing but scroll', async ({ app, backend, page }) => {
    await start(app);
    await signIn(app);
    const popups: string[] = [];
    page.on('popup', (popup) => popups.push(popup.url()));
    const before = await page.evaluate(() => window.screenUnderTest.store.getState());
    await show(app, { url: `${foreign(backend.origin)}/hostile`, transition: 'modal' });
    const frame = page.frameLocator('iframe');
    await expect(frame.getByText('The app’s page cannot be read.')).toBeVisible();
    const tries = frame.getByText(/localhost:\d+\/control\/reset: /);
    await expect(tries.first()).toBeVisible();
    // Banners show after 50 ms, and events are sent once a second.
    await page.waitForTimeout(1500);

    const after = await page.evaluate(() => window.screenUnderTest.store.getState());
    expect(after, 'the state is as it was').toEqual(before);
    expect(popups).toEqual([]);
    await expect(frame.getByText('The app answered')).toHaveCount(0);
    await expect(frame.getByText(/: 200$/), 'no service answers it').toHaveCount(0);
    const names = (await backend.log('event')).map(({ name }) => name);
    for (const name of ['hostile_event', 'logged_out', 'post_message_logout', 'country_changed']) {
      expect(!names.includes(name), name).toBeTruthy();
    }
    const address = await page.locator('iframe').getAttribute('src');
    expect(address, 'it does not learn the place').toBe(`${foreign(backend.origin)}/hostile`);
    await app.see('WebviewButtonClose').click();
    await expect(app.seeText('Claim')).toBeVisible();
  });
});

test('Without a connection the page says so, can be left, and loads when it is back', async ({
  app,
  backend,
  page,
}) => {
  await start(app);
  await page.context().setOffline(true);
  await show(app, { url: `${backend.origin}/site/help` });
  await app.press(/^Back/);
  await expect(app.see('error_screen_network')).toHaveCount(0);
  await show(app, { url: `${backend.origin}/site/help`, transition: 'modal' });
  await expect(app.see('error_screen_network')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.frameLocator('iframe').getByText('How can we help')).toBeVisible();
  expect((await page.locator('iframe').getAttribute('src')) ?? '').toMatch(/lastRefresh=\d+/);
});
