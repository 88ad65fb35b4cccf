/*
 * Tests the screen that shows the service's pages, and the messages between such a page and the
 * app. Apart from the two journeys on a phone, each starts the app, signs in if it needs a member,
 * shows a page and then acts inside its iframe. The outcome is read from the app's store, the
 * cookies, the screen or the back end's log. Flags must be set before the start, and the sign-in
 * comes before the page that relies on it. The phone journeys leave out the app and run its
 * injected scripts on the bare page.
 */
import assert from 'node:assert/strict';
import {
  patchPostMessageJsCode,
  signupMessages,
} from '../../src/components/web-view/injected-scripts';
import { type Journey, type Stage, until } from '../stage';
import { read, show, signIn, start } from './screen-under-test';

/**
 * The title is compared as a whole, so an earlier alert that is still in the store does not count
 * for the next one.
 */
const alerts = (stage: Stage, title: string) =>
  until(`the alert "${title}"`, async () => (await read(stage, 'customAlert', 'title')) === title);

/** Under another name of this machine the local site is a stranger to the app. */
const foreign = (origin: string) => origin.replace('localhost', '127.0.0.1');

/** Opens a page as the web view of a phone would, and gathers what it tells the app. */
async function openOnPhone({ page, origin }: Stage, path: string, script: string) {
  const heard: string[] = [];
  // Must precede the next step, whose script reads `window.hear` in the page.
  await page.exposeFunction('hear', (text: string) => heard.push(text));
  // Runs before the page's own scripts on each load, so the bridge is there from the start, as in
  // a phone's web view.
  await page.addInitScript('window.ReactNativeWebView = { postMessage: window.hear }');
  await page.goto(`${origin}/site${path}`);
  await page.evaluate(script);
  // Messages cross from the page to Node with a delay, so the list is asked repeatedly. An entry
  // must equal the text in full.
  return (text: string) => until(text, async () => heard.includes(text));
}

export default [
  {
    name: 'A member signs in on the login page inside the app',
    async run(stage) {
      await start(stage);
      await signIn(stage);
      assert.equal(await read(stage, 'user', 'isLogged'), true);
      // Read after the store says that the member is logged in, so the exchange is over by then.
      const tokens = await stage.log('token');
      assert.equal(tokens.length, 1, 'one code is exchanged once');
      await show(stage, { url: `${stage.origin}/site/test` });
      await stage.page.frameLocator('iframe').getByText('Signed in as Nora Lindqvist').waitFor();
    },
  },
  {
    name: 'A page for members waits for one',
    async run(stage) {
      await start(stage);
      await show(stage, { url: `${stage.origin}/site/test`, needAuth: true });
      // Waits until the cookies are set. Without this the missing iframe would prove little, as
      // the screen might not have got that far.
      await until('the cookies', async () => (await stage.page.context().cookies()).length >= 4);
      await stage.see('line_loading').waitFor();
      assert.equal(await stage.page.locator('iframe').count(), 0);
    },
  },
  {
    name: 'A page of the service drives the app',
    context: { geolocation: { latitude: 53.34, longitude: -6.26 }, permissions: [] },
    async run(stage) {
      await start(stage);
      await signIn(stage);
      await show(stage, { url: `${stage.origin}/site/test`, transition: 'modal' });
      const page = stage.page.frameLocator('iframe');
      // Names must match in full, so that one button is not taken for another whose name contains
      // it.
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

      await press('showAlert');
      await alerts(stage, 'Hello');
      await press('firebaseEvent');
      assert.deepEqual(await stage.event('x'), { a: 1 });
      await press('resetPasswordSuccess');
      await alerts(stage, 'Check your email for information on how to reset your account.');
      await press('Queue an alert');
      await alerts(stage, 'Queued');

      // The context has a position but grants no permission, so the page must get the refusal in
      // the words of Android.
      await press('getGeolocation');
      await page
        .getByText('"message":"Permission android.permission.ACCESS_FINE_LOCATION denied"')
        .waitFor();

      await press('changeCountry');
      await stage.event('country_changed');
      // The event comes first, but the page depends on the cookie, so the test waits for the new
      // country there too.
      await until('the page in its new country', async () =>
        (await stage.page.context().cookies()).some(
          ({ name, value }) => name === 'country' && value === 'Argentina',
        ),
      );
      // Shows that the page has come back with the member still signed in.
      await page.getByText('Signed in as').waitFor();
      await press('openInternal');
      // Chosen by its address, to tell the help page from the page that opened it.
      await stage.page.frameLocator('iframe[src*="/help"]').getByText('How can we help').waitFor();
      await stage.see('WebviewButtonClose').click();
      await press('dismissModal');
      await stage.seeText('Claim').waitFor();
    },
  },
  {
    name: 'Whoever blocked their place is told where to unblock it',
    context: { locale: 'es-AR' },
    async run(stage) {
      await start(stage);
      // A browser's own refusal counts as one that can be asked about again.
      await stage.page.evaluate(() => {
        const { permissions } = window.seams;
        // Replaces the check before the page is shown. For each type asked about it answers
        // 'blocked', so ['a'] gives { a: 'blocked' }.
        permissions.checkMultiple = async (types) =>
          Object.fromEntries(types.map((type) => [type, 'blocked']));
      });
      await show(stage, { url: `${stage.origin}/site/test` });
      const page = stage.page.frameLocator('iframe');
      await page.getByRole('button', { name: 'getGeolocation' }).click();
      const alert = stage.page.getByRole('alertdialog', { name: 'Compartir mi ubicación' });
      await alert
        .getByText('Para activar tu ubicación ve a Ajustes -> Kestova -> Ubicación')
        .waitFor();
      // A click beside the alert must not dismiss it. The button pressed next would otherwise be
      // gone.
      await stage.page.mouse.click(10, 10);
      await alert.getByRole('button').getByText('Cancelar').click();
      await alert.waitFor({ state: 'detached' });
    },
  },
  {
    name: 'Signing up and signing in lead to each other',
    async run(stage) {
      await stage.flags({ signup_app_webview: 'true' });
      await start(stage);
      await show(stage, { url: `${stage.origin}/site/test`, transition: 'modal' });
      const page = stage.page.frameLocator('iframe');
      await page.getByRole('button', { name: 'openSignup' }).click();
      const signUp = stage.page.locator('iframe[src*="/sign-up/company-search/"]');
      await signUp.waitFor();
      // The address is taken apart, so the comparison covers the full set of parameters but not
      // their order.
      const { searchParams } = new URL((await signUp.getAttribute('src')) ?? '');
      assert.deepEqual(Object.fromEntries(searchParams), {
        origin: 'mobile_app',
        user_country: 'us',
        utm_source: 'kestova',
        utm_medium: 'app',
        user_language: 'en-US',
      });
      // The locator looks for the iframe anew at each use. It now means the sign-up page, and on
      // the next line the login page that took its place.
      await page.getByTestId('login-button').click();
      await page.getByLabel('E-mail').waitFor();
      assert.equal(await signUp.count(), 0);
      await stage.see('WebviewButtonClose').click();
      await stage.seeText('PreSignInLogin').waitFor();
    },
  },
  {
    name: 'A page whose site dropped the session signs the member out',
    async run(stage) {
      await start(stage);
      await signIn(stage);
      await show(stage, { url: `${stage.origin}/site/test` });
      await stage.page.frameLocator('iframe').getByText('Drop the session').click();
      // The origin tells which path signed the member out: the one that watches the cookies, not a
      // message from the page.
      const { origin } = await stage.event('logged_out');
      assert.equal(origin, 'eventsFromCookies.logoutUserIfNeeded');
      await stage.seeText('PreSignInLogin').waitFor();
    },
  },
  {
    name: 'On a phone a page tells how far it is scrolled',
    async run(stage) {
      const hears = await openOnPhone(stage, '/test', patchPostMessageJsCode);
      await stage.page.evaluate(() => window.scrollTo(0, 120));
      await hears('{"event":"onScroll","data":120}');
      await stage.page.evaluate(() => window.scrollTo(0, 0));
      await hears('{"event":"onScroll","data":0}');
      // The position is still 0 here, but with overflow hidden the script reports 1. The event is
      // sent by hand because nothing moves.
      await stage.page.evaluate(() => {
        document.body.style.overflow = 'hidden';
        window.dispatchEvent(new Event('scroll'));
      });
      await hears('{"event":"onScroll","data":1}');
    },
  },
  {
    name: 'On a phone the sign-up page leads to the login',
    async run(stage) {
      const path = '/sign-up/company-search/?origin=mobile_app&user_country=us';
      // The script is put in once the page has loaded, so its login button exists when the script
      // runs.
      const hears = await openOnPhone(stage, path, signupMessages);
      await stage.page.getByTestId('login-button').click();
      await hears('{"event":"openLogin"}');
    },
  },
  {
    name: 'A hostile page can do nothing but scroll',
    context: { geolocation: { latitude: 53.34, longitude: -6.26 }, permissions: ['geolocation'] },
    // The place is granted in this context, so the page's failure to learn it cannot be due to a
    // missing permission.
    async run(stage) {
      await start(stage);
      await signIn(stage);
      const popups: string[] = [];
      stage.page.on('popup', (popup) => popups.push(popup.url()));
      // Taken after the sign-in and before the page is shown, so that any difference later is the
      // page's doing.
      const before = await stage.page.evaluate(() => window.screenUnderTest.store.getState());
      await show(stage, { url: `${foreign(stage.origin)}/hostile`, transition: 'modal' });
      const page = stage.page.frameLocator('iframe');
      await page.getByText('The app’s page cannot be read.').waitFor();
      // The page writes down the result of each try. Waiting for this one makes sure that it has
      // really tried before the test looks for effects.
      const tries = page.getByText(/localhost:\d+\/control\/reset: /);
      await tries.first().waitFor();
      // Banners come 50 ms late, and what is tracked is sent once a second.
      await stage.page.waitForTimeout(1500);

      const after = await stage.page.evaluate(() => window.screenUnderTest.store.getState());
      assert.deepEqual(after, before, 'the state is as it was');
      assert.deepEqual(popups, []);
      assert.equal(await page.getByText('The app answered').count(), 0);
      assert.equal(await page.getByText(/: 200$/).count(), 0, 'no service answers it');
      const names = (await stage.log('event')).map(({ name }) => name);
      for (const name of [
        'hostile_event',
        'logged_out',
        'post_message_logout',
        'country_changed',
      ]) {
        assert.ok(!names.includes(name), name);
      }
      // The address must be the one that was asked for, with no position added to it.
      const address = await stage.page.locator('iframe').getAttribute('src');
      assert.equal(address, `${foreign(stage.origin)}/hostile`, 'it does not learn the place');
      await stage.see('WebviewButtonClose').click();
      await stage.seeText('Claim').waitFor();
    },
  },
  {
    name: 'Without a connection the page can be tried again',
    async run(stage) {
      await start(stage);
      // Cut only after the start, because the app itself must load first.
      await stage.page.context().setOffline(true);
      await show(stage, { url: `${stage.origin}/site/help`, transition: 'modal' });
      await stage.see('error_screen_network').waitFor();
      await stage.page.context().setOffline(false);
      await stage.page.getByRole('button', { name: 'Try again' }).click();
      await stage.page.frameLocator('iframe').getByText('How can we help').waitFor();
      // The new parameter gives the frame a different address from the failed one, which shows
      // that the page was requested afresh.
      assert.match(
        (await stage.page.locator('iframe').getAttribute('src')) ?? '',
        /lastRefresh=\d+/,
      );
    },
  },
] satisfies Journey[];
