/*
 * Follows links into the app and checks where they lead: to a sign-up page, to another page of the
 * service, or nowhere. Sign-up links are tried on the service's own domain, redirects through the
 * app's own scheme. A journey sets its flags and member claims before the app opens, then follows
 * a link and waits for a frame, a screen or an analytics event.
 */
import assert from 'node:assert/strict';
import type { Journey, Stage } from '../stage';
import { fillIn, passWalkthrough, screen, signIn } from '../steps';

/**
 * Matches a part of the frame's address, so callers can leave out the host, and waits until that
 * frame is visible.
 */
const framed = ({ page }: Stage, address: string) =>
  page.locator(`iframe[src*="${address}"]`).waitFor();

/** Web links open the app only under the service's own domain. */
const siteOf = ({ origin }: Stage) => `${origin.replace(/\/\/[^:]+/, '//kestova.localhost')}/site`;

/**
 * siteOf swaps the host and keeps the port, as its pattern stops at the colon. Resolving "/"
 * against the result drops /site and leaves the app's own root.
 */
async function openOwnDomain(stage: Stage) {
  await stage.page.goto(new URL('/', siteOf(stage)).href);
  await passWalkthrough(stage);
}

export default [
  {
    name: 'A sign-up link leads a newcomer from signing up to signing in',
    async run(stage) {
      await stage.flags({ signup_app_webview: 'true' });
      await openOwnDomain(stage);
      await stage.follow(`${siteOf(stage)}/sign-up/link/?token=a`);
      await framed(stage, '/site/sign-up/?token=a&origin=mobile_app');
      await stage.follow('vantora://mirel_sign_up_end');
      await framed(stage, 'openid-connect/auth');
      const told = JSON.stringify(await stage.log('event'));
      // The whole event log is searched as one text, so the token is found in whatever field it
      // might sit.
      assert.doesNotMatch(told, /token=a\b/, 'analytics must not learn the token');
    },
  },
  {
    name: 'A sign-up link for family signs the member out first, any other does nothing',
    async run(stage) {
      await openOwnDomain(stage);
      await stage.see('pre-sign-in-sign-in').click();
      await fillIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      await stage.follow(`${siteOf(stage)}/sign-up/link/?token=a`);
      // A link that does nothing gives no sign to wait for, so the app gets a second in which it
      // could wrongly react.
      await stage.page.waitForTimeout(1000);
      await screen(stage, 'Attendance');
      await stage.follow(`${siteOf(stage)}/sign-up/family-member?token=b`);
      await framed(stage, '/site/sign-up/family-member/?token=b&origin=mobile_app');
      // The origin shows that the link caused the sign-out.
      const { origin } = await stage.event('logged_out');
      assert.equal(origin, 'signup.family-member.deeplink.logout');
    },
  },
  {
    name: 'A link that leads on to a page goes to the service’s own pages only',
    async run(stage) {
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      const redirect = (url: string) => stage.follow(`vantora://redirect/?redirect_url=${url}`);
      await redirect('https://elsewhere.test/x');
      await stage.page.waitForTimeout(1000);
      await screen(stage, 'Attendance');
      await redirect('https://www.kestova.test/x');
      await screen(stage, 'Webview');
    },
  },
  {
    name: 'A member who was away for long starts where there is something new',
    async run(stage) {
      // 30 days in milliseconds, 2,592,000,000, before now.
      const longAgo = new Date(Date.now() - 30 * 24 * 3600 * 1000).toISOString();
      await stage.member('sub', { claims: { last_checkin_at: longAgo } });
      await stage.flags({ enable_explore_as_initial_page: 'true' });
      await signIn(stage, 'sub');
      await stage.event('user_is_inactive');
      await stage.see('TabContainer').waitFor();
      // The first start after signing in just has to reach the tabs; Explore is expected from the
      // next start.
      await stage.page.reload();
      await screen(stage, 'Explore');
    },
  },
] satisfies Journey[];
