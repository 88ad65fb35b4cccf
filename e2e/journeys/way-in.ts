/*
 * Walks the ways into the app and out of it: the first start, signing in, giving up, failing,
 * signing out and changing members. Each journey gets a stage, through which it sets faults and
 * flags, acts on the page, and reads the logs of the backend. Faults and flags come before the
 * step that they are to affect. Several journeys reload the page at the end, to check what was
 * kept rather than what is still on screen.
 */
import assert from 'node:assert/strict';
import type { Journey, LogEntry } from '../stage';
import { until } from '../stage';
import { fillIn, passWalkthrough, signIn } from '../steps';

/**
 * The grant tells a first sign-in from other token requests, so a renewal isn't counted as one.
 */
const tokenRequests = (entries: readonly LogEntry[], wanted: string) =>
  entries.filter(({ grant }) => grant === wanted).length;

export default [
  {
    name: 'A first start tells its stories once',
    async run(stage) {
      await stage.open();
      // The same button leads on from each story, so the text is awaited before the click;
      // otherwise two clicks could fall on one story.
      for (const text of ['One membership', 'Your pace', 'No strings', 'near you?', 'Never miss']) {
        await stage.seeText(text).waitFor();
        await stage.see('walkthrough-next').click();
      }
      await stage.see('pre-sign-in-sign-in').waitFor();
      // Reloading before the walkthrough is saved could bring the stories back.
      await stage.event('walkthrough_saved');
      assert.deepEqual(await stage.log('graphql'), [], 'nobody asked for a member yet');
      await stage.page.reload();
      await stage.see('pre-sign-in-sign-in').waitFor();
      // A count doesn't wait, so it means something only once the sign-in button has shown.
      assert.equal(await stage.see('walkthrough-next').count(), 0);
    },
  },
  {
    name: 'The app opens with every outside service down',
    async run(stage) {
      const down = ['/remote-config', '/texts', '/collect', '/experiments', '/cookies'];
      // Set before the app opens, so that the requests of the start already fail.
      for (const match of down) await stage.fault({ match, drop: true, times: 0 });
      await stage.open();
      await passWalkthrough(stage);
      await stage.see('pre-sign-in-explore').waitFor();
    },
  },
  {
    name: 'A subscriber signs in and stays signed in',
    async run(stage) {
      await signIn(stage, 'sub');
      await stage.seeText('Ready to check in?').waitFor();
      for (const tab of ['Check-in', 'Explore', 'Profile']) await stage.seeText(tab).waitFor();
      await stage.event('logged_in');
      // Exactly one code may be exchanged; a second exchange would mean that the sign-in ran
      // twice.
      assert.equal(tokenRequests(await stage.log('token'), 'authorization_code'), 1);
      await stage.page.reload();
      await stage.seeText('Ready to check in?').waitFor();
    },
  },
  {
    name: 'Signing in through the in-app browser can be given up',
    async run(stage) {
      await stage.flags({ enable_in_app_browser_signin: 'true' });
      await stage.open();
      await passWalkthrough(stage);
      await stage.see('pre-sign-in-sign-in').click();
      // The button is looked for on the app's page itself, whereas the sign-up journey below finds
      // its own inside the frame.
      await stage.page.getByRole('button', { name: 'Close' }).click();
      await stage.see('pre-sign-in-sign-in').click();
      await fillIn(stage, 'sub');
      await stage.seeText('Ready to check in?').waitFor();
    },
  },
  {
    name: 'Signing up can be given up',
    async run(stage) {
      await stage.open();
      await passWalkthrough(stage);
      await stage.see('pre-sign-in-sign-up').click();
      await stage.page.frameLocator('iframe').getByRole('button', { name: 'Close' }).click();
      await stage.see('pre-sign-in-sign-up').waitFor();
    },
  },
  {
    name: 'A wrong password is said on the page and loses nothing',
    async run(stage) {
      await stage.open();
      await passWalkthrough(stage);
      await stage.see('pre-sign-in-sign-in').click();
      // The third argument replaces the password that fillIn would otherwise type.
      await fillIn(stage, 'sub', 'guess');
      const page = stage.page.frameLocator('iframe[src*="openid-connect/auth"]');
      await page.getByText('do not go together').waitFor();
      assert.equal(await page.getByLabel('E-mail').inputValue(), 'sub@kestova.test');
      // Just the password is typed again, since the e-mail must have survived the refusal.
      await page.getByLabel('Password').fill('kestova');
      await page.getByRole('button', { name: 'Sign in' }).click();
      await stage.seeText('Ready to check in?').waitFor();
    },
  },
  ...(
    [
      ['the identity server refuses the code', '/openid-connect/token', { status: 400 }],
      ['the member’s profile cannot be had', 'userProvider', { status: 500 }],
    ] as const
  ).map(
    ([reason, match, answer]): Journey => ({
      name: `Signing in fails cleanly when ${reason}`,
      async run(stage) {
        // In both cases the identity server's page still works; the sign-in breaks after it, at
        // the code or at the profile.
        await stage.fault({ match, ...answer, times: 0 });
        await signIn(stage, 'sub');
        await stage.seeText('Something went wrong').waitFor();
        await stage.see('pre-sign-in-sign-in').waitFor();
        // A sign-in that breaks midway is recorded as a sign-out, and the origin tells it from one
        // that the member asked for.
        const { origin } = await stage.event('logged_out');
        assert.equal(origin, 'deeplink.keycloak.handleLoginError');
        // A half-finished session left in storage would show after this reload.
        await stage.page.reload();
        await stage.see('pre-sign-in-sign-in').waitFor();
      },
    }),
  ),
  {
    name: 'One member signs out, another signs in and sees nothing of the first',
    async run(stage) {
      await signIn(stage, 'sub');
      await stage.seeText('Ready to check in?').waitFor();
      // The server refuses the sign-out, yet the member must be signed out on the device all the
      // same.
      await stage.fault({ match: '/openid-connect/logout', status: 500, times: 0 });
      await stage.follow('vantora://settings');
      await stage.see('settings-sign-out').click();
      await stage.see('pre-sign-in-sign-in').waitFor();
      const { origin } = await stage.event('logged_out');
      assert.equal(origin, 'mirel.header.onLogoutUser');
      // Spreading the storage turns its entries into a plain object, so one pattern searches names
      // and values alike.
      const kept = await stage.page.evaluate(() => JSON.stringify({ ...localStorage }));
      assert.doesNotMatch(kept, /sub@kestova/);
      await stage.see('pre-sign-in-sign-in').click();
      await fillIn(stage, 'mem');
      // The second member lands on the plans instead of the check-in tab; the view log shows it.
      await until('the plans of the second member', async () => {
        const entries = await stage.log('view');
        return entries.some(({ name }) => name === 'FindAPlan');
      });
    },
  },
] satisfies Journey[];
