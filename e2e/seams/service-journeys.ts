/*
 * Checks what the platform modules send to the local services and what they make of the answers:
 * records, settings, event streams and the login in a browser sheet. The page acts, and the back
 * end's log then shows what arrived. Records may arrive after the call that caused them, so the
 * test asks for them repeatedly with `until`. Settings and changes to the member are made before
 * the app starts, so that it meets them from its first request.
 */
import assert from 'node:assert/strict';
import type { StreamEvent } from '../../src/platform/event-stream';
import { meanwhile } from '../meanwhile';
import { type Journey, type Stage, until } from '../stage';
import { loginPage, signIn, start } from './screen-under-test';

/** What a service learned about the member, once it has arrived. */
const learned = (stage: Stage, service: string, count: number) =>
  until(`${count} records of ${service}`, async () => {
    // Yields false until enough records are there, then the records without their times and
    // labels, which leaves just the fields worth comparing. More records than `count` are returned
    // too, so a surplus one makes an exact comparison fail.
    const records = (await stage.log('user')).filter((record) => record.service === service);
    return (
      records.length >= count && records.map(({ at, time, kind, service: _, ...rest }) => rest)
    );
  });

export default [
  {
    name: 'Events, errors and times arrive at their services',
    async run(stage) {
      await stage.open();
      await stage.page.evaluate(async () => {
        const { seams } = window;
        await seams.analytics.logEvent('seam_event', { a: 1 });
        // This call comes before `configure`, and the other change of user after `disable`.
        // Neither may leave a record, so exactly three are expected: the city, the member and the
        // disabling.
        seams.engagement.changeUser('too early');
        seams.engagement.configure('key');
        seams.engagement.setCustomAttribute('city', 'Dublin');
        seams.engagement.configure('key', 'member-1');
        seams.engagement.disable();
        seams.engagement.changeUser('too late');
        seams.surveys.enterScreen('Home');
        const client = seams.createCustomerDataClient({ writeKey: 'key' });
        await client.identify('member-1', { plan: 'peak' });
        seams.errorReports.init({
          dsn: 'local',
          environment: 'test',
          sampleRate: 1,
          tracesSampleRate: 0,
          enableAppHangTracking: false,
          tracePropagationTargets: [],
          finalTimeout: 1000,
          // Passes the event on unchanged, since returning null here would drop it.
          beforeSend: (event) => event,
        });
        seams.errorReports.captureException(new Error('seam error'), { tags: { screen: 'Seam' } });
        seams.startTrace('seam_trace').stop();
      });
      assert.deepEqual(await stage.event('seam_event'), { a: 1 });
      assert.deepEqual(await learned(stage, 'engagement', 3), [
        { attribute: 'city', value: 'Dublin' },
        { userId: 'member-1' },
        { disabled: true },
      ]);
      assert.deepEqual(await learned(stage, 'surveys', 1), [{ entered: 'Home' }]);
      assert.equal((await learned(stage, 'customer-data', 1))[0]?.userId, 'member-1');
      // Searches the whole record as text, so the test does not depend on where the message lies
      // in it.
      await until('the error', async () =>
        JSON.stringify(await stage.log('error')).includes('seam error'),
      );
      await until('the trace', async () =>
        (await stage.log('trace')).some(({ name }) => name === 'seam_trace'),
      );
    },
  },
  {
    name: 'Settings and experiments follow the service',
    async run(stage) {
      await stage.flags({ seam_setting: 'from the service', enduser_seam: 'variation_b' });
      await stage.open();
      const found = await stage.page.evaluate(async () => {
        const { remoteSettings, createExperimentClient } = window.seams;
        await remoteSettings.setDefaults({ seam_setting: 'built in', other: true });
        // Read after the defaults are set but before anything is fetched, so it must be the
        // built-in value. The same setting read at the end shows that the fetched value has taken
        // over.
        const before = remoteSettings.getAll().seam_setting;
        await remoteSettings.fetch(0);
        await remoteSettings.activate();
        const client = createExperimentClient({ sdkKey: 'key', datafileRefreshMs: 60_000 });
        await client.onReady(5000);
        // The experiment has the name of a flag set above, so the decision must be the variation
        // that the flag holds.
        const { variationKey } = client.createUser('member-1', {}).decide('enduser_seam');
        client.close();
        return [before, remoteSettings.getAll().seam_setting, variationKey];
      });
      assert.deepEqual(found, ['built in', 'from the service', 'variation_b']);
    },
  },
  {
    name: 'A refused event stream says so and stays closed',
    async run({ open, page, log }) {
      await open();
      // Nobody has signed in, so the service refuses the stream with 401.
      const status = await page.evaluate(
        () =>
          new Promise((resolve) => {
            const stream = window.seams.openEventStream('/streams/checkin/1/watch');
            stream.addEventListener('error', (event) => resolve(event.status));
          }),
      );
      assert.equal(status, 401);
      // Counts the requests that reached the back end. A stream that tried again after the refusal
      // would show up as a second one.
      const asked = (await log('rest')).filter(({ path }) => String(path).startsWith('/streams'));
      assert.equal(asked.length, 1);
    },
  },
  {
    name: 'A stream in the member’s name goes on where it stopped',
    async run(stage) {
      const { page } = stage;
      // Codes are set to come every 0.2 seconds, which keeps the waits below short.
      await stage.member('sub', { streamSeconds: { checkin: 0, customCode: 0.2 } });
      await start(stage);
      await signIn(stage);

      const completed = await page.evaluate(async () => {
        const stream = await window.screenUnderTest.buildEventSource('/streams/checkin/1/watch');
        const { data } = await new Promise<StreamEvent>((resolve) => {
          stream.addEventListener('completed', resolve);
        });
        stream.close();
        return data;
      });
      assert.match(completed ?? '', /"at":/);

      const path = '/streams/custom-code/checkin/watch';
      // Keeps a handle on the stream and its growing list inside the page. Later steps can so
      // close and reopen the same stream, which a serialised copy would not allow.
      const codes = await page.evaluateHandle(async (address) => {
        const stream = await window.screenUnderTest.buildEventSource(address);
        const heard: (string | undefined)[] = [];
        stream.addEventListener('new custom code', ({ lastEventId }) => heard.push(lastEventId));
        stream.addEventListener('error', ({ type }) => heard.push(type));
        return { stream, heard };
      }, path);
      const heard = () => codes.evaluate((known) => known.heard);
      // Two codes must have come, so that the last id differs from the first when the stream
      // resumes.
      await until('two codes', async () => (await heard()).length > 1);

      await codes.evaluate(({ stream }) => stream.close());
      const closed = await heard();
      // Three times the pace of the codes, long enough for a stream that was still open to give
      // itself away.
      await page.waitForTimeout(600);
      assert.deepEqual(await heard(), closed, 'a closed stream is silent');

      // A connection that the server drops, the browser may try again by itself.
      await page.route(`**${path}`, (route) => route.abort(), { times: 1 });
      await codes.evaluate(({ stream }) => stream.open());
      // With two codes before the break this waits for a fourth entry: the two codes, the error
      // and one new code.
      await until('a code after the break', async () => (await heard()).length > closed.length + 1);
      assert.equal((await heard())[closed.length], 'error');
      // The list also holds the word 'error', so a second error would fail this check just as a
      // repeated code would.
      assert.equal(new Set(await heard()).size, (await heard()).length, 'no code comes twice');
      const asked = (await stage.log('rest')).filter((entry) => entry.path === path);
      // The aborted attempt never reached the back end, so two requests are logged. The first has
      // no last id, and the second names the last code heard before closing.
      const resumed = asked.map(({ headers }) => Object(headers)['last-event-id']);
      assert.deepEqual(resumed, [undefined, closed.at(-1)]);
    },
  },
  {
    name: 'The in-app browser signs in under the colours it was given',
    async run({ open, page }) {
      await open();
      const look = { toolbar: '#ffc9a8', secondaryToolbar: '#1c1443', controls: 'white' };
      const openAuth = () =>
        page.evaluate(
          ([address, colors]) =>
            window.seams.inAppBrowser.openAuth(address, 'vantora://keycloak_authorizer', colors),
          [loginPage, look] as const,
        );

      // The call settles only when the sheet closes, so it must run while the test looks at the
      // sheet.
      const givenUp = meanwhile(openAuth());
      const sheet = page.getByRole('dialog');
      await sheet.getByText('Sign in').waitFor();
      const colorOf = (selector: string, property: string) =>
        sheet
          .locator(selector)
          .evaluate((element, name) => getComputedStyle(element).getPropertyValue(name), property);
      // The browser reports computed colours in decimal: ff, c9 and a8 become 255, 201 and 168.
      assert.equal(await colorOf('header', 'background-color'), 'rgb(255, 201, 168)');
      assert.equal(await colorOf('button', 'background-color'), 'rgb(28, 20, 67)');
      assert.equal(await colorOf('button', 'color'), 'rgb(255, 255, 255)');
      await sheet.getByRole('button', { name: 'Close' }).click();
      assert.deepEqual(await givenUp, { type: 'cancel' });

      // The first call ended as cancelled, so this one also shows that the sheet can be opened
      // again.
      const signedIn = meanwhile(openAuth());
      const form = page.frameLocator('dialog iframe');
      await form.getByLabel('E-mail').fill('sub@kestova.test');
      await form.getByLabel('Password').fill('kestova');
      await form.getByRole('button', { name: 'Sign in' }).click();
      const result = await signedIn;
      // A cancelled result has no address and becomes an empty text, which fails the match. The
      // `.+` demands a code that is not empty.
      assert.match('url' in result ? result.url : '', /^vantora:\/\/keycloak_authorizer\?code=.+/);
    },
  },
] satisfies Journey[];
