/*
 * Covers what stops a member from booking: a hold after missed classes, which a payment lifts, and
 * a weekly limit. The paywall tests run twice, with the flag for the server's paywall off and on,
 * and expect nearly the same path in both. Misses are made by booking classes and letting hours
 * pass without a check-in, either through the app or by calls to the backend.
 */
import { expect, meanwhile, refuseLateWindows, test } from '../../support';
import type { App } from '../../support/app';
import { arrive, classesOf, linkTo, MORNING, nextClass } from './classes';

const tomorrow = nextClass('ironworks-gym', ({ day }) => day === '2031-03-12');
const RESULT = 'vantora://booking-paywall-checkout-feedback';

/**
 * Must run at the start of the day, after `arrive`. No class is checked in to, so once the four
 * hours are over the paywall counts three as missed.
 */
async function missThreeClasses(app: App) {
  for (const slot of classesOf('ironworks-gym').slice(0, 3)) {
    await app.follow(linkTo(slot));
    await app.press('Book class');
    await expect(app.seeText('You’re booked')).toBeVisible();
  }
  await app.passMinutes(240);
}

for (const fromServer of [false, true]) {
  test.describe(fromServer ? 'The server’s paywall' : 'The app’s own paywall', () => {
    test.use({
      flags: {
        enable_booking_paywall_on_restriction: true,
        enable_booking_paywall_from_ftd: fromServer,
      },
    });

    test('lifts the hold after three missed classes', async ({ app, page, backend }) => {
      await refuseLateWindows(page);
      await arrive(app);
      await missThreeClasses(app);
      await app.follow(linkTo(tomorrow));
      await app.press('Book class');
      await expect(app.seeText(/missed or late-canceled 3 classes/)).toBeVisible();
      // The checkout opens as a page of its own, so the wait for it has to begin before the press.
      const opened = page.context().waitForEvent('page');
      await app.press('Unlock');
      const checkout = await opened;
      await checkout.getByRole('button', { name: 'Pay $9.99' }).click();
      await checkout.getByRole('link', { name: 'Back to the app' }).click();
      // From here on the presses go to the app's first page again, which has to notice that the
      // payment is done.
      await app.press('Continue');
      await app.press('Book class');
      await expect(app.seeText('You’re booked')).toBeVisible();
      expect(await backend.event('booking_paywall_unlock_now_pressed')).toMatchObject({
        slot_id: tomorrow.id,
        element_pressed: 'button',
      });
    });

    test('says when no payment can begin, and begins one later', async ({ app, page, backend }) => {
      await app.setTime(MORNING);
      // Books on the backend before the member signs in, so the app starts with the missed classes
      // already there.
      for (const { id: slotId } of classesOf('ironworks-gym').slice(0, 3)) {
        await backend.call('POST', 'members/sub/bookings', { slotId });
      }
      await app.passMinutes(240);
      await app.signIn('sub', 'vantora://booking-paywall-feedback');

      const refusal = { __typename: 'BookingPaywallError', code: 'CHECKOUT_CLOSED' };
      // The request can fail as a whole, or succeed and carry a refusal as its data. The member
      // reads the same message in both cases.
      for (const failure of [{ status: 500 }, { data: { bookingPaywall: refusal } }]) {
        await backend.fault({ match: 'bookingPaywall', ...failure });
        await app.press('Unlock');
        await expect(app.seeText('Sorry, didn’t see this one coming')).toBeVisible();
        await app.press('Try again');
        // The next round, or the step after the loop, presses `Unlock` again, which mustn't count
        // as a double press.
        await app.waitOutDoublePress();
      }
      const opened = meanwhile(page.context().waitForEvent('page'));
      await app.press('Unlock');
      await expect((await opened).getByRole('button', { name: 'Pay $9.99' })).toBeVisible();
    });

    test('is over for good where nothing is on hold', async ({ app, page, backend }) => {
      await app.signIn('sub', 'vantora://booking-paywall-feedback');
      // The app's own paywall finds out that nothing is on hold when the member presses, while the
      // server's says so without a press.
      if (!fromServer) await app.press('Unlock');
      await expect(app.seeText(/Your favorite classes await/)).toBeVisible();
      await page.goBack();
      await backend.screen('Attendance');
      // Leaving with the browser's back step must not be reported as a press on the close button.
      expect(await backend.events('booking_paywall_checkout_close_button')).toEqual([]);
    });
  });
}

test('A payment that is pending, failed or given up is never a success', async ({
  app,
  backend,
}) => {
  await arrive(app, `${RESULT}?status=pending`);
  await app.press('OK');
  await backend.screen('Attendance');
  await app.follow(`${RESULT}?status=error`);
  await app.press('Maybe later');
  await backend.screen('Attendance');
  await app.follow(`${RESULT}?status=cancel`);
  // The two results before have opened the same screen, so the event read at first may still be an
  // older one. Polling waits for the one with `cancel`.
  await expect
    .poll(async () => (await backend.event('PV_BookingPaywallCheckoutFeedback')).status)
    .toBe('cancel');
  await backend.screen('Attendance');
  await expect(app.seeText('Your favorite classes await')).toBeHidden();
});

test.describe('with the screen for limits', () => {
  test.use({
    flags: {
      enable_new_product_restrictions_features: true,
      enable_new_product_restrictions_feedback: true,
    },
  });

  test('A third class in a week says why not, and leads on', async ({ app, backend }) => {
    const week = classesOf(
      'cadence-studio',
      ({ day, taken, capacity }) => day > '2031-03-11' && taken < capacity,
    );
    await arrive(app);
    // The index doubles as the number of places used: 0, 1 and 2 of 2 before the three requests.
    for (const [used, slot] of week.slice(0, 3).entries()) {
      await app.follow(linkTo(slot));
      await expect(app.seeText(`${used} of 2 used`)).toBeVisible();
      await app.press('Request a spot');
      // The first two requests must have gone through before the next class is opened. The third
      // is the one refused, so it has no booking to wait for.
      if (used < 2) await expect(app.seeText('Cancel booking')).toBeVisible();
    }
    await expect(app.seeText('You’ve reached the weekly limit')).toBeVisible();
    await backend.event('PV_product_restrictions_feedback');
    await app.press('Find another class');
    await backend.screen('Explore');
  });
});
