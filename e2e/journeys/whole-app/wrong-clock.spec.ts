/*
 * Checks that a screen left open shows its button when the moment comes, although the phone's
 * clock is wrong by seconds or minutes. Each clock meets two moments: check-in half an hour before
 * a booked class, and the opening of booking for another. Both go through the same helper, which
 * also counts the requests.
 */
import type { Locator } from '@playwright/test';
import { type App, expect, test } from '../../support';
import { linkTo, MORNING, nextClass } from '../booking/classes';

const SECOND = 1000;
const HALF_AN_HOUR = 30 * 60 * SECOND;

/**
 * Starts more than half an hour after MORNING, so its check-in is still closed when the test
 * begins.
 */
const booked = nextClass(
  'ironworks-gym',
  ({ startsAt }) => startsAt > MORNING.getTime() + HALF_AN_HOUR,
);
const notOpenYet = nextClass(
  'pace-lab',
  ({ bookingOpensAt }) => bookingOpensAt > MORNING.getTime(),
);

/** Stays on the screen while the moment passes, at which the control must come. */
async function stayUntil(app: App, moment: number, control: Locator, operation: string) {
  const asked = async () => (await app.backend.operations(operation)).length;
  await expect(control).toBeHidden();
  const before = await asked();
  await app.setTime(new Date(moment - 3 * SECOND));
  await expect(control).toBeVisible();
  // Exactly one further request: none would mean that the moment was missed, several that the
  // screen keeps asking.
  expect(await asked()).toBe(before + 1);
}

for (const [clock, seconds] of [
  ['5 seconds fast', 5],
  ['5 seconds slow', -5],
  ['7 minutes fast', 420],
  ['7 minutes slow', -420],
] as const) {
  test(`A phone whose clock is ${clock} misses no moment`, async ({ app, backend }) => {
    await app.setClockFast(seconds);
    await app.setTime(MORNING);
    await backend.member('sub', { streamSeconds: { checkin: 300, booking: 1 } });
    await backend.call('POST', 'members/sub/bookings', { slotId: booked.id });
    await app.signIn('sub');
    // The last that loads. An answer between the back end's new time and the phone's would mislead.
    await backend.operation('exploreEligibilityOffer');
    const ticket = app.see('check-in-ticket');
    await expect(ticket).toBeVisible();
    const checkIn = ticket.getByRole('button', { name: 'Check in' });
    await stayUntil(app, booked.startsAt - HALF_AN_HOUR, checkIn, 'attendanceCheckinBooking');
    await checkIn.click();
    // Twenty minutes less at most ten seconds. An uncorrected error of 7 minutes would show about
    // 13 or 27 minutes.
    await expect(app.see('check-in-countdown')).toHaveText(/^00:19:5\d$/);

    await app.follow(linkTo(notOpenYet));
    await expect(app.seeText(/^Opens /)).toBeVisible();
    const book = app.seeText('Book class');
    await stayUntil(app, notOpenYet.bookingOpensAt, book, 'classSlotDetailsQuery');
  });
}
