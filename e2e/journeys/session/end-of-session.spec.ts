/*
 * Ends a session in several ways and checks what the app reports and what stays in the browser:
 * expired or missing tokens, a stored record that doesn't fit, and an ordinary sign-out. The
 * helpers read the browser's storage from outside and decrypt it with the app's own sealRecords,
 * so the tests can look into sealed entries and also write one. Where storage or the clock is
 * changed behind the app's back, the page is usually left first and opened again afterwards.
 */
import { settingsFor } from '../../../backend/addresses';
import { sealRecords } from '../../../src/platform/fast-store/sealed-records';
import { type App, expect, test, until } from '../../support';

const tokenEntries = ['encrypted/ACCESS_INFO', 'encrypted/X_SESSION'];

async function timesSignedOut(app: App): Promise<unknown[]> {
  await app.backend.screen('PreSignInLogin');
  // Events are sent once a second.
  await app.page.waitForTimeout(1500);
  const events = await app.backend.log('event');
  // Gives the parameters of each sign-out event, so an empty list means that none was reported.
  return events.flatMap(({ name, params }) => (name === 'logged_out' ? [params] : []));
}

const sealed = 'encrypted/';

/** Encrypts and decrypts entries of the browser's storage, as the app does. */
const unsealed = ({ backend: { origin } }: App, entries: Record<string, string>) =>
  sealRecords(
    {
      // Reads from the given snapshot and not from the live browser: the key X_SESSION is looked
      // up as encrypted/X_SESSION.
      get: (key) => entries[sealed + key],
      // Writing changes the object that the caller passed in; nothing reaches the browser until
      // the caller puts it there.
      set: (key, text) => {
        entries[sealed + key] = text;
      },
      delete: () => {},
      keys: () => [],
    },
    'encrypted',
    settingsFor(origin).ENCRYPT_KEY ?? '',
  );

/** All that the browser stores for the app, decrypted. */
async function readStorage(app: App): Promise<string> {
  const entries = await app.page.evaluate(async (): Promise<Record<string, string>> => {
    const databases = await indexedDB.databases();
    // Session entries get a star before their key, so they can't replace a local entry of the same
    // name. Databases are listed by name, and their content is not read.
    return {
      ...localStorage,
      ...Object.fromEntries(Object.entries(sessionStorage).map(([key, text]) => [`*${key}`, text])),
      ...Object.fromEntries(databases.map(({ name }) => [`database ${name}`, 'unread'])),
    };
  });
  const records = unsealed(app, entries);
  return Object.entries(entries)
    .map(([key, text]) => {
      const isSealed = key.startsWith(sealed);
      return `${key}: ${isSealed ? records.get(key.slice(sealed.length)) : text}`;
    })
    .join('\n');
}

test('A session that can no longer be renewed ends at the next start', async ({ app, page }) => {
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  // Leaving the app first keeps it from renewing its session while the clock moves.
  await page.goto('about:blank');
  // 31 * 24 * 60 makes 44,640 minutes, which is 31 days.
  await app.passMinutes(31 * 24 * 60);
  await app.open();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  expect(await timesSignedOut(app)).toEqual([{ origin: 'refreshTokenExpired' }]);
});

test('A session whose tokens are gone ends without a word', async ({ app, page }) => {
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  // Returning the keys that were found proves that both tokens were there. If the app stored them
  // under other names, the test would stop here and not pass by accident.
  const removed = await page.evaluate((keys) => {
    const found = keys.filter((key) => localStorage.getItem(key) !== null);
    for (const key of keys) localStorage.removeItem(key);
    return found;
  }, tokenEntries);
  expect(removed).toEqual(tokenEntries);
  await app.open();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  expect(await timesSignedOut(app)).toEqual([]);
});

test('A member whose stored record does not fit signs in again', async ({ app, page }) => {
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  const stateKey = 'persist:vantoraStoreV1';
  // Waits until the decrypted state contains the member's name, then hands over the snapshot of
  // that same moment.
  const entries = await until('the stored member', async () => {
    const found = await page.evaluate((): Record<string, string> => ({ ...localStorage }));
    return unsealed(app, found).get(stateKey)?.includes('Nora') && found;
  });
  await page.goto('about:blank');
  // The state is JSON in which user is itself a JSON text, so it is parsed twice here and packed
  // twice again below.
  const { user, ...state } = JSON.parse(unsealed(app, entries).get(stateKey) ?? '');
  const { user: _, ...withoutRecord } = JSON.parse(user);
  unsealed(app, entries).set(
    stateKey,
    JSON.stringify({ ...state, user: JSON.stringify(withoutRecord) }),
  );
  // The blank page has no access to the app's storage. The script therefore runs at the next
  // opening, before the app's own code can read the entry.
  await page.addInitScript(([key, text]) => localStorage.setItem(key, text), [
    sealed + stateKey,
    entries[sealed + stateKey] ?? '',
  ] as const);
  await app.open();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  expect(await readStorage(app)).not.toMatch(/eyJ/);
});

test('Signing out leaves nothing of the member in the browser', async ({ app, backend, page }) => {
  const { origin } = backend;
  await app.signIn('sub');
  await expect(app.see('TabContainer')).toBeVisible();
  // This cookie is not part of the session and has to outlive the sign-out.
  await page.context().addCookies([{ name: 'dismiss_cookies', value: 'yes', url: origin }]);
  for (const tab of ['TabItem1', 'TabItem2']) await app.see(tab).click();
  const traces = /Nora|Lindqvist|sub@kestova|a1f7c3d8|harbour-rail|plan-peak|check-in-date|eyJ/i;
  // The same pattern must match before the sign-out, or finding nothing afterwards would say
  // nothing.
  expect(await readStorage(app)).toMatch(traces);

  await app.follow('vantora://settings');
  await app.see('settings-sign-out').click();
  await expect(app.see('pre-sign-in-sign-in')).toBeVisible();
  // Gives writes that come late the time to show up before the storage is read.
  await page.waitForTimeout(1500);
  expect(await readStorage(app)).not.toMatch(traces);
  await expect
    .poll(async () => (await page.context().cookies()).map(({ name }) => name))
    .toEqual(['dismiss_cookies']);
});
