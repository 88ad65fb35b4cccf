/*
 * Checks in to booked classes from their own page, and covers what differs from a walk-in: the
 * booking, live classes without a position, and forms that come before booking. Most journeys take
 * a slot from the catalogue, set the clock from its start, book it straight through the backend
 * and then open its page. The helpers act for the member "own", so the sign-in and the booking
 * have to name the same member.
 */
import { facilities } from '../../../backend/world/catalogue/partners';
import type { Slot } from '../../../backend/world/catalogue/types';
import { type App, expect, loseAnswers, meanwhile, test } from '../../support';
import { arrive as arriveForClasses, classesOf, linkTo, nextClass } from '../booking/classes';
import { arrive, letDeskConfirm, requestCheckIn, standAtDoor } from './door';

/**
 * Derives the arrival from the slot: 20 * 60,000 ms is twenty minutes, so a class at 10:30 puts
 * the clock at 10:10.
 */
const shortlyBefore = ({ startsAt }: Slot) => ({
  as: 'own' as const,
  time: new Date(startsAt - 20 * 60_000).toISOString(),
});

/**
 * Needs "own" to be signed in already, because the booking is made in that member's name and not
 * in that of whoever uses the app.
 */
async function openBooked(app: App, slot: Slot) {
  await app.backend.call('POST', 'members/own/bookings', { slotId: slot.id });
  await app.follow(linkTo(slot));
  await app.press('Manage booking');
}

async function comeTo(app: App, slot: Slot) {
  await arrive(app, shortlyBefore(slot));
  await openBooked(app, slot);
}

test('A class is checked in from its page, also after the position could not be read', async ({
  app,
  backend,
  context,
}) => {
  await comeTo(app, nextClass('ironworks-gym'));
  // Null makes the browser report the position as unavailable, which differs from a refused
  // permission.
  await context.setGeolocation(null);
  await app.press('Check in');
  await expect(app.seeText('We can’t find your location')).toBeVisible();
  await app.standAt({ metresNorth: 0 });
  await app.press('Try again');
  await backend.screen('ClassSlotDetails');
  // The button ignores a second press that follows too soon, so without this wait the next press
  // could be lost.
  await app.waitOutDoublePress();
  await app.press('Check in');
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
  await letDeskConfirm(app);
  expect(await backend.event('PV_checkin_success')).toHaveProperty('label', 'checkin_pending');
  await backend.trace('booking_class_slot_details_checkin_booking');
});

test('Where the browser blocks the position, a class says so, as a walk-in does', async ({
  app,
}) => {
  await comeTo(app, nextClass('ironworks-gym'));
  await app.refusePosition();
  await app.press('Check in');
  await expect(app.seeText('We can’t find your location')).toBeVisible();
});

test('A class gets a ticket of its own while that of an earlier visit is still open', async ({
  app,
}) => {
  const slot = nextClass('ironworks-gym');
  // The walk-in uses the class's clock and member. The desk's answer takes six minutes of the
  // twenty, so the class is still fourteen minutes away when it is booked.
  await standAtDoor(app, 'ironworks-gym', shortlyBefore(slot));
  await requestCheckIn(app);
  await letDeskConfirm(app);
  await openBooked(app, slot);
  await app.press('Check in');
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
});

test('A check-in that failed is sent again, and one whose answer was lost waits on the tab', async ({
  app,
  backend,
  page,
}) => {
  await backend.fault({ match: 'checkInBooking', status: 500 });
  await comeTo(app, nextClass('ironworks-gym'));
  await app.press('Check in');
  await expect(app.seeText('Sorry, didn’t see this one coming')).toBeVisible();
  await app.press('Try again');
  await backend.screen('ClassSlotDetails');

  const hearAgain = await loseAnswers(page, 'checkInBooking');
  await app.waitOutDoublePress();
  await app.press('Check in');
  await expect(app.seeText('You’re offline')).toBeVisible();
  await hearAgain();
  // After the lost answer this leads to the tab and not back to the class, since the check-in may
  // already exist and waits there as a ticket.
  await app.press('Try again');
  await backend.screen('Attendance');
  await app.see('check-in-ticket-button').click();
  await expect(app.see('check-in-steps-PENDING')).toBeVisible();
});

test('A live class needs no position, and is joined even where nothing else opens it', async ({
  app,
  backend,
  page,
}) => {
  const [slot] = facilities().flatMap(({ id }) =>
    classesOf(id, ({ gymClass }) => gymClass.virtual),
  );
  // Stops with a clear message if the catalogue has no virtual class, and tells TypeScript that
  // the slot exists.
  if (!slot) throw new Error('Nobody streams a class');
  await comeTo(app, slot);
  // With the permission refused, a check-in that asked for a position would fail here.
  await app.refusePosition();
  await app.press('Check in');
  await expect(app.see('join-live-class')).toBeVisible();
  await expect(app.see('integration-code-toggle')).toBeHidden();
  const { variables } = await backend.operation('checkInBooking');
  expect(variables).toHaveProperty('input.fingerprint.mocked_location', 'undefined');
  expect(variables).not.toHaveProperty('input.latitude');

  // The wait starts before the click, because the popup may open before the click has returned.
  const opened = meanwhile(page.waitForEvent('popup'));
  await app.see('join-live-class').click();
  await expect((await opened).getByRole('heading')).toHaveText(slot.gymClass.name);

  // With window.open throwing, the second press can only succeed through the app's own Webview
  // screen.
  await page.evaluate(() => {
    window.open = () => {
      throw new Error('Nothing opens this');
    };
  });
  await app.see('join-live-class').click();
  await backend.screen('Webview');
  // One event for the popup and one for the Webview.
  await expect.poll(() => backend.events('live_stream_joined')).toHaveLength(2);
  await app.press('Close window');
  await backend.screen('CheckInSteps');
});

test('A partner’s form comes before a booking there', async ({ app, backend }) => {
  await backend.flags({ enable_check_in_requirements_validation: true });
  await arriveForClasses(app, linkTo(nextClass('harbour-baths')));
  await app.press('Book class');
  await expect(app.see('check-in-requirements')).toContainText('Before you book');
  await app.press('I’ve done this already');
  await app.press('Ok');
  await backend.screen('Explore');
  expect(
    (await backend.world()).bookings.filter(
      ({ slotId }) => slotId === nextClass('harbour-baths').id,
    ),
  ).toEqual([]);
});
