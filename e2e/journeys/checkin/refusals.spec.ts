/*
 * Follows the check-ins that don't go through at once: too far away, no usable position, no
 * connection, a refusal by the service or a ticket that fails to load. Each journey sets up its
 * obstacle, presses the button or opens the ticket, and then checks the message and where its way
 * back leads. Faults replace the service's answers by operation name. After a refusal
 * pressAgainUntil is used, since the button ignores presses that follow too quickly. The last
 * group runs with the showcase on, where restrictions and peak hours are looked up before the
 * press.
 */
import { partnerOf } from '../../../backend/world/catalogue/partners';
import { DEFAULT_CENTRE, positionOf } from '../../../backend/world/town/geo';
import { expect, meanwhile, test } from '../../support';
import {
  arrive,
  openScreen,
  partnerAt,
  pressAgainUntil,
  requestCheckIn,
  standAtDoor,
} from './door';

const TICKET = 'Show this at the front desk';
const NO_LOCATION = 'We can’t find your location';

test('Too far away is said so, and at the door the same button works', async ({
  app,
  backend,
  context,
}) => {
  await standAtDoor(app, 'willow-house', { as: 'own' });
  await app.see('check-in-button').click();
  await expect(app.seeText('within 500 meters of Willow House')).toBeVisible();
  expect(await backend.event('PV_checkin_validation_generic_error')).toMatchObject({
    type: 'business_error',
    restriction: 'too-far',
    checkin_status: 'request',
  });

  // Turns the partner's spot on the town map into coordinates around the default centre, which
  // places the member at the door.
  await context.setGeolocation(
    positionOf(partnerOf(partnerAt('willow-house').id).spot, DEFAULT_CENTRE),
  );
  await app.press('Try again');
  await pressAgainUntil(app, 'Say hello at the front desk');
});

test('Without a usable position nothing is sent, and each way back leads somewhere', async ({
  app,
  backend,
  context,
  page,
}) => {
  await standAtDoor(app);
  // A position is delivered here, but zero for both coordinates counts as invalid, so this takes
  // another path than a refused permission.
  await context.setGeolocation({ latitude: 0, longitude: 0 });
  await app.see('check-in-button').click();
  await expect(app.seeText(NO_LOCATION)).toBeVisible();
  expect(await backend.event('checkin_booking_position_error')).toHaveProperty(
    'type',
    'INVALID_LOCATION',
  );
  await app.press('Try again');
  await expect(app.see('check-in-button')).toBeVisible();

  await app.refusePosition();
  await pressAgainUntil(app, NO_LOCATION);
  await backend.event('checkin_booking_position_permission_denied');
  await page.goBack();
  await backend.screen('Attendance');
  // Covers both attempts above, the invalid position and the refused one.
  expect(await backend.operations('checkInWalkIn')).toEqual([]);
});

test('Without a connection the member is told so and led back', async ({ app, backend }) => {
  await standAtDoor(app);
  await backend.fault({ match: 'checkInWalkIn', drop: true, times: 0 });
  await app.see('check-in-button').click();
  await expect(app.seeText('You’re offline')).toBeVisible();
  // Leads to the tab, whereas after a position error the same words lead back to the check-in
  // button.
  await app.press('Try again');
  await backend.screen('Attendance');
});

test('A member who has to prove who they are is sent to that page', async ({ app, backend }) => {
  // The verification id serves as a marker: the journey looks for it in the address and body of
  // outgoing requests.
  const actionRequired = { verificationId: 'v-17', keycloakUrlId: 'account_settings' };
  const checkInWalkIn = {
    __typename: 'CheckInError',
    type: 'KEYCLOAK_FEEDBACK',
    feedbackType: 'ATTENTION',
    title: null,
    subtitle: null,
    primaryAction: null,
    secondaryAction: null,
    extraEventParams: { metadata: { actionRequired } },
  };
  await backend.flags({ enable_check_in_unsafe_feature: true });
  await backend.fault({ match: 'checkInWalkIn', data: { checkInWalkIn } });
  await standAtDoor(app);
  // Both waits are set up before the press that causes the request and the popup.
  const asked = meanwhile(
    app.page.waitForRequest((request) =>
      `${request.url()} ${request.postData()}`.includes(actionRequired.verificationId),
    ),
  );
  const opened = meanwhile(app.page.waitForEvent('popup'));
  await app.see('check-in-button').click();
  await asked;
  await (await opened).close();
  await backend.event('keycloak_unsafe_checkin_redirect');
  // The redirect must not be counted as an ordinary validation error too.
  expect(await backend.events('PV_checkin_validation_generic_error')).toEqual([]);
  await pressAgainUntil(app, TICKET);
});

test('A ticket of an earlier run that failed to load is asked for again by "Try again"', async ({
  app,
  backend,
}) => {
  await standAtDoor(app);
  await requestCheckIn(app);
  await backend.operation('checkInWalkInTransaction');
  await app.see('check-in-steps-close').click();
  // The newest check-in comes last in the backend's list, so this is the one just requested.
  const uniqueAttendanceIdentifier = (await backend.world()).checkIns.at(-1)?.id;
  await app.open();
  await expect(app.see('CheckInTicket')).toBeVisible();

  // Set only after the tab has shown the ticket, so that the failure meets the screen opened next.
  await backend.fault({ match: 'checkInWalkInTransaction', errors: [{ message: 'Down' }] });
  // The identifier makes the screen load the existing ticket instead of offering a new check-in.
  await openScreen(app, 'CheckInSteps', {
    uniqueAttendanceIdentifier,
    partner: partnerAt('ironworks-gym'),
  });
  await app.press('Try again');
  await expect(app.seeText(TICKET)).toBeVisible();
});

test.describe('With what the showcase tells beforehand', () => {
  test.use({ showcase: true });

  test('An off-peak plan explains its hours, and is refused within them', async ({
    app,
    backend,
  }) => {
    await backend.member('sub', { subscription: { planId: 'plan-stride' } });
    // Six in the evening on a Wednesday lies within the hours from 5 to 8 PM that the screen
    // lists.
    await standAtDoor(app, 'negative-split', { time: '2031-03-12T18:00:00+01:00' });
    await expect(app.see('check-in-ticket')).toContainText('0/3');
    await app.press('See the hours');
    // \s also matches the no-break spaces that some browsers put before "PM".
    await expect(app.seeText(/Monday to Friday, 5:00\sPM to 8:00\sPM/)).toBeVisible();
    await app.press('Back');
    await app.see('check-in-button').click();
    await backend.screen('PeakOffPeakHoursFeedback');
  });

  test('Restrictions of the plan are shown before the member presses the button', async ({
    app,
    backend,
  }) => {
    // standAtDoor would wait for the check-in button, but here the restrictions come up in its
    // place.
    await arrive(app);
    await openScreen(app, 'CheckInSteps', { partner: partnerAt('willow-house') });
    await backend.screen('ProductRestrictionsFeedback');
    await app.press('Got it');
    await backend.screen('Attendance');
  });

  test('The check-in button works although restrictions and peak hours failed to load', async ({
    app,
    backend,
  }) => {
    // Both lookups fail for the whole journey. standAtDoor itself already checks that the button
    // shows.
    for (const match of ['checkInWalkInProductRestrictions', 'checkInWalkInPeakHours']) {
      await backend.fault({ match, status: 500, times: 0 });
    }
    await standAtDoor(app);
    await requestCheckIn(app);
  });
});
