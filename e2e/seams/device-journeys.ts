/*
 * Checks in a real browser what the platform modules offer in place of a phone's own functions:
 * storage, device facts, alerts, sharing, reminders and links. Each journey opens the page, calls
 * `window.seams` inside it and compares what comes back in Node. Functions passed to `evaluate`
 * run in the page, so they get outside values as arguments and can return only what can be
 * serialised. Where a call ends only after a later step of the test, it is started with
 * `meanwhile` and awaited afterwards.
 */
import assert from 'node:assert/strict';
import type { Journey } from '../stage';
import { meanwhile } from './meanwhile';

/**
 * Both given to the browser and expected back. The comparison is strict, so the position must have
 * exactly these three fields.
 */
const geolocation = { latitude: 53.34, longitude: -6.26, accuracy: 12 };

export default [
  {
    name: 'Records outlive the page, and secrets lie encrypted',
    async run({ open, page }) {
      await open();
      // The key has 32 characters, and so has the other key below, so that the second one differs
      // in content and not in length.
      const encryptionKey = 'a key of exactly 32 characters..';
      await page.evaluate(async (key) => {
        window.seams.openFastStore({ id: 'plain' }).set('count', 7);
        window.seams.openFastStore({ id: 'sealed', encryptionKey: key }).set('token', 'hush-hush');
        await window.seams.asyncStore.setItem('note', 'kept');
      }, encryptionKey);
      // Clears the page's memory, so what is found next must come from storage.
      await page.reload();
      const found = await page.evaluate(async (key) => {
        // Gathers all stored values as they lie there. The secret is sought as plain text and in
        // base64, because mere encoding would hide it from the first search.
        const raw = Object.values(localStorage).join('\n');
        return {
          count: window.seams.openFastStore({ id: 'plain' }).getNumber('count'),
          token: window.seams
            .openFastStore({ id: 'sealed', encryptionKey: key })
            .getString('token'),
          note: await window.seams.asyncStore.getItem('note'),
          isReadable: raw.includes('hush-hush') || raw.includes(btoa('hush-hush')),
        };
      }, encryptionKey);
      assert.deepEqual(found, { count: 7, token: 'hush-hush', note: 'kept', isReadable: false });
      // A fresh page keeps the store opened with the right key from answering for the wrong one.
      await page.reload();
      const withOtherKey = await page.evaluate(() =>
        window.seams
          .openFastStore({ id: 'sealed', encryptionKey: 'another key of just as many char' })
          .getString('token'),
      );
      // A wrong key must read as a missing value, neither as garbage nor as an exception.
      assert.equal(withOtherKey, undefined);
    },
  },
  {
    name: 'The device tells its place, language, network and turns',
    context: {
      geolocation,
      permissions: ['geolocation'],
      locale: 'pt-BR',
      timezoneId: 'Europe/Dublin',
      reducedMotion: 'reduce',
    },
    async run({ open, page }) {
      await open();
      const facts = await page.evaluate(async () => {
        const { seams } = window;
        const position = await new Promise((resolve, reject) =>
          seams.positionKit.getCurrentPosition(({ coords }) => resolve(coords), reject),
        );
        return {
          position,
          permission: await seams.permissions.request(seams.permissionNames.location),
          language: seams.locales.getLocales()[0]?.languageTag,
          timeZone: seams.locales.getTimeZone(),
          reduceMotion: await seams.accessibility.isReduceMotionEnabled(),
          orientation: await seams.orientation.get(),
          network: (await seams.connectivity.fetch()).isInternetReachable,
          uuid: seams.randomUuid(),
        };
      });
      // The identifier is different on each run, so it is taken out and checked by its form: a 4
      // opens the third group, and 8, 9, a or b the fourth. The rest can then be compared exactly.
      const { uuid, ...others } = facts;
      assert.match(uuid, /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
      assert.deepEqual(others, {
        position: geolocation,
        permission: 'granted',
        language: 'pt-BR',
        timeZone: 'Europe/Dublin',
        reduceMotion: true,
        orientation: 'PORTRAIT',
        network: true,
      });

      // Subscribes before the connection is cut. Awaiting the promise here would block for good,
      // since the line that cuts the connection comes after it.
      const offline = meanwhile(
        page.evaluate(
          () =>
            new Promise((resolve) => {
              // Reports of a working connection are passed over, as the subscriber may hear one
              // first.
              window.seams.connectivity.subscribe(({ type }) => type === 'none' && resolve(type));
            }),
        ),
      );
      await page.context().setOffline(true);
      assert.equal(await offline, 'none');
      // The context is still offline, so the request must fail with the message the app knows from
      // a phone.
      await assert.rejects(
        page.evaluate(() => window.seams.request('/config.json')),
        /Network request failed/,
      );
    },
  },
  {
    name: 'Questions, copies and reminders reach the member',
    context: { permissions: ['clipboard-read', 'clipboard-write', 'notifications'] },
    async run({ open, page }) {
      await open();
      // The promise settles only when a button is chosen, so the test must go on and press a key
      // meanwhile.
      const answer = meanwhile(
        page.evaluate(
          () =>
            new Promise((resolve) => {
              window.seams.showSystemAlert('Leave?', 'Nothing is lost.', [
                { text: 'Stay', style: 'cancel', onPress: () => resolve('stay') },
                { text: 'Leave', onPress: () => resolve('leave') },
              ]);
            }),
        ),
      );
      await page.getByRole('alertdialog', { name: 'Leave?' }).waitFor();
      // Escape must count as the button with the style `cancel`, hence the answer 'stay'.
      await page.keyboard.press('Escape');
      assert.equal(await answer, 'stay');

      // Sharing ends in the clipboard here, with message and address joined by one space. Reading
      // it back needs the clipboard permissions of this journey's context.
      const shared = await page.evaluate(async () => {
        await window.seams.share({ message: 'Come along', url: 'https://www.kestova.test/a' });
        return window.seams.clipboard.getString();
      });
      assert.equal(shared, 'Come along https://www.kestova.test/a');

      const delivered = await page.evaluate(async () => {
        const { localNotifications } = window.seams;
        // Listens before anything is scheduled and settles on the first event. The cancelled
        // reminder is due at 300 ms and the other at 400 ms, so a failed cancellation would arrive
        // first and give 'delivered never'.
        const arrival = new Promise((resolve) => {
          localNotifications.onForegroundEvent(({ type, notification }) =>
            resolve(`${type} ${notification.id}`),
          );
        });
        const content = { title: 'Yoga', body: 'In ten minutes' };
        await localNotifications.schedule({ id: 'never', ...content }, Date.now() + 300);
        await localNotifications.schedule({ id: 'soon', ...content }, Date.now() + 400);
        await localNotifications.cancel('never');
        return arrival;
      });
      assert.equal(delivered, 'delivered soon');
    },
  },
  {
    name: 'Addresses open the app, the browser or nothing',
    async run({ open, page }) {
      await open('vantora://badges');
      assert.equal(
        await page.evaluate(() => window.seams.links.getInitialUrl()),
        'vantora://badges',
      );
      assert.ok(!page.url().includes('open='), 'a reload starts the app as its icon does');

      // The second address is opened after `stop()`, so hearing just the first proves that the
      // listener was removed.
      const heard = await page.evaluate(async () => {
        const urls: string[] = [];
        const stop = window.seams.links.onUrl((url) => urls.push(url));
        await window.seams.links.open('vantora://explore?query=yoga');
        stop();
        await window.seams.links.open('vantora://settings');
        return urls;
      });
      assert.deepEqual(heard, ['vantora://explore?query=yoga']);

      const dangerous = [
        'javascript:document.title="taken"',
        ' JavaScript:alert(1)',
        'data:text/html,hostile',
        'blob:http://localhost/x',
        'file:///etc/passwd',
        'content://media',
        'intent:#Intent;end',
        'whatsapp://send',
        '//evil.test',
      ];
      // Waits for each attempt even when others are refused, and returns the addresses that did
      // open, so a failure names them.
      const opened = await page.evaluate(async (urls) => {
        const results = await Promise.allSettled(urls.map((url) => window.seams.links.open(url)));
        return urls.filter((_, index) => results[index]?.status === 'fulfilled');
      }, dangerous);
      assert.deepEqual(opened, []);

      // The wait begins before the link is opened, or the popup could appear unnoticed.
      const popup = meanwhile(page.waitForEvent('popup'));
      await page.evaluate(() => window.seams.links.open(`${window.location.origin}/site/help`));
      // The new page must have no handle on the app's window.
      assert.equal(await (await popup).evaluate(() => window.opener), null);
    },
  },
] satisfies Journey[];
