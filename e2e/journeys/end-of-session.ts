/*
 * Browser journeys about how a session ends: by an expired refresh token, by tokens missing from
 * storage, and by signing out. They compare what the member sees with the logged_out events sent,
 * and the last one also searches what the browser has stored. Sealed entries are decrypted in the
 * test process before that search, because personal data inside them would otherwise go unnoticed.
 */
import assert from 'node:assert/strict';
import { settingsFor } from '../../backend/addresses';
import { sealRecords } from '../../src/platform/fast-store/sealed-records';
import type { Journey, Stage } from '../stage';
import { screen, signIn } from '../steps';

/**
 * These are full localStorage keys, with the same prefix that readStorage strips before it opens
 * an entry.
 */
const tokenEntries = ['encrypted/ACCESS_INFO', 'encrypted/X_SESSION'];

async function timesSignedOut(stage: Stage): Promise<unknown[]> {
  // Events are sent in bundles, once a second.
  await stage.page.waitForTimeout(1500);
  const events = await stage.log('event');
  // Gives the params of each logged_out event, so an empty list means none was sent, and a second
  // event would show as a second element.
  return events.flatMap(({ name, params }) => (name === 'logged_out' ? [params] : []));
}

/** What the browser keeps for the app, in the clear. */
async function readStorage({ page, origin }: Stage): Promise<string> {
  // The callback runs inside the page and can't reach the test's imports, so it returns raw
  // entries and the decryption happens afterwards. Session keys get a leading * so that a key
  // present in both storages doesn't overwrite the other. Databases are listed by name only; their
  // contents are not searched.
  const entries = await page.evaluate(async () => {
    const databases = await indexedDB.databases();
    return {
      ...localStorage,
      ...Object.fromEntries(Object.entries(sessionStorage).map(([key, text]) => [`*${key}`, text])),
      ...Object.fromEntries(databases.map(({ name }) => [`database ${name}`, 'unread'])),
    } as Record<string, string>;
  });
  const sealed = 'encrypted/';
  // A read-only view of the snapshot is enough here: get puts the prefix back, so ACCESS_INFO is
  // looked up as encrypted/ACCESS_INFO, and the remaining operations do nothing.
  const records = sealRecords(
    {
      get: (key) => entries[sealed + key],
      set: () => {},
      delete: () => {},
      keys: () => [],
      clear: () => {},
    },
    'encrypted',
    settingsFor(origin).ENCRYPT_KEY ?? '',
  );
  return Object.entries(entries)
    .map(([key, text]) => {
      const isSealed = key.startsWith(sealed);
      return `${key}: ${isSealed ? records.get(key.slice(sealed.length)) : text}`;
    })
    .join('\n');
}

export default [
  {
    name: 'A session that can no longer be renewed ends at the next start',
    async run(stage) {
      await stage.member('sub', { refreshTokenSeconds: 5 });
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      // The token lives five seconds and the wait starts only once the tabs are there, so the
      // token has run out when the app is opened again.
      await stage.page.waitForTimeout(5000);
      await stage.open();
      await stage.see('pre-sign-in-sign-in').waitFor();
      assert.deepEqual(await timesSignedOut(stage), [{ origin: 'refreshTokenExpired' }]);
    },
  },
  {
    name: 'A session whose tokens are gone ends without a word',
    async run(stage) {
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      const removed = await stage.page.evaluate((keys) => {
        const found = keys.filter((key) => localStorage.getItem(key) !== null);
        for (const key of keys) localStorage.removeItem(key);
        return found;
      }, tokenEntries);
      // Both entries must have existed. Otherwise a renamed key would turn the removal into
      // nothing and the journey would test an intact session.
      assert.deepEqual(removed, tokenEntries);
      await stage.open();
      await stage.see('pre-sign-in-sign-in').waitFor();
      await screen(stage, 'PreSignInLogin');
      assert.deepEqual(await timesSignedOut(stage), []);
    },
  },
  {
    name: 'Signing out leaves nothing of the member in the browser',
    async run(stage) {
      const { page, origin } = stage;
      await signIn(stage, 'sub');
      await stage.see('TabContainer').waitFor();
      await page.context().addCookies([{ name: 'dismiss_cookies', value: 'yes', url: origin }]);
      for (const tab of ['TabItem1', 'TabItem2']) await stage.see(tab).click();
      const traces =
        /Nora|Lindqvist|sub@kestova|a1f7c3d8|harbour-rail|plan-peak|check-in-date|eyJ/i;
      // The same pattern has to match before signing out; without this, finding nothing afterwards
      // would prove little.
      assert.match(await readStorage(stage), traces);

      await stage.follow('vantora://settings');
      await stage.see('settings-sign-out').click();
      await stage.see('pre-sign-in-sign-in').waitFor();
      // Leaves time for late writes, so that something stored after the sign-in page appears is
      // caught too.
      await page.waitForTimeout(1500);
      assert.doesNotMatch(await readStorage(stage), traces);
      const cookies = await page.context().cookies();
      // The list is compared exactly: the cookie set above must survive, and a further one left
      // behind fails the journey.
      assert.deepEqual(
        cookies.map(({ name }) => name),
        ['dismiss_cookies'],
      );
    },
  },
] satisfies Journey[];
