/*
 * Walks the ways into the app, from the first stories through signing in or up to signing out,
 * including those that are broken off or fail. Faults on the backend play the part of services
 * that are down or refuse. Many tests reload the page at the end, because what was reached must
 * also hold at the next start. Logs and events tell what the screen cannot, such as how often a
 * token was asked for.
 */
import { expect, fillIn, type LogEntry, signInOnPage, test, until } from '../../support';

/**
 * Counts the token requests of one grant type, so that a sign-in can be told from other requests
 * for tokens.
 */
const tokenRequests = (entries: readonly LogEntry[], wanted: string) =>
  entries.filter(({ grant }) => grant === wanted).length;

test.describe(() => {
  // Without permissions the stories include the pages about places near you and about never
  // missing a thing. Where the permissions are left alone, as in the test on focus below, the
  // third story already ends with the button to get started.
  test.use({ permissions: [] });

  test('A first start tells its stories once', async ({ app, backend, page }) => {
    const pause = page.getByRole('button', { name: 'Pause the stories' });
    await app.open();
    await expect(pause).toBeVisible();
    for (const text of ['One membership', 'Your pace', 'No strings', 'near you?', 'Never miss']) {
      await expect(app.seeText(text)).toBeVisible();
      await app.see('walkthrough-next').click();
      // Whoever turns the pages reads at their own pace.
      await expect(pause).toBeHidden();
    }
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    // The reload may come only after the app has reported the stories as saved, or they could be
    // told again.
    await backend.event('walkthrough_saved');
    expect(await backend.log('graphql'), 'nobody asked for a member yet').toEqual([]);
    await page.reload();
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    await expect(app.see('walkthrough-next')).toHaveCount(0);
  });
});

test('The app opens with every outside service down', async ({ app, backend }) => {
  const down = ['/remote-config', '/texts', '/collect', '/experiments', '/cookies'];
  // Drops the connection instead of answering with an error, so the app gets no response at all
  // from these services.
  for (const match of down) await backend.fault({ match, drop: true, times: 0 });
  await app.open();
  await app.passWalkthrough();
  await expect(app.see('pre-sign-in-explore')).toBeVisible();
});

test('A subscriber signs in and stays signed in', async ({ app, backend, page }) => {
  await signInOnPage(app, 'sub');
  await expect(app.seeText('Ready to check in?')).toBeVisible();
  for (const tab of ['Check-in', 'Explore', 'Profile'])
    await expect(app.seeText(tab)).toBeVisible();
  await backend.event('logged_in');
  // One sign-in must redeem exactly one code. A second request would mean that the answer was
  // handled twice.
  expect(tokenRequests(await backend.log('token'), 'authorization_code')).toBe(1);
  await page.reload();
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});

test('Signing in through the in-app browser can be given up', async ({ app, backend, page }) => {
  await backend.flags({ enable_in_app_browser_signin: 'true' });
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  // Closing the page must leave the button usable, which the second press proves by signing in.
  await page.getByRole('button', { name: 'Close' }).click();
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, 'sub');
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});

test('A member signs in although the app was ended behind the page in the browser', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({ enable_in_app_browser_signin: 'true' });
  await app.open();
  await app.passWalkthrough();
  // The listener stands before the press, since the request follows it directly. Its address is
  // needed to make an answer that belongs to this very sign-in.
  const asked = page.waitForRequest(/openid-connect\/auth\?/);
  await app.see('pre-sign-in-sign-in').click();
  const answer = await backend.signInLink('sub', (await asked).url());
  // Ends the app while the sign-in is open. The answer then reaches a fresh start, which must
  // still know what it had asked for.
  await page.goto('about:blank');
  await app.open(answer);
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});

test('A browser whose storage is full lets the member in', async ({ app, page }) => {
  await app.open();
  await app.passWalkthrough();
  await page.evaluate(() => {
    // Fills the storage with ever smaller entries: 4,194,304 characters first, then half of that,
    // down to a single one. Large entries alone would leave a gap in which the app could still
    // write.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        // The loop has no end of its own. It stops when setItem throws because the entry no longer
        // fits.
        for (let index = 0; ; index += 1) {
          localStorage.setItem(`full ${size} ${index}`, 'x'.repeat(size));
        }
      } catch {
        // The storage is full for entries of this size.
      }
    }
  });
  await app.signInAs('sub');
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});

test('Stories that come by themselves leave the focus where it is', async ({ app, page }) => {
  // The stories turn by a timer, which runFor can move on only if the clock was replaced before
  // the app opened.
  await page.clock.install();
  await app.open();
  const next = app.see('walkthrough-next');
  await expect(page.getByRole('button', { name: 'Pause the stories' })).toBeVisible();
  await next.focus();
  for (const title of ['Your pace', 'No strings']) {
    // Six seconds are enough for one story to give way to the next, and each round expects exactly
    // the following title.
    await page.clock.runFor(6000);
    await expect(app.seeText(title)).toBeVisible();
  }
  await expect(next).toHaveText('Get started');
  // The button has changed its text along the way but must still be the element that holds the
  // focus.
  await expect(next).toBeFocused();
});

test('Signing up can be given up', async ({ app, page }) => {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-up').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Close' }).click();
  await expect(app.see('pre-sign-in-sign-up')).toBeVisible();
});

test('A sign-up is wrong only once it was tried, and goes on at the first gap', async ({
  app,
  page,
}) => {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-up').click();
  const frame = page.locator('iframe').last().contentFrame();
  await frame.getByRole('link', { name: /^Harbour Rail/ }).click();
  await frame.getByLabel('First name').fill('Lea');
  // Fields that are still empty must not be marked as wrong before the first attempt to send the
  // form.
  await expect(frame.locator(':invalid')).toHaveCount(0);
  await frame.getByLabel('Email').fill('lea');
  await frame.getByRole('button', { name: 'Create my account' }).click();
  // Two fields are wrong by now: the last name is empty and the email has no domain. The focus
  // must go to the first of them.
  await expect(frame.getByLabel('Last name')).toBeFocused();
});

test('A wrong password is said on the page and loses nothing', async ({ app, page }) => {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, 'sub', 'guess');
  const frame = page.frameLocator('iframe[src*="openid-connect/auth"]');
  await expect(frame.getByText('don’t match')).toBeVisible();
  await expect(frame.getByRole('button', { name: 'Log in' })).toBeFocused();
  // The email survives the failed attempt, so only the password has to be typed again.
  expect(await frame.getByLabel('Email').inputValue()).toBe('sub@kestova.test');
  await frame.getByLabel('Password').fill('kestova');
  await frame.getByRole('button', { name: 'Log in' }).click();
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});

// The two failures strike at different points: the first refuses the code itself, the second lets
// the tokens through and fails on the profile. Both must end in the same message, the same logout
// origin and the same start screen.
for (const [reason, match, answer] of [
  ['the identity server refuses the code', '/openid-connect/token', { status: 400 }],
  ['the member’s profile cannot be had', 'userProvider', { status: 500 }],
] as const) {
  test(`Signing in fails cleanly when ${reason}`, async ({ app, backend, page }) => {
    await backend.fault({ match, ...answer, times: 0 });
    await signInOnPage(app, 'sub');
    await expect(app.seeText('Something went wrong')).toBeVisible();
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    const { origin } = await backend.event('logged_out');
    expect(origin).toBe('deeplink.keycloak.handleLoginError');
    // A failed sign-in must leave nothing behind that the next start would take for a signed-in
    // member.
    await page.reload();
    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  });
}

test('One member signs out, another signs in and sees nothing of the first', async ({
  app,
  backend,
  page,
}) => {
  await signInOnPage(app, 'sub');
  await expect(app.seeText('Ready to check in?')).toBeVisible();
  // The server refuses the sign-out, and the app must still let the member go on its own side.
  await backend.fault({ match: '/openid-connect/logout', status: 500, times: 0 });
  await app.follow('vantora://settings');
  await app.see('settings-sign-out').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  const { origin } = await backend.event('logged_out');
  expect(origin).toBe('mirel.header.onLogoutUser');
  // The spread copies all entries of the storage into a plain object, so one search covers every
  // key and value for the first member's email.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept).not.toMatch(/sub@kestova/);
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, 'mem');
  // The log also holds the views of the first member, so the test looks for the plans, the first
  // screen of a member without one.
  await until('the plans of the second member', async () => {
    const entries = await backend.log('view');
    return entries.some(({ name }) => name === 'FindAPlan');
  });
});
