/*
 * Follows links around signing up: from a newcomer's link through the sign-up page to the sign-in,
 * or straight into the app with an action token. Pages shown inside the app are recognised by part
 * of their frame's address. Where a link must do nothing, the test waits a second and checks that
 * the screen is still the same.
 */
import { type App, expect, fillIn, test } from '../../support';
import { actionTokenOf } from '../plans/pages';

/**
 * The address needs to be only a part of the frame's source, so it may leave out the host or
 * further parameters.
 */
const framed = ({ page }: App, address: string) =>
  expect(page.locator(`iframe[src*="${address}"]`)).toBeVisible();

const siteOf = ({ backend }: App) => `${backend.origin}/site`;

async function openSignedOut(app: App) {
  await app.open();
  await app.passWalkthrough();
}

test('A sign-up link leads a newcomer from signing up to signing in', async ({ app, backend }) => {
  await backend.flags({ signup_app_webview: 'true' });
  await openSignedOut(app);
  await app.follow(`${siteOf(app)}/sign-up/link/?token=a`);
  // The app turns the link into the address of the page itself: the link part goes, the token
  // stays and the origin is added.
  await framed(app, '/site/sign-up/?token=a&origin=mobile_app');
  await app.follow('vantora://mirel_sign_up_end');
  await framed(app, 'openid-connect/auth');
  const told = JSON.stringify(await backend.log('event'));
  // The word boundary limits the match to this very token. A longer value such as token=abc would
  // not count.
  expect(told, 'analytics must not learn the token').not.toMatch(/token=a\b/);

  // The system may have ended the app behind the sign-up page.
  await app.open('vantora://mirel_sign_up_end');
  await framed(app, 'openid-connect/auth');
});

test('A login that the sign-up page hands over may start the app', async ({
  app,
  backend,
  page,
}) => {
  await openSignedOut(app);
  // Leaves the tab on an empty page while sign-up is open, so the app has to start afresh from the
  // link that comes next.
  const leaveForSignUp = async () => {
    await app.follow(`${siteOf(app)}/sign-up/link/?token=a`);
    await framed(app, '/site/sign-up/');
    await page.goto('about:blank');
  };
  await leaveForSignUp();
  await app.open(await backend.signInLink('own'));
  await framed(app, 'openid-connect/auth');
  await leaveForSignUp();
  const key = await actionTokenOf(page, backend, 'own', 'account_billing_address');
  await app.open(`vantora://keycloak_authorizer?action_token=${key}`);
  await expect(app.see('TabContainer')).toBeVisible();
});

test('A sign-up link for family signs the member out first, any other does nothing', async ({
  app,
  backend,
  page,
}) => {
  await openSignedOut(app);
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, 'sub');
  await expect(app.see('TabContainer')).toBeVisible();
  await app.follow(`${siteOf(app)}/sign-up/link/?token=a`);
  await page.waitForTimeout(1000);
  await backend.screen('Attendance');
  // The slow sign-out leaves four seconds in which the modal can be seen before the sign-up page
  // takes over.
  await backend.fault({ match: '/openid-connect/logout', delay: 4000 });
  await app.follow(`${siteOf(app)}/sign-up/family-member?token=b`);
  await expect(app.see('GlobalModal_Content_View')).toBeVisible();
  await framed(app, '/site/sign-up/family-member/?token=b&origin=mobile_app');
  const { origin } = await backend.event('logged_out');
  expect(origin).toBe('signup.family-member.deeplink.logout');
});

test('A link that leads on to a page goes to the service’s own pages only', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  const redirect = (url: string) => app.follow(`vantora://redirect/?redirect_url=${url}`);
  // A foreign address must leave the member where they are, while the service's own address below
  // opens in a frame.
  await redirect('https://elsewhere.test/x');
  await page.waitForTimeout(1000);
  await backend.screen('Attendance');
  await redirect(`${siteOf(app)}/test`);
  await framed(app, '/site/test');
});

test('After a long absence the app opens on Explore', async ({ app, backend, page }) => {
  const longAgo = new Date(Date.now() - 30 * 24 * 3600 * 1000).toISOString();
  await backend.member('sub', { claims: { last_checkin_at: longAgo } });
  await backend.flags({ enable_explore_as_initial_page: 'true' });
  await app.signIn('sub');
  // The app must have noticed the absence of 30 days before the reload, because Explore is
  // expected only at the next start.
  await backend.event('user_is_inactive');
  await expect(app.see('TabContainer')).toBeVisible();
  await page.reload();
  await backend.screen('Explore');
});
