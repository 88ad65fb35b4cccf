/*
 * Drives the web pages that the app shows in frames: signing in, signing up, and a page of the
 * service opened by a link. The app fixture performs the steps, while the backend fixture sets
 * flags, faults and token lifetimes and keeps the request logs that are checked later. Journeys
 * that open a public page first reroute its address with servePublicSite, then sign in, then
 * follow the redirect link. That page names its visitor from the cookies that the route hands on.
 * Cases that differ only in data come from two tables.
 */
import { type App, expect, fillIn, test, until } from '../../support';

const site = 'https://www.kestova.test';

/**
 * Answers requests to the service's public address with the local site, including its cookies,
 * because links lead only there.
 */
async function servePublicSite({ page, backend: { origin } }: App) {
  await page.route(`${site}/**`, async (route) => {
    const { pathname } = new URL(route.request().url());
    // The cookies are read anew for each request, so a session renewed just before the page opens
    // is already in them.
    const cookies = await page.context().cookies(origin);
    // The local site lives under /site, so /test becomes /site/test, while a path such as
    // /site/app.js stays as it is.
    const path = pathname.startsWith('/site/') ? pathname : `/site${pathname}`;
    const cookie = cookies.map(({ name, value }) => `${name}=${value}`).join('; ');
    await route.fulfill({
      response: await route.fetch({ url: origin + path, headers: { cookie } }),
    });
  });
}

// A page may still load a file when the journey ends.
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

/**
 * Needs servePublicSite beforehand, since the address has to be answered by the local site.
 */
const openPublicPage = (app: App) => app.follow(`vantora://redirect/?redirect_url=${site}/test`);

/**
 * A missing language means that the sign-up address must carry no user_language at all.
 */
const visitors: { locale: string; country: string; language?: string }[] = [
  { locale: 'en-GB', country: 'uk', language: 'en-GB' },
  { locale: 'ja-JP', country: 'br' },
];

/**
 * Status 200 stands for a token endpoint left alone; any other status is set as a fault on it.
 */
const answers = [
  { what: 'renewed first', status: 200, visitor: 'Signed in as Nora Lindqvist' },
  { what: 'left alone when it cannot be renewed', status: 500, visitor: 'Not signed in' },
];

test('The sign-in page opens as a sheet and learns of consent only', async ({ app, backend }) => {
  await app.open();
  await app.passWalkthrough();
  // Holds the page back for half a second, or the loading line could be gone before it is looked
  // for.
  await backend.fault({ match: '/openid-connect/auth', delay: 500 });
  await app.see('pre-sign-in-sign-in').click();
  await expect(app.see('line_loading')).toBeVisible();
  // An empty list gives false, which keeps the polling going; the first request found is the one
  // checked below.
  const [request] = await until('the sign-in page', async () => {
    const requests = await backend.log('rest');
    const found = requests.filter(({ path }) => String(path).endsWith('/openid-connect/auth'));
    return found.length > 0 && found;
  });
  // The whole query is compared, so an additional parameter fails the journey too. An S256
  // challenge is a SHA-256 hash of 32 bytes, which makes 43 base64url characters without padding.
  expect(request?.query).toEqual({
    client_id: 'mobile-sso',
    response_type: 'code',
    redirect_uri: 'vantora://keycloak_authorizer',
    state: expect.stringMatching(/^.{36}$/),
    code_challenge: expect.stringMatching(/^[\w-]{43}$/),
    code_challenge_method: 'S256',
  });
  // Wrapping and flattening gives one list whether the log holds a single name or several, and
  // sorting makes their order irrelevant.
  expect([request?.cookies].flat().sort()).toEqual([
    'OptanonAlertBoxClosed',
    'OptanonConsent',
    'should_display_cookie_policy',
    'vt_consent_privacy',
  ]);
  await expect(app.see('WebviewButtonGoBack')).toHaveCount(0);
  await app.see('WebviewButtonClose').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
});

for (const { locale, country, language } of visitors) {
  test.describe(() => {
    test.use({ locale, permissions: [] });

    test(`Signing up from ${locale} opens the site of "${country}" and leads to the sign-in`, async ({
      app,
      backend,
      page,
    }) => {
      await backend.flags({ signup_app_webview: 'true' });
      await app.open();
      await app.passWalkthrough();
      await app.see('pre-sign-in-sign-up').click();
      const signUp = page.locator('iframe[src*="/sign-up/company-search/"]');
      await expect(signUp).toBeVisible();
      const { searchParams } = new URL((await signUp.getAttribute('src')) ?? '');
      // Spreading an undefined language adds no key, so for ja-JP an unexpected user_language in
      // the address fails the comparison.
      expect(Object.fromEntries(searchParams)).toEqual({
        origin: 'mobile_app',
        user_country: country,
        utm_source: 'kestova',
        utm_medium: 'app',
        ...(language && { user_language: language }),
      });
      await expect(app.see('WebviewButtonClose')).toHaveCount(0);
      const company = signUp.contentFrame().getByLabel('Company');
      await company.fill('Harbour');
      await signUp.contentFrame().getByText('Start over').click();
      // Starting over takes effect inside the frame with some delay, so the emptied field is
      // awaited before the next click.
      await until('an empty page', async () => (await company.inputValue()) === '');
      await signUp.contentFrame().getByTestId('login-button').click();
      await fillIn(app, 'sub');
      await expect(app.see('TabContainer')).toBeVisible();
      await expect(signUp).toHaveCount(0);
    });
  });
}

test.describe(() => {
  // The public site's host lies under this DOMAIN, and the locale decides the language of the
  // banner text expected below.
  test.use({ locale: 'pt-PT', settings: { DOMAIN: 'kestova.test' } });

  test('A link shows a page of the service, which speaks to the member', async ({ app, page }) => {
    await servePublicSite(app);
    await app.signIn('sub');
    await expect(app.see('TabContainer')).toBeVisible();
    await openPublicPage(app);
    const frame = page.frameLocator('iframe');
    await expect(frame.getByText('Signed in as Nora Lindqvist')).toBeVisible();
    // Taken before the click, so a slow look at the banner can't make its measured time too short.
    const pressed = Date.now();
    await frame.getByRole('button', { name: 'showAlert' }).click();
    await expect(app.banner('Hello')).toBeVisible();
    await expect(app.banner()).toHaveCount(0);
    expect(Date.now() - pressed > 2000, 'there is time to read it').toBeTruthy();

    const sent = 'Enviámos-te um e-mail para recuperar o teu acesso.';
    await frame.getByRole('button', { name: 'resetPasswordSuccess' }).click();
    await expect(app.banner(sent)).toBeVisible();
    // The page asks for a text that doesn't exist.
    await frame.getByRole('button', { name: 'dismissEarlierUnpauseSuccess' }).click();
    await expect(app.see('TabContainer')).toBeVisible();
    // The earlier banner has to go first; after that, a banner of whatever text would be the one
    // for the missing text.
    await expect(app.banner(sent)).toHaveCount(0);
    await expect(app.banner(), 'no empty banner follows').toHaveCount(0);
  });
});

for (const { what, status, visitor } of answers) {
  test.describe(() => {
    test.use({ settings: { DOMAIN: 'kestova.test' } });

    test(`A session that ran out while a page opens is ${what}`, async ({ app, backend, page }) => {
      await servePublicSite(app);
      // Set before signing in, so that the first token already has the short life.
      await backend.member('sub', { accessTokenSeconds: 3 });
      await app.signIn('sub');
      await expect(app.see('button-partner')).toBeVisible();
      // The token expires only after the tab's last request, because each one renews it.
      const questions = async () => (await backend.log('graphql')).length;
      // Two equal counts taken 3 seconds apart mean that no GraphQL request was logged in between,
      // which is as long as the token lives. With 7 before and 8 after, the wait starts over.
      await until('the tab to rest', async () => {
        const before = await questions();
        await page.waitForTimeout(3000);
        return before === (await questions());
      });
      // A token renewed from here on outlasts the rest of the journey. Setting this earlier could
      // have given the tab a long-lived token, and nothing would run out.
      await backend.member('sub', { accessTokenSeconds: 900 });
      if (status !== 200) {
        await backend.fault({ match: '/openid-connect/token', status, times: 0 });
      }
      await openPublicPage(app);
      await expect(page.frameLocator('iframe').getByText(visitor)).toBeVisible();
      // The tab sends requests when it shows again, and a refused renewal would end the session
      // there.
      await backend.clearFaults();
      await app.see('WebviewButtonClose').click();
      await expect(app.see('TabContainer')).toBeVisible();
    });
  });
}
