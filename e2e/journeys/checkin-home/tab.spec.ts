/*
 * Takes the check-in tab through its main paths: a walk-in at a partner nearby, tickets for booked
 * classes, the fast check-in sheet, and the alerts about a member's plan. The first group repeats
 * its tests for each entry of `generations`, and the second runs with everything switched on.
 * Position matters throughout, so the tests hold, refuse, fail or move it and then look at what
 * the tab shows and sends. A change made behind the app's back, such as a booking or a plan, is
 * followed by a return to the app, which makes the tab load again.
 */
import { expect, test } from '../../support';
import {
  BEFORE_CLASS,
  bookClass,
  failNextPosition,
  generations,
  holdNextPosition,
  leaveAndReturn,
} from './tab';

/**
 * No fast check-in is offered in any answer, so its sheet can't cover the ticket that a test wants
 * to press.
 */
const noOffer = { match: 'attendanceFastCheckin', data: { attendanceFastCheckin: null }, times: 0 };

// The clock is set before any sign-in, so that booked classes lie ahead when the tab first loads.
test.beforeEach(({ app }) => app.setTime(BEFORE_CLASS));

for (const [generation, flags] of generations) {
  test.describe(`The ${generation} tab`, () => {
    test.use({ flags });

    test('leads from a partner nearby to a confirmed visit and its ticket', async ({
      app,
      backend,
      page,
    }) => {
      await backend.member('sub', { streamSeconds: { checkin: 1 } });
      await app.signIn('sub');
      await expect(app.seeText('Ready to check in?')).toBeVisible();
      await expect(app.see('button-partner')).toBeVisible();
      // With the position held back, the return to the app begins a reload that can't finish. The
      // partner is opened in the meantime.
      const locate = await holdNextPosition(app);
      await app.comeBack();
      await app.see('button-partner').click();
      await expect(
        page.getByRole('button', { name: 'Recovery zone is not available' }),
      ).toBeDisabled();
      await locate();
      const loads = () => backend.operations('attendanceCheckinWalkin');
      // One load came from the sign-in and the other from the position just released. The open
      // list of products has to survive it, since the next press relies on it.
      await expect.poll(async () => (await loads()).length).toBe(2);
      await app.press('Choose Gym floor');
      await app.see('check-in-button').click();
      await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
      await app.see('check-in-steps-close').click();
      await expect(app.seeText('Keep it up, Nora!')).toBeVisible();
      await app.see('check-in-ticket').getByText('Gym floor').click();
      await expect(app.see('check-in-steps-CONFIRMED')).toBeVisible();
      // The pattern asks for exactly two numeric ids, so '12,34' passes and '12' doesn't.
      expect(await backend.event('checkin_partner_selected')).toMatchObject({
        partner_type: 'facilities',
        product_ids: expect.stringMatching(/^\d+,\d+$/),
      });
      await backend.trace('attendance_init_to_full_display');
      expect(await backend.errors()).toEqual([]);
    });

    test('shows its failures in place, and recovers from each', async ({ app, backend }) => {
      // Bookings and partners fail in different ways at once, so each part must show its own
      // message and recover through its own button.
      await backend.fault({ match: 'attendanceCheckinBooking', status: 500, times: 0 });
      await backend.fault({ match: 'attendanceCheckinWalkin', drop: true, times: 0 });
      await app.signIn('sub');
      await expect(app.seeText('This section is temporarily unavailable')).toBeVisible();
      await expect(app.seeText('You’re offline')).toBeVisible();
      await expect(app.see('title-loading')).toBeHidden();
      await backend.clearFaults();
      await app.press('Refresh page');
      await expect(app.seeText('Ready to check in?')).toBeVisible();
      await app.see('attendance-walkin-refresh').click();
      await expect(app.see('button-partner')).toBeVisible();

      // 30 km away there are no partners, and the return to the app makes the tab use the new
      // position.
      await app.standAt({ metresNorth: 30_000 });
      await app.comeBack();
      await expect(app.seeText('No partners around here yet')).toBeVisible();
      await app.press('Book a class');
      await backend.screen('Explore');
    });

    test('sends one check-in for a double press on a ticket', async ({ app, backend }) => {
      await backend.fault(noOffer);
      await bookClass(app, 10.5);
      await app.signIn('sub');
      await expect(app.seeText('Ready to feel good?')).toBeVisible();
      // Both presses land before the next screen is up, and just one check-in may reach the
      // backend.
      await app.see('check-in-ticket-button').dblclick();
      await backend.screen('CheckInSteps');
      expect(await backend.operations('checkInBooking')).toHaveLength(1);
      expect(await backend.event('booking_in_spotlight_widget')).toMatchObject({
        attendance_status: 'reserved',
      });
      expect(await backend.events('booking_in_spotlight_selected')).toEqual([]);
    });

    // A group of its own, because the permissions are set for a whole group. The empty list takes
    // the position away from the browser.
    test.describe(() => {
      test.use({ permissions: [] });

      test('asks for the position, and loads once it is shared', async ({ app, backend }) => {
        await app.signIn('sub');
        await expect(app.seeText('What’s near you?')).toBeVisible();
        // Without a position the tab doesn't even ask for partners.
        expect(await backend.operations('attendanceCheckinWalkin')).toEqual([]);
        await app.press('Share location');
        await expect(app.seeText('We can’t find your location')).toBeVisible();
        await app.standAt({ metresNorth: 0 });
        await app.press('Try again');
        await expect(app.see('button-partner')).toBeVisible();
      });
    });
  });
}

test.describe('With everything switched on', () => {
  test.use({ showcase: true });

  test('the fast sheet outlasts a refusal, and then checks in', async ({ app, backend }) => {
    await bookClass(app, 10.5);
    await app.signIn('sub');
    await expect(app.see('fast-checkin-button')).toBeVisible();
    // The tab's own loading is awaited before the member moves away, so that the new position
    // meets the fast check-in.
    await backend.operation('attendanceCheckinWalkin');
    await app.standAt({ metresNorth: 3000 });
    await app.see('fast-checkin-button').click();
    await expect(app.seeText('You’re not there yet')).toBeVisible();
    // The explanation takes the place of the sheet. "Try again" brings the sheet back without
    // sending anything, so its button is pressed once more.
    await expect(app.see('fast-checkin-button')).toBeHidden();

    await app.standAt({ metresNorth: 0 });
    await app.press('Try again');
    await app.see('fast-checkin-button').click();
    await backend.screen('CheckInSteps');
    await expect(app.see('fast-checkin-button')).toBeHidden();
    // One event for the attempt from 3,000 metres away and one for the attempt on the spot.
    await expect.poll(() => backend.events('confirm_fast_checkin')).toHaveLength(2);
  });

  test('the fast sheet goes when its class is over', async ({ app }) => {
    await bookClass(app, 10.5);
    await app.signIn('sub');
    await expect(app.see('fast-checkin-button')).toBeVisible();
    await app.passMinutes(60);
    await expect(app.see('fast-checkin-button')).toBeHidden();
  });

  test('a refused position is explained, and leaves the fast sheet’s button usable', async ({
    app,
    backend,
  }) => {
    await bookClass(app, 10.5);
    await app.signIn('sub');
    await expect(app.see('fast-checkin-button')).toBeVisible();
    await app.refusePosition();
    await app.see('fast-checkin-button').click();
    await backend.event('confirm_fast_checkin');
    await app.press('Try again');
    // The button must not stay locked by the attempt that failed for want of a position. The event
    // was sent, but no check-in reached the backend, as the last line checks.
    await expect(app.see('fast-checkin-button')).toBeEnabled();
    await app.press('Close quick check-in');
    await expect(app.see('fast-checkin-button')).toBeHidden();
    expect(await backend.operations('checkInBooking')).toEqual([]);
  });

  test('a position that never comes is explained in front of the fast sheet', async ({
    app,
    backend,
  }) => {
    await bookClass(app, 10.5);
    await app.signIn('sub');
    await expect(app.see('fast-checkin-button')).toBeVisible();
    // The partners are shown by now, so the tab has had its position and the failure set up next
    // is left for the button.
    await backend.event('show_partners_nearby');
    await failNextPosition(app, 'TIMEOUT');
    await app.see('fast-checkin-button').click();
    await backend.screen('Feedback');
    await expect(app.see('fast-checkin-button')).toBeHidden();
  });

  test('bookings made elsewhere show on the return to the tab', async ({ app, backend }) => {
    await app.signIn('sub');
    await expect(app.seeText('Choose from 100+ activities!')).toBeVisible();
    // Both classes are booked after the tab has loaded, so they can appear only through the
    // return.
    await bookClass(app, 18);
    await bookClass(app, 9, '2031-03-14');
    await leaveAndReturn(app);
    await expect(app.seeText(/^Next up: .*March 14/)).toBeVisible();
    // For this booking the button opens the class's details, whereas the ticket in the double
    // press test checked in straight away.
    await app.see('check-in-ticket-button').click();
    await backend.screen('ClassSlotDetails');
  });

  test('a partner’s form comes before its products', async ({ app, backend, page }) => {
    await app.signIn('sub');
    await page
      .getByTestId('partner-card')
      .filter({ hasText: 'Harbour Baths' })
      .getByRole('button')
      .click();
    await backend.screen('CheckInRequirements');
  });

  test('a paused plan is announced, and stops a walk-in', async ({ app, backend }) => {
    // Noon in UTC keeps the calendar day the same in most time zones, so the texts below can name
    // March 20.
    const from = Date.parse('2031-03-01T12:00:00Z');
    await backend.member('sub', {
      subscription: { pause: { from, until: Date.parse('2031-03-20T12:00:00Z') } },
    });
    await app.signIn('sub');
    await expect(app.see('plan-alert')).toContainText('Your plan is paused until March 20.');
    expect(await backend.event('modal_paused_subscription_resume')).toMatchObject({
      scheduled_pause_end_date: '2031-03-20',
    });
    await app.see('button-partner').click();
    await backend.screen('PausedPlanFeedbackModal');
  });

  test('a suspended plan is announced, and stops a walk-in', async ({ app }) => {
    // This member is suspended from the start, so nothing needs to be set in the backend.
    await app.signIn('sus');
    await expect(app.see('plan-alert')).toContainText('Pay now');
    await app.see('button-partner').click();
    await expect(app.seeText('Settle it and you can check in right away.')).toBeVisible();
  });
});

test('The banner disappears when the plan change was undone in the browser', async ({
  app,
  backend,
}) => {
  const downgrade = { planId: 'plan-stride', at: Date.parse('2031-04-01T12:00:00Z') };
  await backend.member('sub', { subscription: { downgrade } });
  await app.signIn('sub');
  await app.see('plan-alert').getByRole('button').click();
  await backend.event('home_undo_downgrade_clicked');
  // Stands for the change made in the browser. The event before it shows that the press was
  // handled while the downgrade was still in place.
  await backend.member('sub', { subscription: { downgrade: null } });
  await app.comeBack();
  await expect(app.see('plan-alert')).toBeHidden();
});

test('Sharing tries again where only the device refused the position', async ({ app, backend }) => {
  await backend.flags({ cib_enable_new_checkin_attendance: true });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  // Just one request for the position is refused while the browser's permission stays granted, so
  // "Share location" succeeds by asking again.
  await failNextPosition(app, 'PERMISSION_DENIED');
  await app.see('attendance-walkin-refresh').click();
  await app.press('Share location');
  await expect(app.see('button-partner')).toBeVisible();
});
