/*
 * Follows one browser through logins that are interrupted, sign-outs that can't be completed at
 * once and tabs that share a session. The tests delay, refuse or hold back answers to stop the app
 * at a chosen moment, then look at three things: the screen, the session cookie and whether the
 * old refresh token still works. signInHalfway sets up the unfinished login that several of them
 * start from. A second tab is a new page in the same context, so it shares cookies and storage
 * with the first.
 */
import type { BrowserContext } from '@playwright/test';
import { type App, expect, holdAnswer, test, until } from '../../support';
import { driveApp } from '../../support/app';

async function signIn(app: App) {
  await app.signIn('sub', 'vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
}

async function sessionOfCookies(context: BrowserContext) {
  // Gives undefined when the cookie is missing, which the tests take as the sign that the session
  // has left the browser.
  const cookie = (await context.cookies()).find(({ name }) => name === 'access_info');
  return cookie && JSON.parse(decodeURIComponent(cookie.value));
}

/** The server refuses to renew a session that has ended with 400. */
async function renewalStatus({ backend, page }: App, refresh_token: string) {
  const answer = await page.request.post(
    `${backend.origin}/identity/auth/realms/master/protocol/openid-connect/token`,
    { form: { grant_type: 'refresh_token', client_id: 'mobile-sso', refresh_token } },
  );
  return answer.status();
}

/**
 * Renewals are logged as token requests too, so the grant is what tells a login from them.
 */
const codesTradedIn = async ({ backend }: App) =>
  (await backend.log('token')).filter(({ grant }) => grant === 'authorization_code').length;

test('A sign-in callback that nobody asked for is ignored', async ({ app, backend }) => {
  await app.open();
  await app.passWalkthrough();
  // Three callbacks come at the wrong time: before a login was asked for, during one but not made
  // from its page, and made from the right page after it was closed. None may trade in a code.
  await app.follow(await backend.signInLink('own'));
  const asked = app.page.waitForRequest(/openid-connect\/auth\?/);
  await app.see('pre-sign-in-sign-in').click();
  const loginPage = (await asked).url();
  await app.follow(await backend.signInLink('own'));
  await app.see('WebviewButtonClose').click();
  await expect(app.see('WebviewButtonClose')).toHaveCount(0);
  await app.follow(await backend.signInLink('own', loginPage));
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  expect(await codesTradedIn(app), 'nobody is signed in by a link').toBe(0);

  // This member's first screen is a page of the identity server.
  await app.signInAs('mem');
  await expect(app.page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await app.follow('vantora://keycloak_authorizer?code=bad');
  await app.follow(await backend.signInLink('own'));
  await app.follow(await backend.signInLink('own', loginPage));
  await app.follow('vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  // The one code is the member's own login; the three links followed since then add nothing.
  expect(await codesTradedIn(app)).toBe(1);
});

test('A login that was given up changes nothing when its answer comes', async ({
  app,
  backend,
}) => {
  await app.open();
  await app.passWalkthrough();
  // Each login is given up at a different point: before a good token answer, before a refusal and
  // before the profile. The delay of 4000 ms leaves time to close it first.
  const answers = [
    { match: '/openid-connect/token', delay: 4000 },
    { match: '/openid-connect/token', delay: 4000, status: 400 },
    { match: 'userProvider', delay: 4000 },
  ];
  for (const answer of answers) {
    await backend.fault(answer);
    const asked = app.page.waitForRequest(/openid-connect\/auth\?/);
    await app.see('pre-sign-in-sign-in').click();
    await app.follow(await backend.signInLink('own', (await asked).url()));
    // An entry without a status is a request that has arrived but is not answered yet. Closing the
    // login before that would test nothing, as there would be no late answer.
    await until('the request', async () => {
      const requests = [...(await backend.log('rest')), ...(await backend.log('graphql'))];
      return requests.some(
        ({ path, operation, status }) =>
          !status && [path, operation].some((name) => String(name).endsWith(answer.match)),
      );
    });
    await app.see('WebviewButtonClose').click();
  }
  await app.signInAs('sub');
  await app.follow('vantora://settings');
  await expect(app.see('settings-sign-out')).toBeVisible();
  // Once each logged request has a status, the delayed answers are in, and the checks below can
  // tell whether one of them disturbed the new session.
  await until('the late answers', async () => {
    const requests = [...(await backend.log('rest')), ...(await backend.log('graphql'))];
    return requests.every(({ status }) => status !== undefined);
  });
  await app.follow('vantora://profile');
  await expect(app.seeText('Nora Lindqvist')).toBeVisible();
  expect(await backend.events('logged_out')).toEqual([]);
});

/** Signs in as far as the profile, which comes once it is released. */
async function signInHalfway(app: App, context: BrowserContext) {
  const { backend, page } = app;
  await app.open();
  await app.passWalkthrough();
  // The hold has to be in place before the login starts, or the profile could slip through.
  const { release } = holdAnswer(page, 'userProvider');
  const asked = page.waitForRequest(/openid-connect\/auth\?/);
  await app.see('pre-sign-in-sign-in').click();
  await app.follow(await backend.signInLink('sub', (await asked).url()));
  // The cookie is already written while the profile is still held back. This is the half-finished
  // state the callers need, and its token lets them check later whether the session was ended.
  const { refresh_token } = await until('the session', () => sessionOfCookies(context));
  await until('the request for the profile', async () =>
    (await backend.operations('userProvider')).at(0),
  );
  return { refresh_token, release };
}

test('A login that the app was closed in leaves no session behind', async ({
  app,
  context,
  page,
}) => {
  const { refresh_token } = await signInHalfway(app, context);
  await page.goto('about:blank');
  // The hold would otherwise also stop the next login, which asks for the profile again. Errors
  // are ignored because the held request belonged to the page that was just left.
  await page.unrouteAll({ behavior: 'ignoreErrors' });

  await app.open();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  await expect.poll(() => sessionOfCookies(context)).toBeUndefined();
  await expect.poll(() => renewalStatus(app, refresh_token)).toBe(400);
  await app.signInAs('sub');
  await expect(app.see('TabContainer')).toBeVisible();
});

// In the first case the second tab shows the sign-in screen before the login goes on, in the
// second the login goes on while that tab is still opening, and in the third the first tab is
// closed and the login can't finish.
for (const [what, end] of [
  ['lets it finish', 'later'],
  ['lets it finish at that moment', 'now'],
  ['ends it once the first is closed', 'never'],
] as const) {
  test(`A second tab opened during a login ${what}`, async ({ app, backend, context, page }) => {
    const { refresh_token, release } = await signInHalfway(app, context);
    const other = driveApp(await context.newPage(), backend);
    // The opening is not awaited yet, so that the release can fall in the middle of it.
    const opening = other.open();
    if (end === 'now') release();
    await opening;
    if (end !== 'now') await expect(other.see('pre-sign-in-sign-in')).toBeVisible();

    if (end === 'never') {
      await page.close();
      await expect.poll(() => sessionOfCookies(context)).toBeUndefined();
      // The request goes through the second tab, because the page of the first is closed.
      return expect.poll(() => renewalStatus(other, refresh_token)).toBe(400);
    }
    release();
    for (const tab of [app, other]) await expect(tab.see('TabContainer')).toBeVisible();
  });
}

test('Whoever signs in after a login that was given up halfway keeps the new cookies', async ({
  app,
  context,
}) => {
  const { refresh_token } = await signInHalfway(app, context);
  await app.see('WebviewButtonClose').click();
  await app.signInAs('own');
  await expect(app.see('TabContainer')).toBeVisible();
  // The old session has to be ended before the cookies are read, since ending it is what could
  // take the new ones along.
  await expect.poll(() => renewalStatus(app, refresh_token)).toBe(400);
  expect(await sessionOfCookies(context)).not.toHaveProperty('refresh_token', refresh_token);
});

test('A login that waits in one tab doesn’t sign out who signs in in another', async ({
  app,
  backend,
  context,
}) => {
  // This login is not released again, so the first tab can get in only by following the second.
  await signInHalfway(app, context);
  const other = driveApp(await context.newPage(), backend);
  await other.open();
  await other.signInAs('own');
  for (const tab of [app, other]) await expect(tab.see('TabContainer')).toBeVisible();
  expect(await backend.events('logged_out')).toEqual([]);
});

test('A member signs in although the cookies can be neither read nor written', async ({
  app,
  backend,
}) => {
  await backend.fault({ match: '/cookies', status: 503, times: 0 });
  await signIn(app);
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
  // Listening starts before the sign-in, as the second tab may reload before signInAs has
  // returned.
  const startsAnew = other.page.waitForEvent('load');
  await app.signInAs('mem');
  await startsAnew;
  // Two views mean that both tabs arrived at the new member's first screen.
  await expect
    .poll(async () => (await backend.log('view')).filter(({ name }) => name === 'FindAPlan'))
    .toHaveLength(2);
});

test('Two tabs renew the session once between them', async ({ app, backend, context }) => {
  await app.setTime(new Date());
  await signIn(app);
  const other = driveApp(await context.newPage(), backend);
  await other.open();
  await expect(other.see('TabContainer')).toBeVisible();

  // The slow answer keeps the first renewal under way while the other tab finds out that it needs
  // one too.
  await backend.fault({ match: '/openid-connect/token', delay: 2000 });
  await app.passMinutes(30);
  // Marks the end of the log, so that answers from before the pause are not counted below.
  const asked = (await backend.log('graphql')).length;
  await Promise.all([app.follow('vantora://profile'), other.see('TabItem2').click()]);
  await until('the answers to both', async () => {
    const later = (await backend.log('graphql')).slice(asked);
    // The second match exists once both tabs have their profile; until then this is undefined and
    // the wait goes on.
    return later.filter(
      ({ operation, status }) => operation === 'profilePerformance' && status === 200,
    )[1];
  });
  const grants = (await backend.log('token')).map(({ grant }) => grant);
  expect(grants.filter((grant) => grant === 'refresh_token')).toHaveLength(1);
});

const forGood = { times: 0 };
/**
 * 600,000 ms is ten minutes, so the answer stays out while the test goes on.
 */
const silent = { ...forGood, delay: 600_000 };

// Where isClosed is set, the app is left and the next start has to finish the sign-out. Without
// it, the open app has to do so once the server answers again.
for (const { what, fault, isClosed } of [
  { what: 'cookies stay unanswered', fault: { match: '/cookies', ...silent }, isClosed: true },
  { what: 'cookies are refused', fault: { match: '/cookies', ...forGood, status: 503 } },
  { what: 'server is silent', fault: { match: '/logout', ...silent }, isClosed: true },
]) {
  test(`A sign-out whose ${what} is finished later`, async ({ app, backend, context, page }) => {
    await signIn(app);
    await backend.fault(fault);
    await app.see('settings-sign-out').click();
    // The event shows that the sign-out has begun, so the page is not left too early.
    if (fault.match === '/logout') await backend.event('logged_out');
    else await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    if (isClosed) await page.goto('about:blank');
    await backend.clearFaults();
    if (isClosed) await app.open();

    await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
    const names = async () => (await context.cookies()).map(({ name }) => name);
    await expect.poll(names).not.toContain('access_info');
  });
}

test('A sign-out without a connection is finished when it is back', async ({ app, context }) => {
  await signIn(app);
  const { refresh_token } = await until('the session', () => sessionOfCookies(context));

  await context.setOffline(true);
  await app.see('settings-sign-out').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  await context.setOffline(false);

  await expect.poll(() => sessionOfCookies(context)).toBeUndefined();
  // The status is asked for once, without polling, so the session must have ended by the time its
  // cookie is gone.
  expect(await renewalStatus(app, refresh_token)).toBe(400);
});

test('A sign-out that is noted too late does not end the next session', async ({
  app,
  backend,
  page,
}) => {
  await signIn(app);
  const note = 'default/COOKIES_LEFT_BY_SIGN_OUT';
  // The note is written by hand during a running session, as if it had come after the new login.
  await page.evaluate((name) => localStorage.setItem(name, 'true'), note);
  await page.reload();
  await expect
    .poll(() => page.evaluate((name) => localStorage.getItem(name), note))
    .not.toBe('true');
  // The requests are read after the note has been dealt with; looking earlier could miss a
  // sign-out still to come.
  const paths = (await backend.log('rest')).map(({ path }) => String(path));
  expect(paths.filter((path) => path.endsWith('/logout'))).toEqual([]);
});
