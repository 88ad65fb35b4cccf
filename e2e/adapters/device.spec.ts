/*
 * Runs the platform adapters in a browser page and checks what their callers get from them. Each
 * test opens the app, calls `window.adapters` inside `page.evaluate`, and compares the returned
 * copy in Node. Some listeners have to outlive one call, so the tests keep them and their records
 * in the page behind `evaluateHandle` and fetch the record at the end. Reloads separate what is
 * stored from what is only in memory.
 */
import type { Page } from '@playwright/test';
import { expect, meanwhile, test } from '../support';

/**
 * Serves as the emulated position and as the expected answer, so the adapter has to pass on the
 * accuracy as well and add no field with a value.
 */
const geolocation = { latitude: 53.34, longitude: -6.26, accuracy: 12 };

/**
 * Tells the page that it is hidden or visible again. A browser without a window never does that
 * itself.
 */
const turn = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((now) => {
    // A property on the document itself hides the browser's own getter. It must stay configurable,
    // because the second `turn` in the same page defines it again and would otherwise throw.
    // `document.hidden` keeps its real value.
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: now });
    // Goes out after the new value is in place, so a listener that reads `visibilityState` during
    // the event finds the new one.
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('Stored records survive a reload, and secrets are encrypted', async ({ app, page }) => {
  await app.open();
  const encryptionKey = 'a key of exactly 32 characters..';
  await page.evaluate(async (key) => {
    window.adapters.openFastStore({ id: 'plain' }).set('count', 7);
    window.adapters.openFastStore({ id: 'sealed', encryptionKey: key }).set('token', 'hush-hush');
    await window.adapters.asyncStore.setItem('note', 'kept');
  }, encryptionKey);
  await page.reload();
  const found = await page.evaluate(async (key) => {
    // Searches everything in `localStorage` for the secret, plain and in base64. The secret has 9
    // bytes, which base64 turns into 12 characters without padding, so it is also found at the
    // start of a longer encoded text.
    const raw = Object.values(localStorage).join('\n');
    return {
      count: window.adapters.openFastStore({ id: 'plain' }).getNumber('count'),
      token: window.adapters.openFastStore({ id: 'sealed', encryptionKey: key }).getString('token'),
      note: await window.adapters.asyncStore.getItem('note'),
      isReadable: raw.includes('hush-hush') || raw.includes(btoa('hush-hush')),
    };
  }, encryptionKey);
  expect(found).toEqual({ count: 7, token: 'hush-hush', note: 'kept', isReadable: false });
  await page.reload();
  // The other key has 32 characters too, so its content and not its length makes the difference.
  // The store must answer `undefined` instead of throwing or returning garbled text.
  const withOtherKey = await page.evaluate(() =>
    window.adapters
      .openFastStore({ id: 'sealed', encryptionKey: 'another key of just as many char' })
      .getString('token'),
  );
  expect(withOtherKey).toBe(undefined);
});

test.describe(() => {
  test.use({
    geolocation,
    permissions: ['geolocation'],
    locale: 'pt-BR',
    timezoneId: 'Europe/Dublin',
    reducedMotion: 'reduce',
  });

  test('The device reports its position, language, network and orientation', async ({
    app,
    page,
  }) => {
    await app.open();
    const facts = await page.evaluate(async () => {
      const { adapters } = window;
      const locate = () =>
        new Promise((resolve, reject) =>
          adapters.positionKit.getCurrentPosition(({ coords }) => resolve(coords), reject),
        );
      await locate();
      return {
        position: await locate(),
        permission: await adapters.permissions.request(adapters.permissionNames.location),
        language: adapters.locales.getLocales()[0]?.languageTag,
        timeZone: adapters.locales.getTimeZone(),
        reduceMotion: await adapters.accessibility.isReduceMotionEnabled(),
        orientation: await adapters.orientation.get(),
        network: (await adapters.connectivity.fetch()).isInternetReachable,
        uuid: adapters.randomUuid(),
      };
    });
    const { uuid, ...others } = facts;
    expect(uuid).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
    expect(others).toEqual({
      position: geolocation,
      permission: 'granted',
      language: 'pt-BR',
      timeZone: 'Europe/Dublin',
      reduceMotion: true,
      orientation: 'PORTRAIT',
      network: true,
    });

    // Subscribes before the network is cut and is awaited afterwards; awaited here, it would wait
    // for a change that only the next step causes.
    const offline = meanwhile(
      page.evaluate(
        () =>
          new Promise((resolve) => {
            window.adapters.connectivity.subscribe(({ type }) => type === 'none' && resolve(type));
          }),
      ),
    );
    await page.context().setOffline(true);
    expect(await offline).toBe('none');
    await expect(page.evaluate(() => window.adapters.request('/config.json'))).rejects.toThrow(
      /Network request failed/,
    );
  });
});

test.describe(() => {
  test.use({ permissions: ['clipboard-read', 'clipboard-write', 'notifications'] });

  test('Dialogs, the clipboard and reminders work', async ({ app, page }) => {
    await app.open();
    const answer = meanwhile(
      page.evaluate(
        () =>
          new Promise((resolve) => {
            window.adapters.showSystemAlert('Leave?', 'Nothing is lost.', [
              { text: 'Stay', style: 'cancel', onPress: () => resolve('stay') },
              { text: 'Leave', onPress: () => resolve('leave') },
            ]);
          }),
      ),
    );
    await expect(page.getByRole('alertdialog', { name: 'Leave?' })).toBeVisible();
    // Escape must count as the button with the style `cancel`. The promise takes the first answer,
    // so `leave` here would show that the wrong button was run.
    await page.keyboard.press('Escape');
    expect(await answer).toBe('stay');

    const shared = await page.evaluate(async () => {
      await window.adapters.share({ message: 'Come along', url: 'https://www.kestova.test/a' });
      return window.adapters.clipboard.getString();
    });
    expect(shared).toBe('Come along https://www.kestova.test/a');

    const delivered = await page.evaluate(async () => {
      const { localNotifications } = window.adapters;
      // Listens before anything is scheduled and settles on the first event. `never` is due after
      // 300 ms and `soon` after 400 ms, so a cancellation without effect would give `delivered
      // never`.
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
    expect(delivered).toBe('delivered soon');
  });
});

test('The app hears that it leaves the screen and comes back', async ({ app, page }) => {
  await app.open();
  const states = await page.evaluateHandle(() => {
    const { appState } = window.adapters;
    const heard: string[] = [appState.current()];
    // Records the reported state and then the one that `current()` gives at that moment, so each
    // change adds two entries. They match only if the adapter updates its state before it calls
    // the listeners.
    const stop = appState.onChange((state) => heard.push(state, appState.current()));
    return { heard, stop };
  });
  await turn(page, 'hidden');
  await turn(page, 'visible');
  await states.evaluate(({ stop }) => stop());
  // Comes after `stop`, so it must add nothing: one initial entry and two changes make five.
  await turn(page, 'hidden');
  const [first, ...later] = await states.evaluate(({ heard }) => heard);
  expect(first).toBe('active');
  expect(later).toEqual(['background', 'background', 'active', 'active']);
});

test('Push messages launch the app, open it, and arrive in use and behind it', async ({
  app,
  page,
}) => {
  await app.open();
  const launch = () => page.evaluate(() => window.adapters.push.getInitialNotification());
  expect(await launch()).toBe(null);
  await page.evaluate(() => {
    const message = { title: 'Yoga', data: { screen: 'Settings', count: 2 } };
    // Plays a message whose tap starts the app. It is picked up at the next load and used up
    // there, so the second reload finds none.
    sessionStorage.setItem('push-opened', JSON.stringify(message));
  });
  await page.reload();
  const launched = await launch();
  expect(launched?.title).toBe('Yoga');
  // The number 2 comes back as text, because the values in a push message's data are strings.
  expect(launched?.data).toEqual({ screen: 'Settings', count: '2' });
  await page.reload();
  expect(await launch(), 'a reload starts the app as its icon does').toBe(null);

  // Functions cannot be copied out of the page, so the stops and the array that the listeners fill
  // stay there behind a handle.
  const arrivals = await page.evaluateHandle(() => {
    const { push } = window.adapters;
    const heard: string[] = [];
    const stops = [
      push.onNotificationOpened(({ messageId }) => heard.push(`opened ${messageId}`)),
      push.onForegroundMessage(({ messageId }) => heard.push(`in use ${messageId}`)),
      push.onTokenRefresh((token) => heard.push(`token ${token}`)),
    ];
    push.setBackgroundHandler(async ({ messageId }) => {
      heard.push(`behind ${messageId}`);
    });
    return { heard, stops };
  });
  const play = (type: string, detail: unknown) =>
    page.evaluate(
      ([name, given]) => window.dispatchEvent(new CustomEvent(name, { detail: given })),
      [type, detail] as const,
    );
  // The same event goes to one of two handlers by visibility: message 1 arrives in view and gives
  // `in use 1`, message 2 arrives while hidden and gives `behind 2`.
  await play('push-received', { messageId: '1' });
  await turn(page, 'hidden');
  await play('push-received', { messageId: '2' });
  await turn(page, 'visible');
  await play('push-opened', { messageId: '2' });
  // A detail that is no message object has to be dropped; otherwise the record would hold `opened
  // undefined`.
  await play('push-opened', 'no message');
  await play('push-token', 'fresh');
  await arrivals.evaluate(({ stops }) => {
    for (const stop of stops) stop();
  });
  await play('push-opened', { messageId: '3' });
  expect(await arrivals.evaluate(({ heard }) => heard)).toEqual([
    'in use 1',
    'behind 2',
    'opened 2',
    'token fresh',
  ]);
  await page.reload();
  expect(await page.evaluate(() => window.adapters.push.getToken())).toBe('fresh');
});

test('A link opens the app or the browser, and a dangerous one nothing', async ({ app, page }) => {
  await app.open('vantora://badges');
  expect(await page.evaluate(() => window.adapters.links.getInitialUrl())).toBe('vantora://badges');
  expect(!page.url().includes('open='), 'a reload starts the app as its icon does').toBeTruthy();

  const heard = await page.evaluate(async () => {
    const urls: string[] = [];
    const stop = window.adapters.links.onUrl((url) => urls.push(url));
    await window.adapters.links.open('vantora://explore?query=yoga');
    stop();
    await window.adapters.links.open('vantora://settings');
    return urls;
  });
  expect(heard).toEqual(['vantora://explore?query=yoga']);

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
  // `allSettled` waits for the outcome of each address even when others reject. The result names
  // those that opened, so a failure shows which one got through.
  const opened = await page.evaluate(async (urls) => {
    const results = await Promise.allSettled(urls.map((url) => window.adapters.links.open(url)));
    return urls.filter((_, index) => results[index]?.status === 'fulfilled');
  }, dangerous);
  expect(opened).toEqual([]);

  const popup = meanwhile(page.waitForEvent('popup'));
  await page.evaluate(() => window.adapters.links.open(`${window.location.origin}/site/help`));
  const help = await popup;
  await help.waitForURL('**/site/help**');
  // The new page gets no reference to the app's window, and so cannot steer it.
  expect(await help.evaluate(() => window.opener)).toBe(null);
});
