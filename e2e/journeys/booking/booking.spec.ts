/*
 * Takes a member through booking, cancelling, requesting and checking in, and through the failures
 * on the way. Most tests open a class by link, while the first reaches it by pressing alone.
 * Faults are placed on the backend before the press that should meet them, and the recorded
 * operations and bookings then show whether the server was asked as often as the screen suggests.
 */
import { expect, readCalendarFile, test } from '../../support';
import { arrive, linkTo, MORNING, nextClass } from './classes';

const soon = nextClass('ironworks-gym');
const later = nextClass('ironworks-gym', ({ startsAt }) => startsAt > MORNING.getTime() + 7.2e6);
/**
 * Strictly after `soon`, so the two are never the same class.
 */
const next = nextClass('ironworks-gym', ({ startsAt }) => startsAt > soon.startsAt);
/**
 * Taken from the catalogue, so it holds only until a test books the class. A capacity of 20 with
 * 15 taken gives 5.
 */
const spots = later.capacity - later.taken;

test.describe('with the showcase', () => {
  test.use({ showcase: true });

  test('From Explore to a ticket and back to a free spot, by pressing only', async ({
    app,
    page,
    backend,
  }) => {
    const card = app.see(`result-item-${next.id}`);
    // Checked before the booking and again after the cancellation: the same number shows that the
    // place was given back.
    const free = `${next.capacity - next.taken} spots left`;
    async function openSchedule() {
      await app.press(/Explore/);
      await page
        .getByRole('button', { name: /Ironworks Gym/ })
        .first()
        .click();
      await backend.screen('PartnerPage');
      await app.press('View schedule');
    }
    await arrive(app);
    await openSchedule();
    await expect(card).toContainText(free);
    await card.click();
    await app.press('Book class');
    await expect(app.seeText('You’re booked')).toBeVisible();
    await page.goBack();
    // Waits for the first step back to land before taking the next one.
    await backend.screen('PartnerPage');
    await page.goBack();

    await page.getByRole('tab', { name: /Check-in/ }).click();
    await backend.screen('Attendance');
    // `exact` matters because a name is otherwise matched in part, and `Item 1 of 1` would also
    // fit `Item 1 of 12`. It also demands that the member holds a single ticket.
    const ticket = page
      .getByRole('group', { name: 'Item 1 of 1', exact: true })
      .getByText(next.gymClass.name);
    await ticket.first().click();
    await app.press('Cancel booking');
    await app.press('Yes, cancel booking');
    await expect(app.seeText('Booking canceled')).toBeVisible();
    await page.goBack();
    await backend.screen('Attendance');
    await expect(ticket).toHaveCount(0);
    await openSchedule();
    await expect(card).toContainText(free);
  });
});

test('A double press on a slow line books once; calendar and cancelling know the new booking', async ({
  app,
  page,
  backend,
}) => {
  // Holds the answer back for a second and a half, so that the second press falls while the first
  // request is still out and the saving state lasts long enough to be seen.
  await backend.fault({ match: 'bookingAttendance', delay: 1500 });
  await arrive(app, linkTo(later));
  await expect(app.seeText(`${spots} spots left`)).toBeVisible();
  await expect(page).toHaveTitle(later.gymClass.name);
  await page.getByRole('button', { name: 'Book class' }).dblclick();
  await expect(app.seeText('Saving your spot')).toBeVisible();
  // The button changes its name while it works but has to keep the focus, so that a keyboard or
  // screen reader user isn't thrown out of place.
  await expect(page.getByRole('button', { name: 'Loading. Preparing your spot' })).toBeFocused();
  await expect(app.seeText('You’re booked')).toBeVisible();
  expect(await backend.operations('bookingAttendance')).toHaveLength(1);
  const id = (await backend.world()).bookings.at(-1)?.id;

  // The wait for the file starts before the click that causes it.
  const download = page.waitForEvent('download');
  await app.see('class-slot-details_highlight-section-add-to-calendar-button').click();
  const event = JSON.stringify(await readCalendarFile(await download));
  expect(event).toContain(`${later.gymClass.name} at Ironworks Gym`);
  // The event must carry the id of the booking just made, which the app could learn only after the
  // answer.
  expect(event).toContain(`unique_attendance_identifier=${id}`);

  await app.press('Cancel booking');
  await app.press('Yes, cancel booking');
  await expect(app.seeText('Booking canceled')).toBeVisible();
  await app.press('Find another class');
  await backend.screen('Explore');
  // A cancelled booking stays in the world and gets an ending, which is why the last entry is
  // still the right one to look at.
  expect((await backend.world()).bookings.at(-1)?.ending?.as).toBe('CANCELED');
});

test('A request is approved while the member watches', async ({ app, backend }) => {
  // The approval comes after 300 seconds, and the six minutes passed below go beyond that.
  await backend.member('sub', { streamSeconds: { checkin: 1, booking: 300 } });
  await arrive(app, linkTo(nextClass('cadence-studio', ({ day }) => day > '2031-03-11')));
  await app.press('Request a spot');
  await expect(app.seeText(/Waiting for approval · 14:\d\d/)).toBeVisible();
  expect(await backend.event('sse_status')).toMatchObject({ status: 'open', origin: 'booking' });
  await app.passMinutes(6);
  await expect(app.seeText('You’re booked')).toBeVisible();
});

// The first two cases get an answer without a booking in it, the third gets no answer. With
// `times: 0` the connection stays lost however often the app asks.
for (const [what, fault] of Object.entries({
  'a plain error code': { errors: [{ message: 'No', extensions: { code: 'INTERNAL' } }] },
  'an empty answer': { data: { bookingAttendance: null } },
  'a lost connection': { drop: true, times: 0 },
})) {
  test(`A booking that meets ${what} says so, and leads back to the class`, async ({
    app,
    backend,
  }) => {
    await backend.fault({ match: 'bookingAttendance', ...fault });
    await arrive(app, linkTo(later));
    await app.press('Book class');
    // Of the three faults, the one with `drop` alone is told as being offline; the other two share
    // the general words.
    const words = 'drop' in fault ? 'You’re offline' : 'Sorry, didn’t see this one coming';
    await expect(app.seeText(words)).toBeVisible();
    // This press leads back to the class, ready for a new attempt, and doesn't book by itself.
    await app.press('Try again');
    await expect(app.seeText('Book class')).toBeVisible();
    await expect(app.seeText(later.gymClass.name)).toBeVisible();
  });
}

test('A link cannot check in, a refused position frees the button, and a press checks in', async ({
  app,
  page,
  backend,
}) => {
  // Never cleared in this test, so booking and checking in have to work without an answer to this
  // query.
  await backend.fault({ match: 'classSlotDetailsUserQuery', status: 500, times: 0 });
  // The link asks for a check-in by itself. The button that still waits after the booking shows
  // that the app didn't act on it.
  await arrive(app, `${linkTo(soon)}&autoCheckIn=true`);
  await app.press('Book class');
  const button = page.getByRole('button', { name: 'Check in', exact: true });
  await expect(button).toBeVisible();
  await app.refusePosition();
  await button.click();
  await backend.event('checkin_confirmed');
  await expect(app.seeText('We can’t find your location')).toBeVisible();
  await app.press('Close window');
  await expect(button).toBeVisible();
  // The member's confirmation was recorded, but without a position no check-in request went out.
  expect(await backend.operations('checkInBooking')).toHaveLength(0);

  await app.standAt({ metresNorth: 0 });
  await app.open(linkTo(soon));
  await app.press('Manage booking');
  await button.click();
  await backend.screen('CheckInSteps');
});

test('A class that fails is asked for again, and left for where the member was', async ({
  app,
  backend,
  page,
}) => {
  const gymPage = app.see('contactList');
  await arrive(app, 'vantora://partners/ironworks-gym');
  await expect(gymPage).toBeVisible();
  await backend.fault({ match: 'classSlotDetailsQuery', status: 500, times: 0 });
  // Functions rather than calls, so that each way of leaving is taken in its own round. Both have
  // to end on the gym's page, where the member was before the link.
  for (const leave of [() => app.press('Close window'), () => page.goBack()]) {
    await app.follow(linkTo(later));
    // The fault still holds, so asking again has to end in the same message and not in an endless
    // wait.
    await app.press('Try again');
    await expect(app.seeText('Sorry, didn’t see this one coming')).toBeVisible();
    await leave();
    await expect(gymPage).toBeVisible();
  }
  await app.follow(linkTo(later));
  await expect(app.seeText('Sorry, didn’t see this one coming')).toBeVisible();
  await backend.clearFaults();
  await app.press('Try again');
  await expect(app.seeText('Book class')).toBeVisible();
});

test('The address opens in a map app or is copied, and the class tells how to prepare', async ({
  app,
  backend,
}) => {
  await arrive(app, linkTo(later));
  await app.press(/^Ironworks Gym, /);
  await expect(app.seeText('Open in Google Maps')).toBeVisible();
  await app.press('Copy address');
  await expect(app.banner('Address copied')).toBeVisible();
  await expect(app.seeText('Open in Google Maps')).toBeHidden();
  // This fault meets one request, so the first opening fails and `Try again` succeeds.
  await backend.fault({
    match: 'classDetails',
    errors: [{ message: 'No', extensions: { code: 'X' } }],
  });
  await app.press('See how to prepare');
  await app.press('Try again');
  await expect(app.seeText(later.gymClass.howToPrepare)).toBeVisible();
  await backend.screen('ClassDetails');
});

test('A cancellation that fails keeps the booking, and a class that is gone leads to others', async ({
  app,
  backend,
}) => {
  await backend.fault({ match: 'cancelBookedAttendance', status: 500 });
  await arrive(app, linkTo(later));
  await app.press('Book class');
  await app.press('Cancel booking');
  await app.press('Yes, cancel booking');
  await app.press('Try again');
  // The button to cancel is back, so the failed request hasn't taken the booking from the member.
  await expect(app.seeText('Cancel booking')).toBeVisible();

  await app.follow('vantora://slot-detail?slotId=1');
  await expect(app.seeText('We can’t find this class')).toBeVisible();
  await app.press('Find another class');
  await backend.screen('Explore');
});

test('A partner’s open form comes before the booking, and frees the button', async ({
  app,
  page,
  backend,
}) => {
  await backend.flags({ enable_check_in_requirements_validation: true });
  await arrive(app, linkTo(nextClass('harbour-baths')));
  await app.press('Book class');
  await backend.screen('CheckInRequirements');
  await page.goBack();
  await backend.screen('ClassSlotDetails');
  await expect(app.seeText('Book class')).toBeVisible();
  // The form came first: until it is dealt with, no booking request may reach the server.
  expect(await backend.operations('bookingAttendance')).toHaveLength(0);

  await app.follow(linkTo(later));
  // Waits for the new class to show. The one before had a `Book class` button too, and the press
  // could otherwise hit that.
  await expect(app.see('class-slot-details')).toContainText('Ironworks Gym');
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
});
