/*
 * Leaves the check-in screen while something is still under way, be it the position, the service's
 * answer or the desk's, and checks where the late result ends up. holdPosition and answerTo give
 * the journeys control over that moment: the first keeps position requests back until released,
 * the second tells when an answer has reached the page. Both have to be set up before the button
 * is pressed.
 */
import { type App, expect, meanwhile, test } from '../../support';
import { openScreen, partnerAt, requestCheckIn, standAtDoor } from './door';

/** Delays all positions until the returned function is called. */
async function holdPosition({ page }: App) {
  // Requests pile up in "held" with their callbacks. On the event the real function is put back
  // first, then each request is passed on to it, so later requests go straight through.
  await page.evaluate(() => {
    const kit = navigator.geolocation;
    // Bound, because the browser's function fails when it is called without its geolocation
    // object.
    const find = kit.getCurrentPosition.bind(kit);
    const held: Parameters<typeof find>[] = [];
    kit.getCurrentPosition = (...asked) => void held.push(asked);
    window.addEventListener(
      'position-found',
      () => {
        kit.getCurrentPosition = find;
        for (const asked of held) find(...asked);
      },
      { once: true },
    );
  });
  return () => page.evaluate(() => void window.dispatchEvent(new Event('position-found')));
}

/**
 * Looks for the name with its quotes in the request body, so "checkInWalkIn" doesn't match a
 * request for "checkInWalkInTransaction".
 */
const answerTo = ({ page }: App, operation: string) =>
  meanwhile(
    page.waitForResponse((answer) =>
      Boolean(answer.request().postData()?.includes(`"${operation}"`)),
    ),
  );

test('A check-in that was closed while the position was sought is never sent', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  const find = await holdPosition(app);
  await app.see('check-in-button').click();
  await app.see('check-in-steps-close').click();
  await backend.screen('Attendance');
  // Another partner than the first, so that the request that is sent shows which check-in it
  // belongs to.
  const linden = partnerAt('linden-yoga-loft');
  await openScreen(app, 'CheckInSteps', { partner: linden });
  await expect(app.see('check-in-button')).toBeVisible();
  await find();
  await requestCheckIn(app);
  // The list has to match in length too: a late request for the first partner would make it two.
  expect(await backend.operations('checkInWalkIn')).toMatchObject([
    { variables: { input: { partnerId: linden.id } } },
  ]);
});

test('A check-in of the member before is not sent for the member who signs in next', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  const find = await holdPosition(app);
  await app.see('check-in-button').click();
  await app.follow('vantora://settings');
  await app.press('Log out');
  await app.signInAs('own');
  await expect(app.see('TabItem2')).toBeVisible();
  // Released only after the next member has signed in, when a request left over would go out in
  // the wrong name.
  await find();
  await openScreen(app, 'CheckInSteps', { partner: partnerAt('linden-yoga-loft') });
  await requestCheckIn(app);
  expect(await backend.operations('checkInWalkIn')).toHaveLength(1);
});

test('A ticket that was closed before the answer shows on the tab', async ({ app, backend }) => {
  await backend.fault({ match: 'checkInWalkIn', delay: 3000 });
  await standAtDoor(app);
  await app.see('check-in-button').click();
  // Shows that the check-in got past the position. Closing any earlier would be the case where
  // nothing is sent.
  await backend.event('request_checkin');
  await app.see('check-in-steps-close').click();
  await expect(app.see('CheckInTicket')).toContainText('Gym floor');
});

test('A ticket that was closed before the desk answered follows the answer on the tab', async ({
  app,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await app.see('check-in-steps-close').click();
  await expect(app.see('CheckInTicket')).toContainText('In progress');
  // One minute more than the five the desk takes.
  await app.passMinutes(6);
  await expect(app.see('CheckInTicket')).not.toContainText('In progress');
});

test('A late refusal doesn’t cover another screen', async ({ app, backend }) => {
  await backend.flags({ enable_checkin_walkin_peak_hours_feedback: true });
  await backend.fault({
    match: 'checkInWalkIn',
    delay: 2000,
    data: {
      checkInWalkIn: {
        __typename: 'CheckInError',
        type: 'USER_PLAN_NOT_AVAILABLE_IN_PEAK_HOURS',
        feedbackType: 'ATTENTION',
        title: null,
        subtitle: null,
        primaryAction: null,
        secondaryAction: null,
        extraEventParams: null,
      },
    },
  });
  await standAtDoor(app);
  const refusal = answerTo(app, 'checkInWalkIn');
  await app.see('check-in-button').click();
  await backend.event('request_checkin');
  await app.see('check-in-steps-close').click();
  await app.press('Explore');
  await backend.screen('Explore');
  // The refusal has to have arrived before the journey moves on, or the check below would prove
  // nothing.
  await refusal;
  await app.press('Profile');
  await backend.screen('Profile');
  // Reads all views logged, so a feedback screen that came up only briefly counts as well.
  const seen = (await backend.log('view')).map(({ name }) => name);
  expect(seen).not.toContain('PeakOffPeakHoursFeedback');
});
