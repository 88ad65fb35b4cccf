/*
 * Plays journeys through framed web pages on a stage: the sign-in sheet, the sign-up site, and a
 * public page opened by a link. A journey declares the browser context and settings that it needs
 * next to its run function, and journeys that differ only in data are mapped from two tables. For
 * public pages the order counts: the route first, then the sign-in, then the link. What the framed
 * page says about its visitor reveals which session cookies reached it.
 */
import assert from 'node:assert/strict';
import { type Journey, type Stage, until } from '../stage';
import { banner, fillIn, passWalkthrough, signIn } from '../steps';

const site = 'https://www.kestova.test';

/**
 * Links lead to pages of the service at its public address only. Here the local site answers there,
 * and gets the cookies that it would have.
 */
async function servePublicSite({ page, origin }: Stage) {
  // The route belongs to the page and covers whatever is asked under the public address, so it has
  // to exist before the link is followed.
  await page.route(`${site}/**`, async (route) => {
    const { pathname } = new URL(route.request().url());
    const cookies = await page.context().cookies(origin);
    const path = pathname.startsWith('/site/') ? pathname : `/site${pathname}`;
    // Builds a single request header, such as "a=1; b=2", because the request goes on to a
    // different host than the one that the page asked for.
    const cookie = cookies.map(({ name, value }) => `${name}=${value}`).join('; ');
    await route.fulfill({
      response: await route.fetch({ url: origin + path, headers: { cookie } }),
    });
  });
}

/**
 * The link uses the app's own scheme and carries the public address as a parameter, so the app
 * decides whether and how to open it.
 */
const openPublicPage = (stage: Stage) =>
  stage.follow(`vantora://redirect/?redirect_url=${site}/test`);

/**
 * Country and language are what the sign-up address must say for the locale, and without a
 * language the parameter must be absent.
 */
const visitors: { locale: string; country: string; language?: string }[] = [
  { locale: 'en-GB', country: 'uk', language: 'en-GB' },
  { locale: 'ja-JP', country: 'br' },
];

/**
 * The visitor is the text that the page must show: a name if the token could be renewed, and
 * otherwise none.
 */
const answers = [
  { what: 'renewed first', status: 200, visitor: 'Signed in as Nora Lindqvist' },
  { what: 'left alone when it cannot be renewed', status: 500, visitor: 'Not signed in' },
];

export default [
  {
    name: 'The sign-in page opens as a sheet and learns of consent only',
    async run(stage) {
      await stage.open();
      await passWalkthrough(stage);
      // Without this delay the loading line might come and go unseen.
      await stage.fault({ match: '/openid-connect/auth', delay: 500 });
      await stage.see('pre-sign-in-sign-in').click();
      await stage.see('line_loading').waitFor();
      // Logging lags behind the click, so the log is read again until it holds a matching request.
      const [request] = await until('the sign-in page', async () => {
        const requests = await stage.log('rest');
        const found = requests.filter(({ path }) => String(path).endsWith('/openid-connect/auth'));
        return found.length > 0 && found;
      });
      // Strict equality over the whole query: a further parameter, or another value, ends the
      // journey.
      assert.deepEqual(request?.query, {
        client_id: 'mobile-sso',
        response_type: 'code',
        redirect_uri: 'vantora://keycloak_authorizer',
      });
      // The log may give one cookie name or a list of them; both end up as a sorted list. A
      // session cookie among them would fail the check.
      assert.deepEqual([request?.cookies].flat().sort(), [
        'OptanonAlertBoxClosed',
        'OptanonConsent',
        'should_display_cookie_policy',
        'vt_consent_privacy',
      ]);
      // The loading line and the request have been seen by now, so the sheet is open and a count
      // without waiting is enough.
      assert.equal(await stage.see('WebviewButtonGoBack').count(), 0);
      await stage.see('WebviewButtonClose').click();
      await stage.see('pre-sign-in-sign-in').waitFor();
    },
  },
  ...visitors.map(
    ({ locale, country, language }): Journey => ({
      name: `Signing up from ${locale} opens the site of "${country}" and leads to the sign-in`,
      context: { locale },
      async run(stage) {
        await stage.flags({ signup_app_webview: 'true' });
        await stage.open();
        await passWalkthrough(stage);
        await stage.see('pre-sign-in-sign-up').click();
        const signUp = stage.page.locator('iframe[src*="/sign-up/company-search/"]');
        await signUp.waitFor();
        const { searchParams } = new URL((await signUp.getAttribute('src')) ?? '');
        // For en-GB five parameters are expected, for ja-JP four, since spreading undefined adds
        // nothing.
        assert.deepEqual(Object.fromEntries(searchParams), {
          origin: 'mobile_app',
          user_country: country,
          utm_source: 'kestova',
          utm_medium: 'app',
          ...(language && { user_language: language }),
        });
        assert.equal(await stage.see('WebviewButtonClose').count(), 0);
        const company = signUp.contentFrame().getByLabel('Company');
        await company.fill('Harbour');
        await signUp.contentFrame().getByText('Start over').click();
        // The field is emptied by the page in its own time; going on at once could overtake it.
        await until('an empty page', async () => (await company.inputValue()) === '');
        await signUp.contentFrame().getByTestId('login-button').click();
        await fillIn(stage, 'sub');
        await stage.see('TabContainer').waitFor();
        // The tabs can show while a frame still lies over them, so its absence is checked
        // separately.
        assert.equal(await signUp.count(), 0);
      },
    }),
  ),
  {
    name: 'A link shows a page of the service, which speaks to the member',
    context: { locale: 'pt-PT' },
    settings: { DOMAIN: 'kestova.test' },
    async run(stage) {
      await servePublicSite(stage);
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      await openPublicPage(stage);
      const page = stage.page.frameLocator('iframe');
      await page.getByText('Signed in as Nora Lindqvist').waitFor();
      await page.getByRole('button', { name: 'showAlert' }).click();
      await banner(stage, 'Hello').waitFor();
      // The clock starts once the banner is seen, so the time spent on the click doesn't count
      // towards the 1500 ms.
      const shown = Date.now();
      // Without a text, the locator isn't tied to this message, so no other banner may remain
      // either.
      await banner(stage).waitFor({ state: 'detached' });
      assert.ok(Date.now() - shown > 1500, 'there is time to read it');

      const sent = 'Enviámos-te um e-mail para recuperar o teu acesso.';
      await page.getByRole('button', { name: 'resetPasswordSuccess' }).click();
      await banner(stage, sent).waitFor();
      // The page asks for a text that there is none of.
      await page.getByRole('button', { name: 'dismissEarlierUnpauseSuccess' }).click();
      await stage.see('TabContainer').waitFor();
      // The message about the e-mail may still be on screen when the page closes, and it would be
      // counted as the empty banner.
      await banner(stage, sent).waitFor({ state: 'detached' });
      assert.equal(await banner(stage).count(), 0, 'no empty banner follows');
    },
  },
  ...answers.map(
    ({ what, status, visitor }): Journey => ({
      name: `A session that ran out while a page opens is ${what}`,
      settings: { DOMAIN: 'kestova.test' },
      async run(stage) {
        await servePublicSite(stage);
        // The lifetime applies to tokens given out later, hence before the sign-in.
        await stage.member('sub', { accessTokenSeconds: 3 });
        await signIn(stage, 'sub');
        await stage.see('TabContainer').waitFor();
        // As long as the token lives, so one issued before this wait has run out after it.
        await stage.page.waitForTimeout(3000);
        // The renewed token must last while the page opens and the tabs return.
        await stage.member('sub', { accessTokenSeconds: 900 });
        if (status !== 200) {
          // Set after the sign-in, which needs the same endpoint to get its first token.
          await stage.fault({ match: '/openid-connect/token', status, times: 0 });
        }
        await openPublicPage(stage);
        await stage.page.frameLocator('iframe').getByText(visitor).waitFor();
        await stage.see('WebviewButtonClose').click();
        await stage.see('TabContainer').waitFor();
      },
    }),
  ),
] satisfies Journey[];
