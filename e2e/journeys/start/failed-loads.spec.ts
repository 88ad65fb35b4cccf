/*
 * Breaks the loading of the app at different points and checks that the failure is reported, that
 * a way back or another try is offered, and that the app recovers. Faults are planted in three
 * places: scripts injected into the page, routes that intercept its files, and faults set on the
 * backend. The settings serve as the screen loaded later, so those journeys sign in first and
 * break its code or texts afterwards. Routes are removed either midway, to let a retry succeed, or
 * after the test.
 */
import type { Route } from '@playwright/test';
import { type App, expect, onFileWith, test, until } from '../../support';

const SETTINGS_CODE = 'settings-sign-out';
const SETTINGS_TEXTS = '"logout.button":';

/**
 * Looks for the words anywhere in the error log written as JSON, where quotes are escaped, so the
 * words should hold none.
 */
const reportWith = ({ backend }: App, words: string) =>
  until(`a report of "${words}"`, async () =>
    JSON.stringify(await backend.log('error')).includes(words),
  );

test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

test('An error in the first moments of the start is reported', async ({
  app,
  page,
  pageErrors,
}) => {
  // An init script runs before the page's own scripts, so the listener is in place from the start.
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () => {
      throw new Error('Too early');
    }),
  );
  await app.open();
  await reportWith(app, 'Too early');
  // The error was intended, so it is taken out of the collected page errors. Setting the length
  // empties the fixture's own array instead of replacing it.
  pageErrors.length = 0;
});

test('A module that throws as the app loads is reported, and the start can be tried again', async ({
  app,
  page,
  pageErrors,
}) => {
  // Makes a library throw while it loads: this is the first global that it reads.
  await page.addInitScript(() => {
    Object.defineProperty(window, '__REACT_DEVTOOLS_GLOBAL_HOOK__', {
      get() {
        throw new Error('Bad module');
      },
    });
  });
  await app.open();
  await reportWith(app, 'Bad module');
  await expect(app.seeText('Something went wrong')).toBeVisible();
  // The wait begins before the press, as a quick reload could otherwise finish unseen. The init
  // script runs again on the new page and the module throws again, so just the load is awaited.
  const again = page.waitForEvent('load');
  await app.press('Try again');
  await again;
  pageErrors.length = 0;
});

// An undefined answer means that the request is aborted instead of fulfilled.
for (const [fault, answer] of [
  ['is gone', { status: 404 }],
  ['breaks off', undefined],
] as const) {
  test(`A file of the start ${fault}: the start can be tried again`, async ({ app, page }) => {
    const lose = (route: Route) => (answer ? route.fulfill(answer) : route.abort());
    // Just one request is lost, so the second try gets the real file.
    await page.route('**/static/js/index.*.js', lose, { times: 1 });
    await app.open();
    await app.press('Try again');
    await expect(app.see('walkthrough-skip')).toBeVisible();
  });
}

test.describe('A member opens the settings', () => {
  test.beforeEach(async ({ app }) => {
    await app.signIn('sub');
    await expect(app.see('TabContainer')).toBeVisible();
  });

  test('offline: there is a way back, and the settings come later', async ({ app, context }) => {
    await context.setOffline(true);
    await app.follow('vantora://settings');
    await expect(app.see('error_screen_network')).toBeVisible();
    await app.press('Back to the previous screen');
    await expect(app.see('TabContainer')).toBeVisible();
    // The second failure shows that the first one left the screen able to be opened again.
    await app.follow('vantora://settings');
    await expect(app.see('error_screen_network')).toBeVisible();
    // Once the connection is back the app tries again by itself.
    await context.setOffline(false);
    await expect(app.see(SETTINGS_CODE)).toBeVisible();
  });

  test('whose code never arrives: there is a way back, and another try', async ({ app, page }) => {
    // The handler neither answers nor aborts, so the request stays open and the app has to give up
    // by itself. That explains the long timeout below.
    await onFileWith(page, SETTINGS_CODE, () => {});
    await app.follow('vantora://settings');
    await expect(app.see('error_screen_network')).toBeVisible({ timeout: 40_000 });
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await app.press('Try again');
    await expect(app.see(SETTINGS_CODE)).toBeVisible();
  });

  test('whose code throws: it is reported, and nobody is called offline', async ({ app, page }) => {
    // The lookahead leaves the matched call in place: "{r.d(t," becomes "{throw new Error("Bad
    // screen");r.d(t,". Replacing all matches breaks the file whichever of its modules runs first.
    await onFileWith(page, SETTINGS_CODE, (route, body) =>
      route.fulfill({
        contentType: 'text/javascript',
        // Makes the module throw. Each module of the file begins by declaring its exports.
        body: body.replace(/\{(?=\w\.[dr]\(\w[,)])/g, '{throw new Error("Bad screen");'),
      }),
    );
    await app.follow('vantora://settings');
    await expect(app.see('error_screen_unknown')).toBeVisible();
    await reportWith(app, 'Bad screen');
  });

  test('after a new build: the app loads anew', async ({ app, page, backend }) => {
    await onFileWith(page, SETTINGS_CODE, (route) => route.fulfill({ status: 404 }));
    const nextBuild = '<script defer src="/static/js/index.next.js"></script>';
    // The root now names another start script, as after a new build. This answer is given once, so
    // the next request for the root gets the real page, which the tabs need.
    await page.route(`${backend.origin}/`, (route) => route.fulfill({ body: nextBuild }), {
      times: 1,
    });
    // Listening for the load has to start together with following the link, or the reload could be
    // missed.
    await Promise.all([page.waitForEvent('load'), app.follow('vantora://settings')]);
    await expect(app.see('TabContainer')).toBeVisible();
  });

  test('whose texts fail: no keys show, and the texts come later', async ({
    app,
    page,
    backend,
  }) => {
    // Texts can come from the server and from a file of the app, so both sources are cut off.
    await backend.fault({ match: '/texts', status: 503, times: 0 });
    await onFileWith(page, SETTINGS_TEXTS, (route) => route.abort());
    await app.follow('vantora://settings');
    await app.press('Back to the previous screen');
    await expect(app.see('TabContainer')).toBeVisible();
    await app.follow('vantora://settings');
    await expect(app.see('error_screen_unknown')).toBeVisible();
    // Gives back the file alone; the fault on the server's texts isn't cleared here.
    await page.unrouteAll({ behavior: 'wait' });
    // The browser was never offline in this test, so the event has to be sent by hand.
    await page.evaluate(() => window.dispatchEvent(new Event('online')));
    // The app may recover by itself between two looks, so the button is pressed only while the
    // error screen shows, and the whole block is repeated until the text appears.
    await expect(async () => {
      if (await app.see('error_screen_unknown').isVisible()) await app.press('Try again');
      await expect(app.seeText('Log out')).toBeVisible({ timeout: 1000 });
    }).toPass();
  });

  test('with full storage: the live texts are just not kept', async ({ app, page, backend }) => {
    // Patched after signing in and just for names that begin with "i18n"; other writes reach the
    // original method with their own storage object.
    await page.evaluate(() => {
      const { setItem } = Storage.prototype;
      Storage.prototype.setItem = function (name, text) {
        if (name.startsWith('i18n')) throw new DOMException('Full', 'QuotaExceededError');
        setItem.call(this, name, text);
      };
    });
    await app.follow('vantora://settings');
    await expect(app.seeText('Log out')).toBeVisible();
    expect(await backend.event('i18n')).toMatchObject({ type: 'cache_failed' });
  });
});
