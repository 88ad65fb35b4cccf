/*
 * Follows what a booking sets off: stored reminders, calendar entries, a share link, the family
 * offer, the request for a rating, and what the screen says when an answer or a later read fails.
 * The classes are picked from the catalogue when the module loads, before a test runs. `book`
 * presses through the app and takes the new id from the backend's world, and `stored` reads the
 * browser's local storage, so the tests can hold the app's own records against the server's
 * bookings.
 */
import type { Page } from '@playwright/test';
import { type App, deviceRequests, expect, loseAnswers, setFakeDevice, test } from '../../support';
import { arrive, linkTo, MORNING, nextClass } from './classes';

/**
 * 7.2e6 milliseconds are two hours, so this class starts after 11:10 on the day that begins at
 * 09:10.
 */
const later = nextClass('ironworks-gym', ({ startsAt }) => startsAt > MORNING.getTime() + 7.2e6);
const tomorrow = nextClass('ironworks-gym', ({ day }) => day === '2031-03-12');
/**
 * Days written as year, month and day sort as text in the order of time, so this means the 12th or
 * later.
 */
const ride = nextClass('cadence-studio', ({ day }) => day > '2031-03-11');
const CALENDAR = 'class-slot-details_highlight-section-add-to-calendar-button';

/**
 * Must run with a bookable class on the screen. The id is read after the confirmation is visible,
 * since the last booking in the world could otherwise be an earlier one. Without a booking it
 * gives an empty text.
 */
async function book(app: App) {
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
  return (await app.backend.world()).bookings.at(-1)?.id ?? '';
}

/**
 * The callback runs inside the browser and can't see variables of this module, so `part` is handed
 * over as an argument. The result is a list of pairs of key and value, empty when no key contains
 * the part.
 */
const stored = (page: Page, part: string) =>
  page.evaluate(
    (wanted) => Object.entries(localStorage).filter(([key]) => key.includes(wanted)),
    part,
  );

test('Reminders and the profile follow each booking, and lose only the cancelled one', async ({
  app,
  page,
}) => {
  const reminded = async (id: string) => (await stored(page, `-reminder-${id}`)).length;
  // A locator is looked up anew at each use, so the same one serves for the click and, after the
  // cancellation, for the count of zero.
  const onProfile = app.see('profile-screen').getByText(tomorrow.gymClass.name).first();
  await arrive(app, linkTo(later));
  const kept = await book(app);
  await page.goBack();
  await app.press(/Profile/);
  await expect(app.see('profile-check-in-count')).toBeVisible();
  await app.follow(linkTo(tomorrow));
  const cancelled = await book(app);
  // Polled because the reminders may be stored a little after the confirmation shows. Three keys
  // carry the id of one booking.
  await expect.poll(() => reminded(cancelled)).toBe(3);
  expect(JSON.stringify(await stored(page, `one-hour-reminder-${cancelled}`))).toContain(
    `${tomorrow.gymClass.name} starts in an hour`,
  );

  await page.goBack();
  await onProfile.click();
  await app.press('Cancel booking');
  await app.press('Yes, cancel booking');
  await expect.poll(() => reminded(cancelled)).toBe(0);
  // Read after the other booking's reminders have gone, so a cancellation that wiped the reminders
  // of both would show here as 0.
  expect(await reminded(kept)).toBe(3);
  await app.press('Find another class');
  await app.press(/Profile/);
  await expect(app.see('profile-screen')).toBeVisible();
  await expect(onProfile).toHaveCount(0);
});

test('The calendar keeps one event for each booking, also after the member deleted it', async ({
  app,
  page,
}) => {
  async function addToCalendar() {
    // The wait begins before the click, or a download that starts at once could be missed.
    const download = page.waitForEvent('download');
    await app.see(CALENDAR).click();
    await download;
  }
  // Gives the booking ids in their stored order. The defaults turn a missing key into an empty
  // list. The pattern skips the quotes and the colon after the field's name, even escaped ones, so
  // `"uniqueAttendanceIdentifier":"ab-1"` yields `ab-1`.
  const entries = async () => {
    const [[, list] = []] = await stored(page, '@booking_reminder_ids');
    return list?.match(/(?<=uniqueAttendanceIdentifier\W+)[\w-]+/g) ?? [];
  };
  await arrive(app, linkTo(later));
  const first = await book(app);
  await addToCalendar();
  await app.follow(linkTo(tomorrow));
  await expect(app.seeText('Book class')).toBeVisible();
  const second = await book(app);
  await addToCalendar();
  // The second press for the same booking must not add a second entry, which the list of two ids
  // below confirms.
  await addToCalendar();
  await expect.poll(entries).toEqual([first, second]);

  await app.follow(`vantora://attendance/booking?unique_attendance_identifier=${first}`);
  await expect(app.see('class-slot-details')).toContainText('March 11');
  await setFakeDevice(page, { calendar: 'gone' });
  await addToCalendar();
  // The first id has moved from the front to the end: its old entry was dropped and a new one
  // written, while the second stayed untouched.
  await expect.poll(entries).toEqual([second, first]);
  await setFakeDevice(page, { calendar: 'deleted' });
  // Clicks directly, so that this step doesn't depend on a download as `addToCalendar` does. The
  // first id then leaves the list and isn't written again.
  await app.see(CALENDAR).click();
  await expect.poll(entries).toEqual([second]);
});

test('An invitation from a section carries a link that opens the class', async ({
  app,
  page,
  backend,
}) => {
  // The test reads the clipboard from within the page, which the browser refuses without this
  // permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await arrive(app, linkTo(later));
  const id = await book(app);
  // Opened with the booking's id alone, so the slot's id can only come from the server.
  await app.open(`vantora://attendance/booking?unique_attendance_identifier=${id}`);
  await app.see('class-slot-details.accessibility-action-button').click();
  await expect(app.banner('Link copied')).toBeVisible();
  const { share_id, label } = await backend.event('share');
  // Cuts at the space before `https:`. The lookahead leaves `https:` in the second part, so the
  // link stays whole, and a message without a link gives an empty one, which fails the check
  // below.
  const [message, link = ''] = (await page.evaluate(() => navigator.clipboard.readText())).split(
    / (?=https:)/,
  );
  expect([label, message]).toEqual([
    'class_slot_details',
    'Join me in this class! To secure your spot, tap the link:',
  ]);
  // The id in the link has to be the one reported with the share event, or the two couldn't be
  // matched.
  expect(link).toContain(`/view/slot-detail?slotId=${later.id}&share_id=${share_id}`);
  await app.follow(link);
  await expect(app.seeText('Manage booking')).toBeVisible();
});

test.describe('with the family offer', () => {
  test.use({ flags: { enduser__mex__fm_notification_after_booking: 'variant' } });

  test('The first booking invites the family, and no later one', async ({ app, backend }) => {
    const offer = app.page.getByRole('dialog', { name: 'It’s more fun together' });
    await arrive(app, linkTo(later));
    // Waits for the class to be drawn first, since a check for something hidden also passes on an
    // empty page.
    await expect(app.seeText('Book class')).toBeVisible();
    await expect(offer).toBeHidden();
    await book(app);
    await expect(offer).toBeVisible();
    await app.press('Close');
    await backend.operation('updateFamilyMemberNotification');
    // Empties `seen` after the app has sent its update, so that list can't be what keeps the offer
    // away at the second booking.
    await backend.member('sub', { seen: [] });
    await app.open(linkTo(tomorrow));
    await book(app);
    await expect(offer).toBeHidden();
  });
});

test.describe('with reviews asked for after a booking', () => {
  test.use({
    flags: {
      enable_in_app_review_flow: true,
      store_review_experiment_variant: 'booking',
      store_review_experiment_timeout_in_ms: 100,
    },
  });

  test('A member rates the app', async ({ app, page, backend }) => {
    await arrive(app, linkTo(later));
    await setFakeDevice(page);
    await book(app);
    await app.press('Rate the Kestova app');
    await backend.event('store_review_success');
    expect(await deviceRequests(page)).toContain('store-review');
  });
});

test('A booking whose answer is lost shows on the class and the check-in tab all the same', async ({
  app,
  page,
  backend,
}) => {
  await arrive(app);
  await backend.screen('Attendance');
  // The tab is shown before the booking exists, so the class can appear there at the end only if
  // the app brings the tab up to date.
  await expect(app.see('attendance-screen')).toBeVisible();
  await loseAnswers(page, 'bookingAttendance');
  await app.follow(linkTo(later));
  await app.press('Book class');
  await app.press('Try again');
  await expect(app.seeText('You’re booked')).toBeVisible();
  await page.goBack();
  await expect(app.see('attendance-screen').getByText(later.gymClass.name).first()).toBeVisible();
  // Two presses, `Book class` and `Try again`, leave one booking: the request whose answer was
  // lost had already been carried out.
  expect((await backend.world()).bookings).toHaveLength(1);
});

// One class is booked at once, the other waits for the partner's approval, so both outcomes of the
// same press are covered.
for (const [slot, button, words] of [
  [later, 'Book class', 'You’re booked'],
  [ride, 'Request a spot', 'Waiting for approval'],
] as const) {
  test(`After "${button}" the class says how it stands, although it can’t be read again`, async ({
    app,
    backend,
  }) => {
    await arrive(app, linkTo(slot));
    await expect(app.seeText(button)).toBeVisible();
    // Set after the class has been read once. With `times: 0` the fault lasts until `clearFaults`,
    // so the words after the press can't come from a new read of the class.
    await backend.fault({ match: 'classSlotDetailsQuery', status: 500, times: 0 });
    await app.press(button);
    await expect(app.seeText(words)).toBeVisible();
    await expect(app.seeText(button)).toHaveCount(0);
    await backend.clearFaults();
    await expect(app.seeText('Cancel booking')).toBeVisible();
  });
}
