/*
 * Checks the facilities of single features, largely by what leaves the app: pictures are scanned,
 * downloads are read back as files, and answers are compared with those set for a fake phone.
 * `setFakeDevice` changes how that phone answers from then on, so the order of these calls within
 * a test matters. Where an action causes a download, the wait for it starts together with the
 * action.
 */
import { readFile } from 'node:fs/promises';
import {
  deviceRequests,
  expect,
  meanwhile,
  readCalendarFile,
  scanCode,
  setFakeDevice,
  takeScreenshot,
  test,
} from '../support';

// The time zone decides several results below: a time without an offset is read as Madrid's, and
// the clocks there change in the middle of the spans used for the steps and the date picker.
test.use({ deviceScaleFactor: 2, timezoneId: 'Europe/Madrid' });

test('A scanner reads the codes, and what a code cannot hold is left out', async ({
  app,
  page,
}) => {
  await app.open();
  // Each value comes with the number of drawings that can hold it. `showCodes` draws a bar code
  // and a QR code: that makes two readings for plain ASCII, one for `São Paulo`, and none for an
  // empty text, where the scanner must return an empty list.
  const cases = [
    ['A1b2-0012345678', 2],
    ['A-LONGER-CODE-THAN-THE-SCREEN', 2],
    ['São Paulo', 1],
    ['', 0],
  ] as const;
  for (const [value, codes] of cases) {
    await page.evaluate((text) => window.adapters.showCodes(text), value);
    expect(await scanCode(page.getByTestId('codes'))).toEqual(Array(codes).fill(value));
  }
});

test('A card drawn off the screen is shared as a picture and as a story', async ({ app, page }) => {
  await app.open();
  const card = await page.evaluateHandle(() => window.adapters.showCard('on the card'));
  // Kept as functions so that each share begins only when its own download is awaited; two at once
  // could swap their files.
  const shares = [
    () =>
      card.evaluate(async ({ current }) => {
        const url = (await current?.toAddress()) ?? '';
        await window.adapters.sharePicture({ url, type: 'image/png', title: 'Early bird' });
      }),
    () =>
      card.evaluate(async ({ current }) => {
        await window.adapters.InstagramShareModule.shareToInstagram({
          stickerAsset: `data:image/png;base64,${await current?.toBase64()}`,
          backgroundAsset: document.createElement('canvas').toDataURL(),
        });
      }),
  ];
  const viewer = await page.context().newPage();
  for (const share of shares) {
    const [download] = await Promise.all([page.waitForEvent('download'), share()]);
    const picture = await readFile(await download.path(), 'base64');
    await viewer.setContent(`<img width="360" src="data:image/png;base64,${picture}">`);
    expect(await scanCode(viewer.locator('img'))).toEqual(['on the card']);
  }
});

test('A class becomes a file that calendars read, and the same event when asked again', async ({
  app,
  page,
}) => {
  await app.open();
  const url = 'vantora://attendance/booking?unique_attendance_identifier=7';
  // Semicolon, comma, backslash and line break have a meaning in calendar files, and a line there
  // should not exceed 75 bytes, which the repeated text does with characters of several bytes.
  // Unescaped, the second line of the location would end the event early.
  const texts = {
    title: `Yoga; slow, warm \\ ${'Übung 🧘 '.repeat(12)}`.trim(),
    location: 'Mill Street 4\nEND:VEVENT',
    url,
    notes: url,
  };
  // Only the end has an offset. The start is taken as Madrid time, one hour ahead of UTC in early
  // March, so 18:30 becomes 17:30Z; the end, 19:30+01:00, becomes 18:30Z.
  const times = { startDate: '2031-03-04T18:30:00', endDate: '2031-03-04T19:30:00+01:00' };
  const [download, answer] = await Promise.all([
    page.waitForEvent('download'),
    page.evaluate((event) => window.adapters.calendar.presentEventCreatingDialog(event), {
      ...texts,
      ...times,
    }),
  ]);
  const { uid, ...read } = await readCalendarFile(download);
  expect(read).toEqual({
    ...texts,
    startDate: '2031-03-04T17:30:00.000Z',
    endDate: '2031-03-04T18:30:00.000Z',
  });
  expect(answer).toEqual({ action: 'SAVED', eventIdentifier: uid });

  const edit = () =>
    page.evaluate(
      (eventId) => window.adapters.calendar.presentEventEditingDialog({ eventId }),
      uid,
    );
  // Editing writes the file again under the same `uid`, by which a calendar can recognise an event
  // it already has.
  const [again] = await Promise.all([page.waitForEvent('download'), edit()]);
  expect((await readCalendarFile(again)).uid).toBe(uid);
  await setFakeDevice(page, { calendar: 'deleted' });
  expect(await edit()).toEqual({ action: 'DELETED' });
  await setFakeDevice(page);
  await expect(edit()).rejects.toThrow('not found');
});

test('The fake phone counts the same steps each time, or those that a test sets', async ({
  app,
  page,
}) => {
  // The second of these three days has only 23 hours, because the clocks change.
  const span = { startDate: '2025-03-29T00:00:00+01:00', endDate: '2025-04-01T00:00:00+02:00' };
  const days = () =>
    page.evaluate(async (options) => {
      const { stepsClient } = window.adapters;
      if (!(await stepsClient.authorize()).success) return [];
      const [source] = await stepsClient.getDailyStepCountSamples({
        ...options,
        bucketUnit: 'HOUR',
      });
      return source?.steps.map(({ value }) => value) ?? [];
    }, span);
  await app.open();
  const usual = await days();
  expect(new Set(usual).size).toBe(3);
  expect(usual.filter((steps) => steps < 2000 || steps > 20_000)).toEqual([]);
  expect(await days()).toEqual(usual);

  await setFakeDevice(page, { steps: 'refused' });
  // Replaces the refusal set just before instead of adding to it. Each day then has 5000 + 7 =
  // 5007 steps, the 23-hour day too.
  await setFakeDevice(page, { stepsPerDay: 5000, manualStepsPerDay: 7 });
  await page.reload();
  expect(await days()).toEqual([5007, 5007, 5007]);
  await setFakeDevice(page, { steps: 'refused' });
  expect(await days()).toEqual([]);
  // Counts from the reload on: the first pair belongs to the 5007s, and the last entry stands
  // alone because a refusal ends `days` before it reads.
  expect(await deviceRequests(page)).toEqual(['steps-authorize', 'steps-read', 'steps-authorize']);
  await setFakeDevice(page, { steps: 'failing' });
  await expect(days()).rejects.toThrow('could not be read');
  await setFakeDevice(page, { steps: 'missing' });
  expect(await page.evaluate(() => window.adapters.stepsClient.isAvailable())).toBe(false);
});

test('The fake phone grants every request, unless a test sets a refusal', async ({ app, page }) => {
  const answers = () =>
    page.evaluate(async () => {
      const { adapters } = window;
      return [
        await adapters.AlarmPermission.checkAlarmPermission(),
        await adapters.InAppReviewModule.requestReview(false),
        (await adapters.googleSignIn.signIn()).type,
        await adapters.permissions.request(adapters.permissionNames.calendar),
        await adapters.permissions.check(adapters.permissionNames.activityRecognition),
      ];
    });
  await app.open();
  expect(await answers()).toEqual([true, 'SUCCESS', 'success', 'granted', 'granted']);
  await setFakeDevice(page, {
    exactAlarms: 'refused',
    storeReview: 'CANCELED',
    googleAccount: 'canceled',
    calendarPermission: 'blocked',
    activityPermission: 'denied',
  });
  expect(await answers()).toEqual([false, 'CANCELED', 'cancelled', 'blocked', 'denied']);
});

test('A screenshot is reported, and the time to the full display is traced', async ({
  app,
  backend,
  page,
}) => {
  await app.open();
  const shots = await page.evaluateHandle(() => {
    const heard: string[] = [];
    return { heard, stop: window.adapters.onScreenshot(() => heard.push('shot')) };
  });
  await takeScreenshot(page);
  await shots.evaluate(({ stop }) => stop());
  await takeScreenshot(page);
  expect(await shots.evaluate(({ heard }) => heard)).toEqual(['shot']);

  await page.evaluate(() => window.adapters.showFullDisplay(true));
  await backend.trace('time_to_full_display');
});

test('The date picker keeps the time of day, and takes no day beyond its limits', async ({
  app,
  page,
}) => {
  await app.open();
  const pick = () =>
    meanwhile(
      page.evaluate(() => {
        const [date, maximumDate] = [new Date('2031-03-28T23:59'), new Date('2031-04-02T00:00')];
        return window.adapters.pickDate({ date, minimumDate: date, maximumDate });
      }),
    );
  const dialog = page.getByRole('dialog', { name: 'End date' });
  const confirm = async (day: string) => {
    await dialog.getByLabel('End date').fill(day);
    await dialog.getByRole('button', { name: 'Confirm' }).click();
  };
  const chosen = pick();
  // A day past the maximum leaves the dialog open, so the next `confirm` still finds it. March 31
  // keeps 23:59, now at +02:00 because the clocks went forward on the 30th.
  await confirm('2031-04-03');
  await confirm('2031-03-31');
  expect(await chosen).toEqual(new Date('2031-03-31T23:59+02:00'));

  const last = pick();
  await confirm('2031-04-02');
  // April 2 at 23:59 would lie past the maximum, so the answer is cut to the maximum itself,
  // 00:00.
  expect(await last).toEqual(new Date('2031-04-02T00:00+02:00'));

  const none = pick();
  await dialog.press('Escape');
  expect(await none).toBe(undefined);
});
