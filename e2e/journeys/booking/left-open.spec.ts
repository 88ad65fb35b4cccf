/*
 * Leaves a booked class open while time passes, and checks that the screen keeps up with the end
 * of free cancellation and the start of check-in. `openBooking` books on the backend and opens the
 * app on that booking; the tests then move the clock to just past a moment worked out from the
 * class itself.
 */
import { type App, expect, test } from '../../support';
import { arrive, MORNING, nextClass } from './classes';

/** A class that can be cancelled without a cost until twelve hours before. */
const strict = nextClass('linden-yoga-loft', ({ day }) => day === '2031-03-13');
/**
 * The extra minute lands just past the moment: for 10:10 it gives 61 minutes from 09:10.
 */
const minutesTo = (moment: number) => (moment - MORNING.getTime()) / 60_000 + 1;
const CHECK_IN_OPENS = strict.startsAt - 30 * 60_000;

/** Lets the app compare the time once, which it does every ten seconds. */
const stayOpen = ({ page }: App) => page.clock.fastForward(11_000);

async function openBooking(app: App) {
  await app.setTime(MORNING);
  await app.backend.call('POST', 'members/sub/bookings', { slotId: strict.id });
  // Takes the first booking, which is the one just made as long as the member had none before.
  const [booking] = (await app.backend.world()).bookings;
  await arrive(app, `vantora://attendance/booking?unique_attendance_identifier=${booking?.id}`);
  await expect(app.seeText(/^Cancel for free until/)).toBeVisible();
}

test('A booked class left open tells the price of cancelling, and later offers the check-in', async ({
  app,
  backend,
}) => {
  await openBooking(app);
  const asked = async () => (await backend.operations('classSlotDetailsQuery')).length;
  const before = await asked();
  await app.comeBack();
  await stayOpen(app);
  await app.passMinutes(minutesTo(strict.freeCancellationUntil));
  await stayOpen(app);
  await expect(app.seeText(/^Free cancellation has ended/)).toBeVisible();
  // Coming back at once, two comparisons of the time and the passed deadline have together cost a
  // single request.
  expect(await asked()).toBe(before + 1);

  // The next read fails, yet it counts as asked, and the notice from the last good read must stay
  // on the screen.
  await backend.fault({ match: 'classSlotDetailsQuery', status: 500 });
  await app.passMinutes(60);
  await app.comeBack();
  await expect.poll(asked).toBe(before + 2);
  await expect(app.seeText(/^Free cancellation has ended/)).toBeVisible();

  // Takes off the 60 minutes already passed. If free cancellation ends twelve hours before the
  // start, 690 minutes lie between the two moments and 630 are left. The extra minute from
  // `minutesTo` still counts, so the clock ends just after check-in opens.
  await app.passMinutes((CHECK_IN_OPENS - strict.freeCancellationUntil) / 60_000 - 60);
  await app.comeBack();
  await expect(app.seeText('Check in')).toBeVisible();
});

test('Cancelling never costs more than the member has read', async ({ app, backend }) => {
  await openBooking(app);
  await app.press('Cancel booking');
  await expect(app.seeText('Yes, cancel booking')).toBeVisible();
  // The app has just compared the time, so it won't warn before the press.
  await stayOpen(app);
  await app.passMinutes(minutesTo(strict.freeCancellationUntil));
  await app.press('Yes, cancel booking');
  await expect(app.seeText('This is a late cancellation')).toBeVisible();
  // The first press ended in a warning about the late cancellation and sent nothing. Only the
  // second, made after reading it, cancels.
  expect(await backend.operations('cancelBookedAttendance')).toEqual([]);
  // The button has the same words as before, so a press right away could be taken for the second
  // half of a double press.
  await app.waitOutDoublePress();
  await app.press('Yes, cancel booking');
  await expect(app.seeText('Booking canceled')).toBeVisible();
});
